import { View } from 'react-native';
import { Caption, IconButton, Label, PickMany, PickOne, SignatureField, Toggle, useField } from '@/components/ui';
import { Color, isOn, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import type { useEvidence } from './useEvidence';

type Props = {
  of: ReturnType<typeof useEvidence>;
  /** "Link Medical Form" is offered beside the forwarding too. */
  alwaysOffersLink?: boolean;
};

const WHY_ATTACH =
  'Attach the relevant consent form completed by your client as your prescriber will need to see these!';

export function ConsentEvidence({ of: evidence, alwaysOffersLink }: Props) {
  const { form, filledForms, templates } = evidence;
  const [isExisting] = useField(form, 'isExisting');
  const [clientId] = useField(form, 'clientId');
  const [isForwarding] = useField(form, 'isForwarding');
  const [isLinked, setLinked] = useField(form, 'linksMedicalForm');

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
            forceOpenModal={evidence.isChoosingForm}
            onClose={() => evidence.setChoosingForm(false)}
          />
        </View>
      )}
      {isExisting && (alwaysOffersLink || !isForwarding) && (
        <Toggle
          label="Link Medical Form"
          value={isLinked}
          disabled={!isOn(clientId)}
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
