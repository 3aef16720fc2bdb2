// What a filled form holds, how a request changes it, and how the history words that.
import { Constants } from '@/constants/Constants';
import { reverseDate } from '@/constants/dates';
import type { Amount } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type { ConsentFormAnswer } from '@/store/consentForms/types';
import type { Account } from '../Backend';
import { findClinic } from '../practice/clinics';
import { findTemplate } from '../practice/templates';
import { findTreatment } from '../practice/treatments';

/**
 * A function rather than a constant, so each form starts with arrays and a facialMap of its own.
 * It is the starting point that withChange fills in. The casts widen the literals, since 0 or an
 * empty array alone would give too narrow a type.
 */
export const blankFields = () => ({
  form_types: [] as { id: Id; name: string; content: string }[],
  qas: [] as ConsentFormAnswer[],
  /** Both days as YYYY-MM-DD, or empty. */
  date: '',
  client_dob: '',
  client_id: 0 as Id,
  client_name: '',
  client_email: '',
  client_mobile: '',
  client_phone_no_country: '44',
  client_country_code: 'gb',
  client_address: '',
  client_postcode: '',
  house_no: '',
  street_name: '',
  city: '',
  latitude: '',
  longitude: '',
  clinic_id: 0 as Id,
  clinic_name: '',
  treatments: [] as { id: Id; name: string; price: Amount }[],
  aftercare_ids: [] as Id[],
  total_amount: '0.00',
  deposit_amount: '0.00',
  discount_perc: '0.00',
  due_amount: '0.00',
  discount_type: '%',
  discount_code: '',
  online_deposit: 0 as 0 | 1,
  /** "pending" or "paid" for a deposit that is collected online. */
  deposit_status: '',
  /** 0 while none was chosen. */
  payment_type: 0 as Id,
  payment_method: '',
  finance: 0 as 0 | 1,
  loan_apply: 0 as 0 | 1,
  prescriber_id: 0 as Id,
  no_consent_form_send: 0 as 0 | 1,
  no_aftercare_send: 0 as 0 | 1,
  notes: '',
  before_images: [] as string[],
  after_images: [] as string[],
  batch_no_images: [] as string[],
  client_id_image: '',
  client_signature_image: '',
  user_signature_image: '',
  facialMap: { image: '', canvas_image: '', canvas_text: '' },
});

/**
 * Derived from the object above, so a new field needs its default there and, if the history should
 * mention it, a label in LABELS.
 */
export type FormFields = ReturnType<typeof blankFields>;

/**
 * These are stored as text with exactly two decimals. The constant tuple also lets FormChange
 * accept them in looser forms than the stored one.
 */
const AMOUNTS = ['total_amount', 'deposit_amount', 'discount_perc', 'due_amount'] as const;

/** Templates and treatments by their ids, days as DD-MM-YYYY, amounts in any form. What is left out stays. */
export type FormChange = Partial<
  Omit<FormFields, 'form_types' | 'treatments' | (typeof AMOUNTS)[number]> &
    Record<'form_types' | 'treatments', Id[]> &
    Record<(typeof AMOUNTS)[number], Amount>
>;

/**
 * Questions follow the order of the templates, and an id without a template adds none. Each answer
 * starts at -1, which stands for not answered.
 */
export const questionsOf = (account: Account, templateIds: Id[]) =>
  templateIds
    .flatMap((it) => findTemplate(account, it)?.consent_form_data?.questions ?? [])
    .map((question): ConsentFormAnswer => ({ question: question ?? '', answer: -1, comment: '' }));

/** What the form names already keeps its name, wording and price, whatever has become of the original. */
const keeping = <Row extends { id: Id }>(ids: Id[], stored: Row[], lookUp: (id: Id) => Row | undefined) =>
  ids.flatMap((id) => stored.find((it) => sameId(it.id, id)) ?? lookUp(id) ?? []);

/**
 * Returns a new object and leaves the old one as it was, because changeFilledForm compares the two
 * afterwards for the history. Arrays that the change doesn't name are shared between both, so
 * replace them rather than altering them in place.
 */
