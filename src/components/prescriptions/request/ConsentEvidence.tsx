import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import {
  Caption,
  type Form,
  IconButton,
  Label,
  PickMany,
  PickOne,
  SignatureField,
  Toggle,
  useField,
} from '@/components/ui';
import { Color, type Id, isOn, sameId, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { Actions, usePickList } from '@/store';
import { templateSource } from '@/store/practice/pickSources';
import { pickSource, titled } from '@/store/usePickList';
import type { Patient } from '../patient';
import { MEDICAL_FORM } from './evidence';

type Props = {
  form: Form<Patient>;
  /** What "Select Consent Form" says of a client without any. */
  noFormsText: string;
  /** "Link Medical Form" is offered beside the forwarding too. */
  alwaysOffersLink?: boolean;
};

const WHY_ATTACH =
  'Attach the relevant consent form completed by your client as your prescriber will need to see these!';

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

/** What shows the prescriber that the client consents. */
export function ConsentEvidence({ form, noFormsText, alwaysOffersLink }: Props) {
  const [isExisting] = useField(form, 'isExisting');
  const [clientId] = useField(form, 'clientId');
  const [isRequested] = useField(form, 'isRequested');
  const [forwardedIds] = useField(form, 'forwardedIds');
  const [isLinked, setLinked] = useField(form, 'linksMedicalForm');
  const [isChoosingForm, setChoosingForm] = useState(false);

  const filledForms = usePickList({ ...filledFormSource, emptyText: noFormsText }, { onLoaded: dropMissing });
  const templates = usePickList(forwardableSource);
  const hasClient = isOn(clientId);
  const hasNoForms = hasClient ? filledForms.isLoaded && !filledForms.items.length : !isExisting || isRequested;
  /** Templates stand in for filled forms while there are none. Those that were chosen stay when one is filled. */
  const isForwarding = hasNoForms || forwardedIds.length > 0;

  function dropMissing(rows: { id: Id }[]) {
    if (!rows.some(({ id }) => sameId(id, form.read().consentFormId))) form.set({ consentFormId: null });
  }

  const loadFilledForms = useEffectEvent(() => {
    filledForms.clear();
    if (!hasClient) return;
    filledForms.load({ elementId: clientId }, (rows) => {
      const { consentFormId, isRequested: isSettled } = form.read();
      setChoosingForm(rows.length > 0 && !consentFormId && !isSettled);
    });
  });
  useEffect(() => loadFilledForms(), [clientId]);

  const loadTemplates = useEffectEvent(() => {
    if (isForwarding && !templates.isLoaded) templates.load();
  });
  useEffect(() => loadTemplates(), [isForwarding]);

  const askToLink = () =>
    showAlert(
      'Link Medical Form',
      'Make sure you have filled all required details in the medical form for this patient',
      [{ text: 'Cancel' }, { text: 'OK', onPress: () => setLinked(true) }],
    );

  return (
    <>
      {!isForwarding && (
        <View>
          <Caption
            beside={
              <IconButton
                name="info-outline"
                label="Info"
                size={size(20, 30)}
                onPress={() => showAlert('Info', WHY_ATTACH)}
              />
            }
          >
            Select Consent Form
          </Caption>
          <PickOne
            showConsentDetail
            form={form}
            name="consentFormId"
            list={filledForms}
            label="Select Consent Form"
            forceOpenModal={isChoosingForm}
            onClose={() => setChoosingForm(false)}
          />
        </View>
      )}
      {isExisting && (alwaysOffersLink || !isForwarding) && (
        <Toggle
          label="Link Medical Form"
          value={isLinked}
          disabled={!hasClient}
          onValueChange={(links) => (links ? askToLink() : setLinked(false))}
        />
      )}
      {isLinked && (
        <Label color={Color.GREY} fontSize={size(14, 22)}>
          - Medical form is attached.
        </Label>
      )}
      {isForwarding && (
        <>
          <PickMany
            form={form}
            name="forwardedIds"
            list={templates}
            label="Select Form"
            title="Forward Medical Form"
            selectText="forms"
            withMedicalForm
          />
          <SignatureField form={form} name="signature" label="Practitioner Signature:" title="Practitioner Signature" />
        </>
      )}
    </>
  );
}
