// From a form's values to its requests.
import { phoneCountryOnWire, type Signature, type StripPicture } from '@/components/ui';
import { bit, type Id } from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import type {
  ConsentFormImageUploadPayload,
  ConsentFormSavePayload,
  ConsentFormSendToClientPayload,
  DuplicateFields,
  FormStep,
} from '@/store/consentForms/types';
import { mapUploadOf } from '../facialMap/mapValues';
import type { ConsentValues } from './consentValues';

/** Who saves, and what only that form sends. `original` is the form that is being duplicated. */
export type Saving =
  | { kind: 'full'; user: UserRecord | null }
  | { kind: 'edit'; original?: Id }
  | { kind: 'steps'; isNew: boolean; formstep: FormStep };

const PAY_LATER_APPROVED = 2;
/**
 * Without a user, `Number(undefined)` is NaN, which equals nothing, so the result is 0. A status
 * that arrives as the text '2' still counts.
 */
const applyLoanOf = (user: UserRecord | null) => bit(Number(user?.usr_ridi8ru_status) === PAY_LATER_APPROVED);

/**
 * Gives 1 for a full page, 0 for an edit or a duplicate, and for the wizard whatever `isNew` says.
 * A full page that is retried still sends 1, now beside its `elementId`.
 */
const addFormOf = (saving: Saving) => bit(saving.kind === 'steps' ? saving.isNew : saving.kind === 'full');

/**
 * An original of 4 gives `duplicate_element` true and the id 4. Without one the id is 0 and the
 * key `duplicate_element` is absent, not false.
 */
const duplicateOf = (original?: Id): DuplicateFields =>
  original ? { duplicate_element: true, duplicate_element_id: original } : { duplicate_element_id: 0 };

// A new picture goes as its Base64 text, a stored one as its address.
const sentPicture = (picture: StripPicture) => picture.base64 ?? picture.uri;
/**
 * With `||` an empty text falls through as well: an empty drawing gives way to the stored address,
 * and a signature with neither becomes null, which the callers may replace.
 */
const sentSignature = ({ drawn, stored }: Signature) => drawn || stored || null;

/**
 * The fields that the save and the send to the client share. Callers spread them first, so that
 * their own keys win: an edited page replaces `clinic_id` and `toggle_finance`, and `sendBodyOf`
 * replaces `client_name`.
 */
const commonOf = (values: ConsentValues) =>
  ({
    form_types: values.formIds,
    date: values.date,
    client_id: values.clientId,
    client_name: values.clientName,
    client_email: values.clientEmail,
    clinic_id: values.clinicId,
    treatments: values.treatmentIds,
    aftercare_docs: values.aftercareIds,
    total_amount: values.price,
    deposit_amount: values.deposit,
    discount_perc: values.discount,
    due_amount: values.amountDue,
    toggle_finance: 0,
  }) as const;

/**
 * Returns kind by kind: first the wizard with the shortest body, then a full page. What is left is
 * an edit or a duplicate, and only there does the type have `original`.
 */
