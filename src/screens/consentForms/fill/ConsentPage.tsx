/*
 * Shows one consent form as a single scrolling page and saves it. The sections read and change the
 * shared `consent` object, and the facial map works on the same form. A save is a chain of
 * callbacks: the checks, `onceSameClient`, `saveCurrent`, `withStoredMap`, then the request for
 * the record and last the upload, which is given `onDone`. Until `consent.isReady` a loader stands
 * in for the fields.
 */
import { onceSameClient } from '@/components/clients/sameClient';
import { ApiLoader, FormPage, Screen, SignatureField } from '@/components/ui';
import { FacialMapField } from '../facialMap/FacialMapField';
import { useFacialMap } from '../facialMap/useFacialMap';
import type { Saving } from './consentBodies';
import { editChecks, fullChecks } from './consentChecks';
import { Amounts } from './sections/Amounts';
import { ClientFields, TreatmentDate } from './sections/ClientFields';
import { Disclaimers, FormsField, Questions } from './sections/Forms';
import { PaymentAndNotes } from './sections/PaymentAndNotes';
import { BatchPictures, BeforeAndAfter, ClientIdPicture } from './sections/Pictures';
import { Aftercare, ClinicAndTreatments } from './sections/Treatments';
import type { Consent } from './useConsentForm';
import { useConsentSave } from './useConsentSave';

type Props = { consent: Consent; saving: Saving; onDone: () => void };

/** A whole consent form on one page, new or stored. */
export function ConsentPage({ consent, saving, onDone }: Props) {
  const { form, fieldsData } = consent;
  // Picks the checks here, while the request bodies follow `saving.kind`, so a caller has to pass
  // a `consent` and a `saving` that agree.
  const isEdit = consent.kind === 'edit';
  const map = useFacialMap(form);
  const { saveConsentForm, uploadImages } = useConsentSave(form);

  function save() {
    // A failed check ends the save before a request is built.
    if (!consent.passes(isEdit ? editChecks : fullChecks)) return;
    // The upload goes in as a callback to follow the request for the record: its body names that
    // record by `elementId`, which a new form does not have yet.
    const send = () => saveConsentForm(saving, () => uploadImages(saving, onDone));
    // Each step is given the rest of the save as a function, so whatever does not call it stops
    // all that follows.
    onceSameClient(form, () => consent.saveCurrent(() => map.withStoredMap(send)), consent.beforeTurn);
  }

  return (
    <Screen scrolls load={consent.load} hasFailed={consent.hasFailed} showsLoader={consent.isReady}>
      {consent.isReady ? (
        <FormPage action="Save" onSubmit={save}>
          <FormsField of={consent} />
          <TreatmentDate of={consent} />
          <ClientFields of={consent} />
          <ClientIdPicture of={consent} />
          <Questions form={form} />
          <Disclaimers of={consent} />
          <BeforeAndAfter of={consent} />
          <FacialMapField form={form} map={map} look="button" editNoteTitle={isEdit ? 'Add Note' : 'Edit Note'} />
          {!!fieldsData.client_signature_file && (
            <SignatureField form={form} name="clientSignature" label="Client Signature:" title="Client Signature" />
          )}
          {!!fieldsData.user_signature_file && (
            <SignatureField
              form={form}
              name="practitionerSignature"
              label="Practitioner Signature:"
              title="Practitioner Signature"
            />
          )}
          <Aftercare of={consent} />
          <ClinicAndTreatments of={consent} />
          <BatchPictures of={consent} />
          <Amounts of={consent} />
          <PaymentAndNotes of={consent} />
        </FormPage>
      ) : (
        <ApiLoader />
      )}
    </Screen>
  );
}
