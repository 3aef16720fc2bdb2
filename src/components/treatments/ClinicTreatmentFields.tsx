import { PickMany, PickOne } from '@/components/ui';
import type { Choice } from '@/store';
import type { ClinicTreatmentValues, TreatmentChoice, useClinicTreatments } from './useClinicTreatments';

type Props<Item> = {
  of: ReturnType<typeof useClinicTreatments>;
  /** As for `PickOne`. */
  stored?: Item[];
  emptyTextInline?: boolean;
};

export const ClinicField = ({ of, ...props }: Props<Choice> & { loadsOnOpening?: boolean }) => (
  <PickOne<ClinicTreatmentValues, Choice>
    {...props}
    form={of.form}
    name="clinicId"
    list={of.clinics}
    label="Select Clinic"
    onChosen={of.chooseClinic}
  />
);

export const TreatmentsField = ({ of, ...props }: Props<TreatmentChoice>) => (
  <PickMany
    {...props}
    form={of.form}
    name="treatmentIds"
    list={of.treatments}
    label="Select Treatments"
    onChosen={of.chooseTreatments}
    onEmptyTap={of.retryTreatments}
  />
);
