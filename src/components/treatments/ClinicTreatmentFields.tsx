/*
 * Ties two pick fields to the result of `useClinicTreatments`, which supplies the form, the lists
 * and the handlers. Choosing a clinic there empties the treatments, and choosing treatments
 * rewrites the price, so both fields need the same `of`.
 */
import { PickMany, PickOne } from '@/components/ui';
import type { Amount, Id } from '@/constants';
import type { Choice } from '@/store';
import type { ClinicTreatmentValues, useClinicTreatments } from './useClinicTreatments';

type Props = { of: ReturnType<typeof useClinicTreatments>; emptyTextInline?: boolean };
type StoredTreatment = { id: Id; name: string; price?: Amount | null };

/**
 * The caller's props are spread first, so they cannot replace the wiring below them.
 */
export const ClinicField = ({ of, ...props }: Props & { stored?: Choice[]; loadsOnOpening?: boolean }) => (
  <PickOne<ClinicTreatmentValues, Choice>
    {...props}
    form={of.form}
    name="clinicId"
    list={of.clinics}
    label="Select Clinic"
    onChosen={of.chooseClinic}
  />
);

/**
 * Stored records are reshaped into the list's own choices; a missing price counts as 0.
 */
export const TreatmentsField = ({ of, stored, ...props }: Props & { stored?: StoredTreatment[] | null }) => (
  <PickMany
    {...props}
    form={of.form}
    name="treatmentIds"
    list={of.treatments}
    label="Select Treatments"
    stored={stored?.map(({ id, name, price }) => ({ id, title: name, cln_treat_price: price ?? 0 }))}
    onChosen={of.chooseTreatments}
    onEmptyTap={of.retryTreatments}
  />
);
