import { useState } from 'react';
import { type Form, partOf } from '@/components/ui';
import { type Id, isOn, sameId } from '@/constants';
import { Actions, usePickList } from '@/store';
import type { ClientRecord } from '@/store/clients/types';
import { templateSource } from '@/store/practice/pickSources';
import { pickSource, titled } from '@/store/usePickList';
import { type Evidence, MEDICAL_FORM, NO_EVIDENCE } from './evidence';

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

type EvidenceValues = Evidence & { isExisting: boolean; clientId: Id };

/** Keeps the evidence in step with the client: nothing that was chosen for one may go out with another. */
export function useEvidence<Values extends EvidenceValues>(wholeForm: Form<Values>, noFilledFormsText: string) {
  const form: Form<EvidenceValues> = partOf(wholeForm);
  const filledForms = usePickList({ ...filledFormSource, emptyText: noFilledFormsText }, { onLoaded: offer });
  const templates = usePickList(forwardableSource);
  const [isChoosingForm, setChoosingForm] = useState(false);

  /** Templates stand in for filled forms while there are none. Those that were chosen stay when one is filled. */
  function offer(rows: { id: Id }[]) {
    const { consentFormId, forwardedIds } = form.read();
    const isForwarding = rows.length === 0 || forwardedIds.length > 0;
    const isHeld = rows.some(({ id }) => sameId(id, consentFormId));
    form.set({ isForwarding, consentFormId: isHeld ? consentFormId : null });
    if (isForwarding && !templates.isLoaded) templates.load();
  }

  function onToggled(isExisting: boolean) {
    filledForms.clear();
    form.set({ ...NO_EVIDENCE, isForwarding: !isExisting });
    if (!isExisting && !templates.isLoaded) templates.load();
  }

  function onPicked({ cl_dt_id: elementId }: ClientRecord) {
    filledForms.clear();
    form.set(NO_EVIDENCE);
    filledForms.load({ elementId }, (rows) => setChoosingForm(rows.length > 0));
  }

  /** Loads what the form lacks, for one that has been filled or covered. */
  function resume() {
    const { isExisting, clientId, isForwarding } = form.read();
    if (isExisting && isOn(clientId) && !filledForms.isLoaded) filledForms.load({ elementId: clientId });
    if (isForwarding && !templates.isLoaded) templates.load();
  }

  return { form, filledForms, templates, isChoosingForm, setChoosingForm, resume, onToggled, onPicked };
}
