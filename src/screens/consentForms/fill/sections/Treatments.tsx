import { ClinicField, TreatmentsField } from '@/components/treatments/ClinicTreatmentFields';
import { PickMany } from '@/components/ui';
import type { Consent } from '../useConsentForm';

export function ClinicAndTreatments({ of: { practice, fieldsData, stored } }: { of: Consent }) {
  const storedClinic = stored?.clinic_id ? [{ id: stored.clinic_id, title: stored.clinic_name ?? '' }] : [];
  return (
    <>
      {!!fieldsData.clinic && <ClinicField of={practice} stored={storedClinic} loadsOnOpening />}
      {!!fieldsData.treatments && <TreatmentsField of={practice} stored={stored?.treatments} />}
    </>
  );
}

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
