import { clientValuesOf } from '@/components/clients/clientValues';
import { discountOf } from '@/components/treatments/amounts';
import { type MergeRules, phoneCountryOnWire, type Signature } from '@/components/ui';
import {
  type Amount,
  bit,
  type Id,
  isOn,
  pennies,
  sameId,
  sameStored,
  shortAmount,
  someId,
  textOf,
  USER_TYPE,
} from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import type { BookingRequest, CalendarRecordDetails, Slot } from '@/store/calendar/types';
import { colorOf, defaultRecord, type EditorLists, reminderValuesOf } from '../editor/entryValues';
import { rangeOf } from '../editor/timeRange';
import { leftToPay, numberOf, storedAmountsOf } from './amounts';
import { offered } from '@/store/usePickList';
import { OF_CLIENT } from './otherClient';

const idsOf = (rows?: { id: Id }[] | null) => (rows ?? []).map((row) => row.id);

export const choosesPrescriber = (user: UserRecord | null) => hasRole(user, USER_TYPE.NON_PRESCRIBER);

/** Both of a booking's forms, once the client has filled them in. */
export function filledPdfsOf(booking: CalendarRecordDetails) {
  const consentPdf = booking.consentFormRecord?.pdf;
  const medicalPdf = booking.client_medical_form_pdf;
  return consentPdf && medicalPdf && !booking.consent_form_record_client_name ? { consentPdf, medicalPdf } : undefined;
}

const FILLED_IN = 'filled in the forms';

/** In words, for whoever is about to remove the booking. */
function doneByClient(stored?: CalendarRecordDetails) {
  const { deposit_amount, deposit_status } = stored?.consentFormRecord ?? {};
  const hasPaid = pennies(deposit_amount) > 0 && deposit_status !== 'pending';
  const hasFilled = !!stored && !!filledPdfsOf(stored);
  return [...(hasPaid ? ['paid a deposit'] : []), ...(hasFilled ? [FILLED_IN] : [])];
}

/** The editor's values for a stored booking, or for a new one on this day. */
export function bookingValuesOf(
  day: string,
  lists: EditorLists,
  user: UserRecord | null,
  stored?: CalendarRecordDetails,
) {
  const record = stored?.consentFormRecord;
  const onlyClinic = lists.clinics.items.length === 1 ? lists.clinics.items[0].id : null;
  const clinicId = stored ? offered(lists.clinics, record?.clinic_id) : onlyClinic;
  const { left, ...amounts } = storedAmountsOf(record);
  const client = clientValuesOf({
    cl_dt_id: record?.client_id ?? 0,
    cl_dt_name: record?.client_name,
    cl_dt_email: record?.client_email,
    cl_dt_mobile: record?.client_mobile,
    cl_dt_phone_country: textOf(record?.client_phone_no_country),
    cl_dt_country_code: record?.client_country_code,
  });
  return {
    ...rangeOf('booking', day, stored),
    ...reminderValuesOf(stored),
    ...amounts,
    ...discountOf(record),
    /** The entry whose slot this is, and the one that a save changes: none, once it is another client's. */
    entryId: stored?.cld_rc_id ?? 0,
    elementId: stored?.cld_rc_id ?? 0,
    clinicId,
    treatmentIds: clinicId ? idsOf(record?.treatments) : [],
    isExisting: !!stored,
    clientId: client.clientId,
    clientName: client.clientName,
    clientEmail: client.clientEmail,
    clientMobile: client.clientMobile,
    clientCountry: client.clientCountry,
    namedClient: client,
    templateIds: idsOf(record?.form_types),
    prescriberId: user && !choosesPrescriber(user) ? null : someId(record?.prescriber_id),
    aftercareIds: record?.aftercare_ids ?? [],
    collectsDeposit: isOn(record?.online_deposit),
    expireDays: someId(stored?.cld_rc_expire_on_value),
    color: colorOf(lists, stored),
    notes: record?.notes ?? '',
    signature: { stored: record?.user_signature_image } as Signature,
    storedAmounts: { ...amounts, left },
    storedTreatmentIds: idsOf(record?.treatments),
    clientHas: doneByClient(stored),
    /** No control changes these. */
    carried: {
      deposit_status: record?.deposit_status ?? '',
      no_consent_form_send: bit(record?.no_consent_form_send),
      no_aftercare_send: bit(record?.no_aftercare_send),
      toggle_finance: bit(record?.finance),
      isPayLater: stored ? isOn(record?.loan_apply) : Number(user?.usr_ridi8ru_status) === 2,
    },
  };
}

export type BookingValues = ReturnType<typeof bookingValuesOf>;