export function withChange(account: Account, old: FormFields, change: FormChange): FormFields {
  // A key that is present but undefined would overwrite the stored value in the spread below. Null
  // and empty text do get through, so an empty string clears a field.
  const given = Object.fromEntries(Object.entries(change).filter(([, value]) => value !== undefined));
  // For a moment form_types and treatments may hold bare ids, and amounts and days their incoming
  // form. The steps below turn them into what is stored.
  const fields: FormFields = { ...old, ...given };
  // "12.5" becomes "12.50", while empty or non-numeric text becomes "0.00". Amounts that were not
  // in the change come out as they were.
  for (const name of AMOUNTS) fields[name] = (Number(fields[name]) || 0).toFixed(2);
  // Tests the change and not the merged fields, because a stored day is already YYYY-MM-DD and
  // must not be reversed again. 05-03-2024 is stored as 2024-03-05.
  if (change.date) fields.date = reverseDate(change.date);
  if (change.client_dob) fields.client_dob = reverseDate(change.client_dob);
  // The name is looked up only when the clinic differs, so a form keeps the clinic name it was
  // saved with.
  if (!sameId(fields.clinic_id, old.clinic_id))
    fields.clinic_name = findClinic(account, fields.clinic_id)?.cln_name ?? '';
  // The comparison below is strict, so an id that came as "2" would not match the number 2.
  fields.payment_type = Number(fields.payment_type);
  fields.payment_method = Constants.PAYMENT_METHODS.find((it) => it.id === fields.payment_type)?.title ?? '';

  // An empty list is still a change and removes every template; only a missing one leaves them
  // alone.
  if (change.form_types) {
    fields.form_types = keeping(change.form_types, old.form_types, (id) => {
      const template = findTemplate(account, id);
      // An unknown id gives undefined here, which the helper turns into no row at all.
      return template && { id, name: template.con_frm_name, content: template.con_frm_content ?? '' };
    });
    // The order counts too, so going from templates 1 and 2 to 2 and 1 is a different choice.
    const isSameChoice = JSON.stringify(fields.form_types) === JSON.stringify(old.form_types);
    // A new choice of templates starts a new set of unanswered questions, unless the change brings
    // its own answers, which then win.
    if (!change.qas && !isSameChoice) fields.qas = questionsOf(account, change.form_types);
  }
  if (change.treatments)
    fields.treatments = keeping(change.treatments, old.treatments, (id) => {
      const treatment = findTreatment(account, id);
      return treatment && { id, name: treatment.cln_treat_name, price: treatment.cln_treat_price };
    });
  return fields;
}

/**
 * The order here is the order of the lines in one history entry. Fields without a label, such as
 * client_id or latitude, change without a line.
 */
const LABELS: Partial<Record<keyof FormFields, string>> = {
  form_types: 'Consent forms',
  qas: 'Answers',
  date: 'Treatment date',
  client_name: 'Name',
  client_dob: 'Date of birth',
  client_email: 'Email',
  client_mobile: 'Mobile',
  client_address: 'Address',
  house_no: 'House name or number',
  street_name: 'Street',
  city: 'City',
  client_postcode: 'Postcode',
  clinic_name: 'Clinic',
  treatments: 'Treatments',
  aftercare_ids: 'Aftercare documents',
  total_amount: 'Treatment price',
  deposit_amount: 'Deposit',
  discount_perc: 'Discount',
  due_amount: 'Amount due',
  payment_method: 'Payment method',
  notes: 'Notes',
  before_images: 'Before photographs',
  after_images: 'After photographs',
  batch_no_images: 'Batch numbers',
  client_id_image: 'Client ID',
  client_signature_image: 'Client signature',
  user_signature_image: 'Practitioner signature',
  facialMap: 'Facial map',
};

/** One line for each field that differs. */
export const changesOf = (old: FormFields, fields: FormFields) =>
  (Object.entries(LABELS) as [keyof FormFields, string][]).flatMap(([name, label]) => {
    const [before, after] = [old[name], fields[name]];
    // Compares by content, since lists and the facial map may be new objects with equal values.
    if (JSON.stringify(before) === JSON.stringify(after)) return [];
    // Quotes plain text, as in City changed from "Leeds" to "York". A single picture is text as
    // well, but its address would tell a reader nothing, so it only gets "updated".
    const isText = typeof after === 'string' && !name.endsWith('_image');
    return isText ? `${label} changed from "${before as string}" to "${after}"` : `${label} updated`;
  });
