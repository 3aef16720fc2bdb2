import type { Form } from '@/components/ui';
import { type Id, sameId } from '@/constants';
import { Actions, usePickList } from '@/store';
import type { ClientRecord } from '@/store/clients/types';
import { templateSource } from '@/store/practice/pickSources';
import { pickSource, titled } from '@/store/usePickList';
import { type Evidence, MEDICAL_FORM, NO_LINKS, NOTHING_FORWARDED } from './evidence';

const filledFormSource = pickSource({
  request: Actions.clientDirectoryDetailsWatcher,
  query: { elementId: 0, 'request-from': 'consent_form' },
  itemsOf: (data) => titled(data?.consent_data, 'consent_id', 'consent_form_name'),
});

const forwardableSource = pickSource({
  ...templateSource,
  itemsOf: (data) => [{ id: MEDICAL_FORM, title: 'Attach medical form' }, ...templateSource.itemsOf(data)],
  emptyText: 'Please activate consent forms from Consent Form Templates',
});

export type EvidenceValues = Evidence & { isExisting: boolean; clientId: Id };

/** Keeps the evidence in step with the client: nothing that was chosen for one may go out with another. */
export function useEvidence<Values extends EvidenceValues>(wholeForm: Form<Values>, noFilledFormsText: string) {
  const form = wholeForm as unknown as Form<EvidenceValues>;
  const filledForms = usePickList({ ...filledFormSource, emptyText: noFilledFormsText });
  const templates = usePickList(forwardableSource);

  function setForwarding(isForwarding: boolean) {
    form.set({ ...NOTHING_FORWARDED, isForwarding });
    if (isForwarding && !templates.isLoaded) templates.load();
  }

  /** `storedId` is chosen if the client still has that form. */
  function loadFilledForms(clientId: Id, storedId?: Id | null) {
    filledForms.clear();
    filledForms.load({ elementId: clientId }, (rows) => {
      form.set({ consentFormId: rows.find(({ id }) => sameId(id, storedId))?.id ?? null });
      setForwarding(rows.length === 0);
    });
  }

  function onToggled(isExisting: boolean) {
    if (!isExisting) {
      filledForms.clear();
      form.set(NO_LINKS);
    }
    setForwarding(!isExisting);
  }

  function onPicked(client: ClientRecord) {
    form.set(NO_LINKS);
    loadFilledForms(client.cl_dt_id);
  }

  return { form, filledForms, templates, loadFilledForms, onToggled, onPicked };
}
