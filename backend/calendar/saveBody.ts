/*
 * Checks the body of a save request, whose type selects one of three shapes. Bookings and personal
 * events extend a common strict object, which tolerates a list of editor fields without checking
 * them; each extension then gives real rules to the ones its type needs. Clinics have a separate
 * shape with parallel arrays, so that several can be saved at once.
 */
import { z } from 'zod';
import { bit, id } from '../area';

/**
 * The fixed width matters beyond validation, since the diary compares and slices times as text.
 */
export const time = z.string().regex(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
const color = z.string().regex(/^#[\da-f]{6}$/i);
const amount = z.number().nullable();

/** What the app's editor holds besides. The service takes these and reads none. */
const UNREAD = [
  ...['title', 'name', 'email', 'phone_no', 'date', 'callingcode', 'all-day-event', 'forward-consent-form'],
  ...['treatment-name', 'treatment-price', 'clinic_id', 'clientId', 'discount', 'pending-amount', 'treatment_ids'],
  ...['consent_forms', 'aftercare_docs', 'payment_status', 'deposit_status', 'online_deposit', 'block_booking'],
  ...['no_consent_form_send', 'no_aftercare_send', 'discountType', 'discountCode', 'toggle_finance'],
  ...['availableSmsError', 'isPayLater', 'client_name', 'client_email', 'client_mobile'],
];

/**
 * The tolerated names come first, so that a field declared later replaces its loose version. The
 * cast keeps them out of the inferred type, and a key that is neither tolerated nor declared fails
 * the strict check.
 */
const entry = z.strictObject({
  ...(Object.fromEntries(UNREAD.map((name) => [name, z.unknown().optional()])) as object),
  elementId: id,
  start: time,
  end: time,
  notes: z.string(),
  color,
  reminderDays: id,
  sms_reminder: bit,
  total_amount: amount,
  deposit_amount: amount,
  discount_perc: amount,
  due_amount: amount,
  phone_no_country: z.string().regex(/^\d*$/),
  country_code: z.string().regex(/^([a-z]{2})?$/),
  form_types: z.array(id),
  treatments: z.array(id),
  prescriber_id: id,
});

/**
 * In the clinic shape the arrays belong together by index: start[0], end[0] and color[0] describe
 * clinicIds[0].
 */
export const saveBody = z.discriminatedUnion('type', [
  entry.extend({
    type: z.literal('booking'),
    clinicId: id,
    client_id: id,
    client_name: z.string().min(1),
    client_email: z.string().min(1),
    client_mobile: z.string(),
    aftercare_docs: z.array(id),
    online_deposit: bit,
    expireDays: id,
    user_signature_file: z.string().regex(/^(iVBOR|$)/),
    toggle_finance: bit,
    apply_loan: bit,
  }),
  entry.extend({
    type: z.literal('personal'),
    title: z.string().min(1),
    date: z.iso.date(),
    'all-day-event': bit,
    block_booking: bit,
  }),
  z.strictObject({
    type: z.literal('clinic'),
    elementId: id,
    clinicIds: z.array(id).min(1),
    start: z.array(time),
    end: z.array(time),
    color: z.array(color),
  }),
]);