export function saveBodyOf(saving: Saving, values: ConsentValues): ConsentFormSavePayload {
  const { elementId, paymentType } = values;
  const phone = phoneCountryOnWire(values.clientCountry);
  // The questions go out without their local `id`. `payment_type` is left out altogether while
  // none is chosen, and only a full page then falls back to '1'.
  const body = {
    ...commonOf(values),
    add_form: addFormOf(saving),
    qas: values.qas.map(({ question, answer, comment }) => ({ question, answer, comment })),
    client_dob: values.clientDob,
    client_mobile: values.clientMobile,
    phone_no_country: phone.code,
    country_code: phone.country,
    client_address: values.clientAddress,
    client_postcode: values.clientPostcode,
    notes: values.notes,
    ...(paymentType !== null && { payment_type: paymentType }),
  } as const;
  // A step sends its `elementId` even while it is 0, whereas a full page leaves the key out until
  // it has one.
  if (saving.kind === 'steps') return { ...body, elementId, formstep: saving.formstep };

  const page = {
    ...body,
    house_no: values.clientHouseNo,
    street_name: values.clientStreet,
    city: values.clientCity,
    latitude: values.clientLatitude,
    longitude: values.clientLongitude,
    prescriber_id: 0,
  };
  // Once a save has made the record, a second attempt names it and makes no other.
  if (saving.kind === 'full')
    return {
      ...page,
      ...(!!elementId && { elementId }),
      payment_type: paymentType ?? '1',
      apply_loan: applyLoanOf(saving.user),
    };
  // Until a duplicate has a record of its own, `elementId` is 0 and the body names the original: 4
  // goes out both as `elementId` and as `duplicate_element_id`. Once a save has given the copy the
  // id 9, the body names 9 with `duplicate_element_id` 0, so a retry changes the copy and does not
  // make another. A clinic that is not chosen goes as 0 here, where the other kinds pass on null.
  return {
    ...page,
    elementId: elementId || saving.original,
    ...duplicateOf(elementId ? undefined : saving.original),
    clinic_id: values.clinicId ?? 0,
    toggle_finance: bit(values.toggleFinance),
    user_signature_file: sentSignature(values.practitionerSignature) ?? '',
    client_sign: sentSignature(values.clientSignature) ?? '',
  };
}

/** The pictures, by the wizard's step that uploads them. `none` stands for a picture that is missing. */
const groupsOf = (
  values: ConsentValues,
  none: '' | null,
): Partial<Record<FormStep, Partial<ConsentFormImageUploadPayload>>> => ({
  step3: {
    client_id_file: values.clientIdPictures.map(sentPicture).at(0) ?? none,
    batch_no_files: values.batchPictures.map(sentPicture),
  },
  step4: {
    client_signature_file: sentSignature(values.clientSignature) ?? none,
    user_signature_file: sentSignature(values.practitionerSignature) ?? none,
    new_client_signature: bit(!!values.clientSignature.drawn),
    new_user_signature: bit(!!values.practitionerSignature.drawn),
  },
  step6: {
    before_image_file_new: values.beforePictures.map(sentPicture),
    after_image_file_new: values.afterPictures.map(sentPicture),
  },
  step7: mapUploadOf(values),
});

/** A page uploads all its pictures at once, the wizard those of one step. */
export function uploadBodyOf(saving: Saving, values: ConsentValues): ConsentFormImageUploadPayload {
  const body = { elementId: values.elementId, add_form: addFormOf(saving) } as const;
  // An edit sends a missing picture as an empty text, the other kinds send null.
  const groups = groupsOf(values, saving.kind === 'edit' ? '' : null);
  // A step that has no pictures finds no group, and spreading undefined adds nothing, so its body
  // is just the common fields.
  if (saving.kind === 'steps') return { ...body, formstep: saving.formstep, ...groups[saving.formstep] };
  // `Object.assign` changes `body`, which is made anew on each call, and skips the `false` that a
  // full page puts last. A duplicate names its original here even when `elementId` is already that
  // of the copy, unlike in `saveBodyOf`.
  return Object.assign(body, ...Object.values(groups), saving.kind === 'edit' && duplicateOf(saving.original));
}

/**
 * The name is joined from its two halves, the same fields that `sendChecks` asks for, and not
 * taken from `clientName`. A missing signature stays null.
 */
export const sendBodyOf = (values: ConsentValues, user: UserRecord | null): ConsentFormSendToClientPayload => ({
  ...commonOf(values),
  client_name: `${values.clientFirstName} ${values.clientSurname}`,
  client_fname: values.clientFirstName,
  client_lname: values.clientSurname,
  user_signature_file: sentSignature(values.practitionerSignature),
  online_deposit: bit(values.isDepositOnline),
  custom_mail_content: values.mailText,
  apply_loan: applyLoanOf(user),
  prescriber_id: 0,
});
