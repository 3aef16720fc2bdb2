// What a consent form holds while it is open: for a new one, and for a stored one.
import { type ClientValues, clientValuesOf } from '@/components/clients/clientValues';
import { isNo, isYes } from '@/components/questions/answers';
import { discountOf, duePennies } from '@/components/treatments/amounts';
import type { Form, Signature, StripPicture } from '@/components/ui';
import { type Id, isOn, someId, storedDay, textOf, twoDecimals } from '@/constants';
import type { Choice } from '@/store';
import type { ClientRecord, ClientRouteParams } from '@/store/clients/types';
import type { FilledConsentFormRecord } from '@/store/consentForms/types';
import { mapValuesOf } from '../facialMap/mapValues';
import { numbered, type Questionnaire } from './questionnaire';

export function clientPartOf(client: ClientRecord) {
  const values = clientValuesOf(client);
  return { ...values, namedClient: values as ClientValues | undefined };
}

export const newValuesOf = (client: Partial<ClientRouteParams> = {}, isExisting = false) => ({
  /** The record that a save changes; 0 while a save would make a new one. */
  elementId: 0 as Id,
  formIds: [] as Id[],
  ...({ wordings: [], qas: [], otherQas: [], storedForms: [] } as Questionnaire),
  date: '',

  isExisting,
  ...clientPartOf({
    cl_dt_id: client.clientId ?? '',
    cl_dt_name: client.clientName,
    cl_dt_email: client.clientEmail,
    cl_dt_mobile: client.clientMobile,
    cl_dt_phone_country: client.clientPhoneCountry,
    cl_dt_country_code: client.clientCountryCode,
    cl_dt_address: client.clientAddress,
    cl_dt_postcode: client.clientPostCode,
    readable_dob: client.clientDob,
  }),

  clinicId: null as Id | null,
  treatmentIds: [] as Id[],
  /** The choices of the stored record, whatever has become of them: its treatments keep the prices that were agreed. */
  storedClinics: [] as Choice[],
  storedTreatments: [] as NonNullable<FilledConsentFormRecord['treatments']>,
  aftercareIds: [] as Id[],
  price: '',
  deposit: '',
  discount: '',
  amountDue: '',
  discountType: '%',
  discountCode: '',
  isDepositOnline: false,
  paymentType: null as Id | null,
  toggleFinance: false,
  notes: '',
  mailText: '',

  /** One picture at most. */
  clientIdPictures: [] as StripPicture[],
  batchPictures: [] as StripPicture[],
  beforePictures: [] as StripPicture[],
  afterPictures: [] as StripPicture[],
  clientSignature: {} as Signature,
  practitionerSignature: {} as Signature,
  ...mapValuesOf(),
});

export type ConsentValues = ReturnType<typeof newValuesOf>;
export type ConsentForm = Form<ConsentValues>;

export const storedPictures = (
  addresses?: (string | null | undefined)[] | null,
  dates?: FilledConsentFormRecord['before_dated'],
) => (addresses ?? []).flatMap((uri, place): StripPicture[] => (uri ? [{ uri, addedOn: dates?.[place]?.date }] : []));

export function storedValuesOf(record: FilledConsentFormRecord, elementId: Id): ConsentValues {
  const { after_images, after_image, after_image_2, after_image_3 } = record;
  const wordings = record.form_types ?? [];
  return {
    ...newValuesOf({}, true),
    elementId,
    formIds: wordings.map(({ id }) => id),
    wordings,
    storedForms: wordings,
    qas: numbered(
      (record.qas ?? []).map(({ question, answer, comment }) => ({
        question: question ?? '',
        answer: isYes(answer) ? 1 : isNo(answer) ? 0 : -1,
        comment: comment ?? '',
      })),
    ),
    date: storedDay(record.date),

    ...clientPartOf({
      cl_dt_id: record.client_id ?? 0,
      cl_dt_name: record.client_name,
      cl_dt_email: record.client_email,
      cl_dt_mobile: record.client_mobile,
      cl_dt_phone_country: textOf(record.client_phone_no_country),
      cl_dt_country_code: record.client_country_code,
      cl_dt_address: record.client_address,
      cl_dt_house_no: record.house_no,
      cl_dt_street_name: record.street_name,
      cl_dt_city: record.city,
      cl_dt_postcode: record.client_postcode,
      cl_dt_latitude: record.latitude,
      cl_dt_longitude: record.longitude,
      readable_dob: storedDay(record.client_dob),
    }),

    clinicId: someId(record.clinic_id),
    storedClinics: isOn(record.clinic_id) ? [{ id: record.clinic_id!, title: record.clinic_name ?? '' }] : [],
    treatmentIds: (record.treatments ?? []).map(({ id }) => id),
    storedTreatments: record.treatments ?? [],
    aftercareIds: record.aftercare_ids ?? [],
    price: textOf(record.total_amount),
    deposit: textOf(record.deposit_amount),
    discount: textOf(record.discount_perc),
    amountDue: textOf(record.due_amount),
    ...discountOf(record),
    isDepositOnline: isOn(record.online_deposit),
    paymentType: record.payment_type ?? null,
    toggleFinance: isOn(record.finance),
    notes: record.notes ?? '',

    clientIdPictures: storedPictures([record.client_id_image]),
    batchPictures: storedPictures(record.batch_no_images),
    beforePictures: storedPictures(record.before_images, record.before_dated),
    afterPictures: storedPictures(
      [...(after_images ?? []), after_image, after_image_2, after_image_3],
      record.after_dated,
    ),
    clientSignature: { stored: record.client_signature_image },
    practitionerSignature: { stored: record.user_signature_image },
    ...mapValuesOf(record.facialMap),
  };
}

/**
 * A duplicate is for a new occasion: it has no record yet, no date and no signatures. What was paid online, and a
 * discount code, were for the first one.
 */
export function duplicateOf(values: ConsentValues): ConsentValues {
  const { isDepositOnline, discountCode } = values;
  const copy = {
    ...values,
    elementId: 0,
    date: '',
    clientSignature: {},
    practitionerSignature: {},
    ...(isDepositOnline && { isDepositOnline: false, deposit: '' }),
    ...(discountCode && { discount: '', ...discountOf() }),
  };
  return isDepositOnline || discountCode ? { ...copy, amountDue: twoDecimals(duePennies(copy)) } : copy;
}
