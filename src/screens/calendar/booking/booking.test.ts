import { DEPOSIT_TOO_HIGH } from '@/components/treatments/amounts';
import { runChecks } from '@/components/ui';
import { createForm } from '@/components/ui/form/form';
import { USER_TYPE } from '@/constants';
import { pickListOf } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import type { CalendarRecordDetails } from '@/store/calendar/types';
import { leftToPay } from './amounts';
import { bookingChecks } from './bookingChecks';
import { bookingRequestOf, bookingRules, type BookingValues, bookingValuesOf } from './bookingValues';

const list = (...ids: (number | string)[]) => pickListOf(ids.map((id) => ({ id, title: String(id) })));
const lists = {
  clinics: list(1),
  templates: list(7),
  aftercares: list(3),
  prescribers: list(7002),
  reminders: list(1, 7),
  colors: list('#2ecc87'),
};

const stored: CalendarRecordDetails = {
  cld_rc_id: 9,
  cld_rc_type: 'booking',
  cld_rc_title: 'Ava Clarke',
  cld_rc_start: '2027-05-04 09:00:00',
  cld_rc_end: '2027-05-04 09:30:00',
  cld_rc_color: '#2ecc87',
  cld_rc_remind_on_value: '7',
  cld_rc_expire_on_value: 5,
  consentFormRecord: {
    elementId: 4,
    pdf: '',
    form_types: [{ id: 7, name: 'Lips' }],
    treatments: [{ id: 5, name: 'Lip Filler' }],
    clinic_id: '1',
    client_name: 'Ava Clarke',
    client_email: 'ava@example.com',
    total_amount: '100.00',
    deposit_amount: null,
    due_amount: '95.00',
    aftercare_ids: [3, 99],
    prescriber_id: '7002',
    loan_apply: '1',
    user_signature_image: 'https://example.com/signature.png',
  },
};
const valid = bookingValuesOf('', lists, null, stored);

test.each([
  ['100', '10', '20', '70.00'],
  ['100', '12.5', '0', '87.5'],
  ['100', '', '120', '-20.00'],
  ['100', '100', '', '0'],
  ['100', 'ten', '100', '0.00'],
  ['0.3', '0', '0.1', '0.20'],
  ['20.1', '5', '0', '19.1'],
  ['0', '10', '20', '0'],
])('of %s, %s per cent off and %s paid leave %s', (price, discount, deposit, left) =>
  expect(leftToPay({ price, discount, deposit })).toBe(left),
);

const FAULTS: [Partial<BookingValues>, string][] = [
  [{ clinicId: null }, 'Please select clinic'],
  [{ treatmentIds: [] }, 'Please select treatment'],
  [{ clientName: 'R2D2' }, 'Please enter valid client name'],
  [{ clientEmail: 'ava@' }, 'Please enter valid email'],
  [{ clientMobile: '12345' }, 'Please enter valid phone no.'],
  [{ templateIds: [] }, 'Please select consent form'],
  [{ collectsDeposit: true, deposit: '0.5' }, 'The deposit should be of at least 1!'],
  [{ discount: '50', deposit: '60' }, DEPOSIT_TOO_HIGH],
  [{ signature: {} }, 'Please add your signature before submitting the form!'],
  [{ color: null }, 'Please select a color before saving the details!'],
];

test.each(FAULTS.map(([, message], index) => [message, index] as const))(
  '"%s" comes before all later faults',
  (message, index) => {
    const faults = FAULTS.slice(index)
      .map(([fault]) => fault)
      .reverse();
    expect(runChecks(bookingChecks, Object.assign({}, valid, ...faults)).first).toBe(message);
  },
);

test('an untouched booking goes back as it came, with what is no longer offered', () => {
  expect(runChecks(bookingChecks, valid).first).toBeUndefined();
  expect(bookingRequestOf(valid)).toMatchObject({
    elementId: 9,
    clinicId: 1,
    total_amount: 100,
    deposit_amount: 0,
    due_amount: 95,
    aftercare_docs: [3, 99],
    prescriber_id: '7002',
    reminderDays: '7',
    expireDays: 5,
    apply_loan: 1,
    user_signature_file: '',
  });
  for (const flags of [
    { no_consent_form_send: 1, no_aftercare_send: 0 },
    { no_consent_form_send: 0, no_aftercare_send: 1 },
  ] as const) {
    const flagged = { ...stored, consentFormRecord: { ...stored.consentFormRecord!, ...flags } };
    expect(bookingRequestOf(bookingValuesOf('', lists, null, flagged))).toMatchObject(flags);
  }
  const large = { total_amount: '1,020.00', discount_perc: '33.333', due_amount: '680.00' };
  const record = { ...stored, consentFormRecord: { ...stored.consentFormRecord!, ...large } };
  expect(bookingRequestOf(bookingValuesOf('', lists, null, record))).toMatchObject({
    total_amount: 1020,
    discount_perc: 33.333,
    due_amount: 680,
  });
});

test('what is left to pay is worked out where the server leaves it out', () => {
  const record = { ...stored.consentFormRecord!, discount_perc: 10, deposit_amount: '20', due_amount: null };
  expect(bookingRequestOf(bookingValuesOf('', lists, null, { ...stored, consentFormRecord: record })).due_amount).toBe(
    70,
  );
});

test.each([
  { what: 'of both', here: [5, 6], price: '150', there: [5, 7], total: '130.00', all: [5, 6, 7], sum: '180' },
  { what: 'once', here: [5, 6], price: '150', there: [5, 6, 7], total: '180.00', all: [5, 6, 7], sum: '180' },
  { what: 'without', here: [6], price: '50', there: [7], total: '30.00', all: [6, 7], sum: '80' },
])('treatments that were changed here and elsewhere stay, with the price $what', (it) => {
  const rules = bookingRules((id) => ({ 5: 100, 6: '50.00', 7: 30 })[id]);
  const form = createForm(bookingValuesOf('', lists, null));
  form.fill(valid);
  form.set({ treatmentIds: it.here, price: it.price });
  const treatments = it.there.map((id) => ({ id, name: '' }));
  const record = { ...stored.consentFormRecord!, treatments, total_amount: it.total };
  const latest = bookingValuesOf('', lists, null, { ...stored, consentFormRecord: record });
  form.fill(latest, rules);
  expect(form.read()).toMatchObject({ treatmentIds: it.all, price: it.sum });
  form.fill(latest, rules);
  expect(Number(form.read().price)).toBe(Number(it.sum));
});

test('a fixed discount stays one, with its code', () => {
  const record = { ...stored.consentFormRecord!, discount_perc: '30.00', discount_type: '£', discount_code: 'SPRING' };
  const values = bookingValuesOf('', lists, null, { ...stored, consentFormRecord: record });
  expect(bookingRequestOf({ ...values, price: '200', deposit: '20' })).toMatchObject({
    due_amount: 150,
    discountType: '£',
    discountCode: 'SPRING',
  });
});

test('who has no prescriber field sends no prescriber', () => {
  const values = bookingValuesOf('', lists, { user_roles: [USER_TYPE.PRESCRIBER] } as UserRecord, stored);
  expect(bookingRequestOf(values).prescriber_id).toBe(0);
});

test('an only clinic is chosen for a new booking, but never stands in for a deleted one', () => {
  expect(bookingValuesOf('2027-05-04', lists, null).clinicId).toBe(1);
  expect(bookingValuesOf('', { ...lists, clinics: list(2) }, null, stored)).toMatchObject({
    clinicId: null,
    treatmentIds: [],
  });
});
