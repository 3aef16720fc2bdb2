/*
 * Picks the fields of the wizard's current step by its key and binds them to the form that all
 * steps share. Fields that the customisation can switch off are guarded by its flags, either here
 * or inside the section components. Nothing is checked or saved here: the wizard does both when a
 * step is left.
 */
import { ExistingClient } from '@/components/clients/ExistingClient';
import { EmailInput, FormButton, FormInput, InlineDateField, PhoneInput, SignatureField } from '@/components/ui';
import { FacialMapField } from '../../facialMap/FacialMapField';
import type { FacialMap } from '../../facialMap/useFacialMap';
import { Amounts } from '../sections/Amounts';
import { Disclaimers, FormsField, Questions } from '../sections/Forms';
import { PaymentAndNotes } from '../sections/PaymentAndNotes';
import { BatchPictures, BeforeAndAfter, ClientIdPicture } from '../sections/Pictures';
import { Aftercare, ClinicAndTreatments } from '../sections/Treatments';
import type { Consent } from '../useConsentForm';
import type { Step } from './steps';

/**
 * Only the last step uses the map, and only the first uses onSeeAllSteps.
 */
type Props = { step: Step; of: Consent; map: FacialMap; onSeeAllSteps: () => void };

/** The fields of one step. The entries of the others wait in the form. */
export function StepContent({ step, of, map, onSeeAllSteps }: Props) {
  const { form, fieldsData } = of;

  // There is one case for each key of Step and no default, so a new key needs a case here besides
  // its entry in the list of steps.
  switch (step.key) {
    case 'forms':
      return (
        <>
          <FormButton outlined click={onSeeAllSteps}>
            See all steps
          </FormButton>
          <FormsField of={of} />
          {!!fieldsData.treatment_date && (
            <InlineDateField form={form} name="date" label="Select Treatment Date" showToday />
          )}
          <Disclaimers of={of} />
          <Questions form={form} />
        </>
      );
    // Name and email show whatever the customisation says, so this step is never empty. The phone
    // field fills two values of the form, the number and its country.
    case 'client':
      return (
        <>
          <ExistingClient form={form} beforeTurn={of.beforeTurn} />
          <FormInput form={form} name="clientName" label="Name" autoCapitalize="words" />
          {!!fieldsData.dob && <InlineDateField form={form} name="clientDob" label="Select Birth Date" />}
          {!!fieldsData.address && <FormInput multiline form={form} name="clientAddress" label="Enter Address" />}
          {!!fieldsData.postcode && <FormInput form={form} name="clientPostcode" label="Enter Postcode" />}
          <EmailInput form={form} name="clientEmail" label="Enter Email" />
          {!!fieldsData.phone_no && (
            <PhoneInput form={form} name="clientMobile" countryName="clientCountry" label="Enter Mobile" />
          )}
        </>
      );
    // One of the two fields is enough to keep this step, so either section may render nothing.
    case 'batch':
      return (
        <>
          <ClientIdPicture of={of} />
          <BatchPictures of={of} />
        </>
      );
    // With only user_signature_file on, the step still shows, with the practitioner's signature
    // alone.
    case 'signature':
      return (
        <>
          {!!fieldsData.user_signature_file && (
            <SignatureField
              form={form}
              name="practitionerSignature"
              label="Practitioner Signature"
              title="Practitioner Signature"
            />
          )}
          {!!fieldsData.client_signature_file && (
            <SignatureField form={form} name="clientSignature" label="Client Signature" title="Client Signature" />
          )}
        </>
      );
    // Choosing a clinic sets the amount due to 0, and choosing treatments calculates it anew, so
    // entries here can change the amounts.
    case 'treatment':
      return (
        <>
          <ClinicAndTreatments of={of} />
          <Aftercare of={of} />
          <Amounts of={of} />
        </>
      );
    // The step stays while either count is on, so it may show a single column.
    case 'before-after':
      return <BeforeAndAfter of={of} />;
    // The map field needs no flag, and this step has no list of fields, so the wizard ends here
    // under every customisation.
    case 'final':
      return (
        <>
          <FacialMapField form={form} map={map} look="tile" editNoteTitle="Edit Note" />
          <PaymentAndNotes of={of} />
        </>
      );
  }
}
