/*
 * Shows the clinic, the treatments and the aftercare documents of a consent form, each while the
 * customisation has it on. Clinic and treatments work on the same practice object, and their
 * stored entries are read from the form.
 */
import { ClinicField, TreatmentsField } from '@/components/treatments/ClinicTreatmentFields';
import { PickMany, useField } from '@/components/ui';
import type { Consent } from '../useConsentForm';

export function ClinicAndTreatments({ of: { form, practice, fieldsData } }: { of: Consent }) {
  const [storedClinics] = useField(form, 'storedClinics');
  const [storedTreatments] = useField(form, 'storedTreatments');
  return (
    <>
      {!!fieldsData.clinic && <ClinicField of={practice} stored={storedClinics} loadsOnOpening />}
      {!!fieldsData.treatments && <TreatmentsField of={practice} stored={storedTreatments} />}
    </>
  );
}

/**
 * While the field is off this yields false, which React renders as nothing.
 */
export const Aftercare = ({ of: { form, aftercare, fieldsData, kind } }: { of: Consent }) =>
  !!fieldsData.aftercare && (
    <PickMany
      form={form}
      name="aftercareIds"
      list={aftercare}
      label="Select Aftercare Documents"
      loadsOnOpening={kind === 'send' ? 'always' : true}
    />
  );
