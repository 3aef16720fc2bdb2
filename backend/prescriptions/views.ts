// A prescription as the lists, the inbox and the details give it. Each has only its own fields.
import dayjs from 'dayjs';
import { penniesOf, twoDecimals } from '@/constants/money';
import type { UserRecord } from '@/store/accounts/types';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import type { Backend } from '../Backend';
import { findFilledForm, pdfAddressOf } from '../consentForms/records';
import { memberWithId, nameOf, pictureOf, readableDay } from '../prescribers/network';
import { findProduct, PHARMACIES } from '../shop/catalogue';
import { isPrescriberOf, type Prescription } from './records';

export const readableIdOf = ({ id }: Prescription) => `RX#${id}`;

/**
 * A record can outlive its parties, so a missing member gets a label instead of an error.
 */
export const partyName = (backend: Backend, recordId: number) => {
  const member = memberWithId(backend, recordId);
  return member ? nameOf(member) : 'Deleted account';
};

/**
 * The address carries the token, not the guessable id. A request has no document yet and gives an
 * empty string.
 */
export const prescriptionPdfOf = (it: Prescription, backend: Backend) =>
  it.isWritten ? `${backend.url}prescriptions/${it.token}/prescription.pdf` : '';

export const productLinesOf = (it: Prescription, backend: Backend) =>
  it.lines.map(({ productId, quantity, direction }) => {
    // Throws for a product that the catalogue lacks. New prescriptions cannot bring one in,
    // because `itemsOf` in the writing module refuses unknown products.
    const { name, price, backOrder } = findProduct(backend, productId)!;
    // Multiplies in pennies, so no rounding error creeps in: a price of 12.50 and a quantity of 3
    // make 3750 pennies.
    const total_price = twoDecimals(penniesOf(price)! * quantity);
    return { id: productId, name, quantity, price, total_price, direction, back_order_ship_date: backOrder || null };
  });

/**
 * A request may name several pharmacies, but the first one alone gives the name here. The result
 * is undefined when it is not in the list.
 */
const pharmacyNameOf = (it: Prescription) => PHARMACIES.find(({ vnd_id }) => vnd_id === it.vendorIds[0])?.vnd_name;

/**
 * The stored status is never "archived"; that is derived from the flag. An archived record that
 * was accepted shows as "archived", while an archived rejection stays "rejected".
 */
const commonOf = (it: Prescription) => ({
  id: it.id,
  status: it.isArchived && it.status !== 'rejected' ? ('archived' as const) : it.status,
  requester_id: it.requesterId,
  client_name: it.client.client_name,
  pharmacy_name: pharmacyNameOf(it),
  requested_date: readableDay(it.date),
});

function contentOf(it: Prescription, backend: Backend) {
  // The consent form is looked up in the requester's account, whoever is viewing. When the
  // requester is gone the lookup uses 0, whereas seeded accounts count from 1.
  const requester = backend.accountWithId(memberWithId(backend, it.requesterId)?.user.usr_id ?? 0);
  const form = requester && findFilledForm(requester, it.consentFormId);
  const { client_phone_country, client_phone_no } = it.client;
  // One leading zero gives way to the country code: 07700900123 with 44 becomes "+44 7700900123".
  return {
    ...it.client,
    client_formatted_phone: `+${client_phone_country} ${client_phone_no?.replace(/^0/, '')}`,
    products_data: productLinesOf(it, backend),
    prescription_notes: it.notes,
    consent_form_pdf: form && pdfAddressOf(form, backend),
    medical_form_pdf: it.linksMedicalForm ? `${backend.url}prescriptions/${it.token}/medical-form.pdf` : undefined,
  };
}

export function rowOf(it: Prescription, user: UserRecord, backend: Backend) {
  // The row names the other party. A prescriber who wrote for an own client is both parties and
  // sees their own name.
  const isPrescriber = isPrescriberOf(it, user);
  // A rejected prescription can be resubmitted by either party, a re-requested one by its
  // prescriber alone. The expiry is three calendar months on, cut to the month's length:
  // 2024-11-30 gives 2025-02-28. Archiving is barred from payment for the items until step 5,
  // unless the status is no longer "accepted".
  return {
    ...commonOf(it),
    readable_id: readableIdOf(it),
    name: partyName(backend, isPrescriber ? it.requesterId : it.prescriberId),
    prescriber_id: it.prescriberId,
    status_step: it.step,
    prescription_type: it.isWritten ? 'prescription' : 'prescriber',
    expiration_date: it.isWritten ? readableDay(dayjs(it.date).add(3, 'month').format('YYYY-MM-DD')) : '',
    payment_date: it.itemsPaidOn && readableDay(it.itemsPaidOn),
    allow_resubmit: it.isWritten && (it.status === 'rejected' || (it.status === 'rerequested' && isPrescriber)),
    allow_reject_edit: !it.awaitsClient,
    // Not while the pharmacy is working on it.
    allow_archive: !(it.status === 'accepted' && it.itemsPaidOn && it.step < 5),
    pdf: prescriptionPdfOf(it, backend),
  } satisfies PrescriptionRequestRecord;
}

/**
 * Takes no user, because `inboxOf` selects records for their prescriber, so the other party is the
 * requester. If that account is gone, `user_id` and `user_image` are undefined.
 */
export function inboxRowOf(it: Prescription, backend: Backend) {
  const requester = memberWithId(backend, it.requesterId);
  return {
    ...commonOf(it),
    ...contentOf(it, backend),
    name: partyName(backend, it.requesterId),
    user_id: requester?.user.usr_id,
    user_image: requester && pictureOf(requester),
    vendor_id: it.vendorIds[0],
    allow_reject_edit: !it.awaitsClient,
  } satisfies PrescriptionRequestRecord;
}

/**
 * The order of the spreads matters: `contentOf` copies the client's coordinates, and the undefined
 * values after it take them out again. A written prescription points to the request it answers,
 * while a request tells of its forms; 0 stands for none in both cases. The phone number ends in
 * the pharmacy's id, so it has its proper length only for ids of one digit.
 */
export const detailsOf = (it: Prescription, backend: Backend): PrescriptionRequestRecord => ({
  ...commonOf(it),
  ...contentOf(it, backend),
  // Only the inbox tells where the client is.
  latitude: undefined,
  longitude: undefined,
  readable_id: readableIdOf(it),
  prescriber_id: it.prescriberId,
  prescriber_name: partyName(backend, it.prescriberId),
  requester_name: partyName(backend, it.requesterId),
  pharmacy_phone: `+44 20 7946 010${it.vendorIds[0]}`,
  pharmacy_email: `${pharmacyNameOf(it)?.split(' ')[0].toLowerCase()}@example.com`,
  pharmacy_operatingHours: 'Mon to Fri, 9am to 5pm',
  note: it.rejectionNote ?? '',
  questions: it.questions.map(({ question, answer }) => ({ prpa_question: question, prpa_answer: answer })),
  uploaded_consent_forms: it.uploads,
  vendor_ids: it.vendorIds,
  ...(it.isWritten
    ? { pharmacy_id: it.vendorIds[0], original_prescription_id: it.requestId ?? 0 }
    : { consent_form_id: it.consentFormId ?? 0, is_medical_form_enabled: it.linksMedicalForm ? 1 : 0 }),
});
