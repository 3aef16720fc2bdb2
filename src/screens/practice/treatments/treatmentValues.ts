// From the route's parameters to the form's values, and from those to the request.
import { type Id, pennies, shortAmount } from '@/constants';
import type { ParamsOf } from '@/navigation/types';
import type { PickList } from '@/store';
import type { TreatmentSaveRequest } from '@/store/practice/types';
import { offered } from '@/store/usePickList';

export type TreatmentValues = {
  elementId: Id;
  name: string;
  description: string;
  price: string;
  deposit: string;
  /** A stored treatment has one clinic, a new one is made for several. */
  clinicId: Id;
  clinicIds: Id[];
  time: Id | null;
  templateIds: Id[];
  aftercareIds: Id[];
};

export function treatmentValuesOf(params: Partial<ParamsOf<'SaveTreatment'>>): TreatmentValues {
  const { consent_forms, aftercare_docs, deposit } = params.additionalData ?? {};
  return {
    elementId: params.elementId ?? 0,
    name: params.name ?? '',
    description: params.description ?? '',
    price: String(params.price ?? 0),
    deposit: shortAmount(pennies(deposit)),
    clinicId: params.clinicId ?? 0,
    clinicIds: [],
    time: params.time ?? null,
    templateIds: consent_forms ?? [],
    aftercareIds: aftercare_docs ?? [],
  };
}

type Lists = Record<'clinics' | 'timings', PickList>;

/** A clinic or a time that is no longer offered comes out empty, which `choiceChecks` refuses. */
export function treatmentRequestOf(values: TreatmentValues, lists: Lists): TreatmentSaveRequest {
  const { elementId, name, description, price, deposit } = values;
  return {
    elementId,
    name,
    description,
    price: pennies(price) / 100,
    deposit: deposit.trim(),
    cln_id: elementId ? (offered(lists.clinics, values.clinicId) ?? []) : values.clinicIds,
    time_required: offered(lists.timings, values.time) ?? '',
    consent_forms: values.templateIds,
    aftercare_docs: values.aftercareIds,
  };
}