const includes = (ids: Id[], id: Id) => ids.some((it) => sameId(it, id));
const without = (ids: Id[], others: Id[]) => ids.filter((id) => !includes(others, id));

type Sides = Record<'loaded' | 'held' | 'stored', BookingValues>;
type PriceOf = (treatmentId: Id) => Amount | null | undefined;

/** Where treatments were added both here and elsewhere, the price of both is due, and that of the same one once. */
function priceOfBoth({ loaded, held, stored }: Sides, priceOf: PriceOf) {
  const [known, own, latest] = [loaded, held, stored].map(({ treatmentIds }) => treatmentIds);
  const isOfBoth =
    sameId(held.clinicId, stored.clinicId) &&
    !sameStored(known, own) &&
    !sameStored(known, latest) &&
    !sameStored(own, latest);
  if (!isOfBoth) return {};
  const sumOf = (ids: Id[]) => ids.reduce<number>((sum, id) => sum + pennies(priceOf(id)), 0);
  const addedTwice = without(own, known).filter((id) => includes(latest, id));
  const removedTwice = without(without(known, own), latest);
  const ofBoth = pennies(stored.price) + pennies(held.price) - pennies(loaded.price);
  return { price: shortAmount(ofBoth - sumOf(addedTwice) + sumOf(removedTwice)) };
}

export const bookingRules = (priceOf: PriceOf): MergeRules<BookingValues> => ({
  prefers: 'stored',
  notes: ['notes'],
  amounts: ['price', 'deposit', 'discount'],
  derived: { names: [], of: (_, sides) => priceOfBoth(sides, priceOf) },
  owned: { elementId: OF_CLIENT, clinicId: ['treatmentIds'] },
  together: [
    ['start', 'end'],
    ['clientMobile', 'clientCountry'],
    ['discount', 'discountType', 'discountCode'],
  ],
});

/** With the stored forms in their order, as another one may cost the client's answers. */
const formsOf = ({ templateIds }: BookingValues, stored: BookingValues) => [
  ...stored.templateIds.filter((id) => includes(templateIds, id)),
  ...without(templateIds, stored.templateIds),
];

/** The client has filled in the forms, and others are to be saved: nobody knows what becomes of the answers. */
export const endangersAnswers = (values: BookingValues, stored: BookingValues) =>
  isOn(values.elementId) &&
  stored.clientHas.includes(FILLED_IN) &&
  !sameStored(formsOf(values, stored), stored.templateIds);

/** "Left to Pay": as the server sent it, until an amount is changed. */
export function pendingAmountOf(values: BookingValues) {
  const { price, discount, deposit, storedAmounts: stored } = values;
  const isUnchanged = price === stored.price && discount === stored.discount && deposit === stored.deposit;
  return isUnchanged ? stored.left : leftToPay(values);
}

export const slotOf = ({ start, end, clinicId, entryId }: BookingValues): Slot => ({
  start,
  end,
  clinicId: clinicId ?? 0,
  elementId: entryId,
});

export function bookingRequestOf(values: BookingValues, stored = values): BookingRequest {
  const { code, country } = phoneCountryOnWire(values.clientCountry);
  const pendingAmount = pendingAmountOf(values);
  const editorRecord = {
    ...(!values.elementId && defaultRecord()),
    ...values.carried,
    clientId: values.clientId,
    name: values.clientName,
    email: values.clientEmail,
    phone_no: values.clientMobile,
    callingcode: values.clientCountry.callingCode,
    'treatment-price': values.price,
    discount: values.discount,
    'pending-amount': pendingAmount,
    treatment_ids: values.storedTreatmentIds,
    discountType: values.discountType,
    discountCode: values.discountCode || 'N/A',
  };
  return {
    ...editorRecord,
    ...slotOf(values),
    elementId: values.elementId,
    type: 'booking',
    notes: values.notes,
    online_deposit: bit(values.collectsDeposit),
    client_id: values.clientId,
    client_name: values.clientName,
    client_email: values.clientEmail,
    client_mobile: values.clientMobile,
    phone_no_country: code,
    country_code: country,
    total_amount: numberOf(values.price),
    deposit_amount: numberOf(values.deposit),
    discount_perc: numberOf(values.discount),
    due_amount: numberOf(pendingAmount),
    form_types: formsOf(values, stored),
    treatments: values.treatmentIds,
    aftercare_docs: values.aftercareIds,
    prescriber_id: values.prescriberId ?? 0,
    user_signature_file: values.signature.drawn ?? '',
    color: values.color ?? '',
    reminderDays: values.reminderDays ?? 0,
    expireDays: values.expireDays ?? 0,
    sms_reminder: bit(values.smsReminder),
    apply_loan: bit(values.carried.isPayLater),
  };
}
