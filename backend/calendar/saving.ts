// Saving and deleting entries, and whether a slot is free.
import { z } from 'zod';
import { dayOf } from '@/components/ui/time/wallTime';
import { reverseDate } from '@/constants/dates';
import { API_URL } from '@/constants/endpoints';
import { type Id, isOn, sameId } from '@/constants/values';
import type { BookingRequest, CalendarRecordSaveRequest, PersonalEventRequest, Slot } from '@/store/calendar/types';
import { app, type Area, endpoint, id, ok, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { findOrAddClient } from '../clients/records';
import type { FormChange } from '../consentForms/fields';
import {
  addFilledForm,
  changeFilledForm,
  findFilledForm,
  removeFilledForm,
  sendFormLink,
} from '../consentForms/records';
import { askFormDeposit } from '../payments/book';
import { findClinic, NO_SUCH_CLINIC } from '../practice/clinics';
import { calendarOf, findEntry, NO_SUCH_ENTRY, overlaps, type StoredEntry } from './records';
import { saveBody, time } from './saveBody';

const SAVED = ok({}, 'Record saved successfully.');

/**
 * Updates the stored entry in place, which keeps its id and whatever the new fields do not
 * mention. Without one it appends a record, raising lastId first so that the number is fresh.
 */
function keep(account: Account, stored: StoredEntry | undefined, fields: Omit<StoredEntry, 'cld_rc_id'>) {
  const diary = calendarOf(account);
  if (stored) Object.assign(stored, fields);
  else diary.records.push({ ...fields, cld_rc_id: ++diary.lastId });
}

/**
 * What bookings and personal events store alike. The title is left to the caller, as it comes from
 * a different field for each type.
 */
const commonFieldsOf = (body: BookingRequest | PersonalEventRequest) => ({
  cld_rc_type: body.type,
  cld_rc_start: body.start,
  cld_rc_end: body.end,
  cld_rc_color: String(body.color),
  cld_rc_notes: body.notes,
  cld_rc_remind_on_value: body.reminderDays || null,
  cld_rc_send_sms_reminder: body.sms_reminder,
});

/** Changes the booking's consent form, or makes one and mails it to the client. */
function keepForm(account: Account, backend: Backend, body: BookingRequest, formId?: Id) {
  const { client_name, client_email, client_mobile, form_types, treatments, prescriber_id, notes } = body;
  // Comes first because the form must refer to the client's id, which for a new client exists only
  // after this call.
  const client = findOrAddClient(account, body.client_id, {
    cl_dt_name: client_name,
    cl_dt_email: client_email,
    cl_dt_mobile: client_mobile,
    cl_dt_phone_country: body.phone_no_country,
    cl_dt_country_code: body.country_code,
  });
  // Translates the request into the form's field names. Amounts left null in the editor become 0,
  // and a picture is kept only when a signature was sent.
  const change: FormChange = {
    ...{ client_name, client_email, client_mobile, form_types, treatments, prescriber_id, notes },
    date: reverseDate(dayOf(body.start)),
    client_id: client.cl_dt_id,
    client_phone_no_country: body.phone_no_country,
    client_country_code: body.country_code,
    clinic_id: body.clinicId,
    aftercare_ids: body.aftercare_docs,
    total_amount: body.total_amount ?? 0,
    deposit_amount: body.deposit_amount ?? 0,
    discount_perc: body.discount_perc ?? 0,
    due_amount: body.due_amount ?? 0,
    finance: body.toggle_finance,
    loan_apply: body.apply_loan,
    user_signature_image: body.user_signature_file ? backend.keepPicture(body.user_signature_file) : undefined,
  };

  const stored = findFilledForm(account, formId);
  // Has to be read before the form is changed below, since the change carries the new deposit
  // amount. A missing form counts as having had none.
  const hadDeposit = !!Number(stored?.fields.deposit_amount);
  // The online deposit choice is handed over only when the form is made; a later edit does not
  // pass it on.
  const form = stored ?? addFilledForm(account, 'sent', { ...change, online_deposit: body.online_deposit });
  // Only a new form is mailed, so editing a booking does not send the client the link again.
  if (stored) changeFilledForm(account, form, change);
  else sendFormLink(form, backend);
  // Runs for a new form and for one whose deposit was 0 until now. Changing a deposit from 50 to
  // 80 does not ask a second time.
  if (!hadDeposit) askFormDeposit(account, form, backend, Number(body.expireDays));
  return form;
}

export const saving: Area = {
  endpoints: [
    endpoint<CalendarRecordSaveRequest>({
      path: API_URL.CALENDAR_RECORD_SAVE,
      body: saveBody,
      answer({ account, backend, body }) {
        const stored = findEntry(account, body.elementId);
        // An element id of 0 means a new entry. Any other number must belong to an existing one,
        // or the save would silently create a duplicate.
        if (Number(body.elementId) && !stored) return NO_SUCH_ENTRY;

        if (body.type === 'clinic') {
          // All rows are checked before the first is kept, so a refused request leaves the diary
          // unchanged.
          if (!body.clinicIds.every((clinicId) => findClinic(account, clinicId))) return NO_SUCH_CLINIC;
          // Times are compared row by row as text, and equal ones are refused too, as the clinic
          // would be open for no time.
          if (body.start.some((start, row) => start >= body.end[row]))
            return refuse('A clinic must open before it closes.');
          // On a new save each row becomes an entry of its own: two clinics make two records with
          // consecutive ids. The lookup cannot fail here, because each id was found above.
          body.clinicIds.forEach((clinicId, row) =>
            keep(account, stored, {
              cld_rc_type: 'clinic',
              cld_rc_title: findClinic(account, clinicId)!.cln_name,
              cld_rc_start: body.start[row],
              cld_rc_end: body.end[row],
              cld_rc_color: String(body.color[row]),
              cld_rc_cln_id: clinicId,
            }),
          );
        } else if (body.type === 'personal') {
          // The order of the spreads matters: for an all-day event the full day of the chosen date
          // replaces the start and end taken from the common fields. A falsy flag spreads nothing
          // and leaves them as sent.
          keep(account, stored, {
            ...commonFieldsOf(body),
            ...(body['all-day-event'] && {
              cld_rc_start: `${body.date} 00:00:00`,
              cld_rc_end: `${body.date} 23:59:59`,
            }),
            cld_rc_title: body.title,
            cld_rc_all_day: body['all-day-event'],
            cld_rc_block_booking: body.block_booking,
          });
        } else {
          // Must precede keepForm, which may add a client, make a form and send mail.
          if (!findClinic(account, body.clinicId)) return NO_SUCH_CLINIC;
          // The form is settled while the fields are being built, before the entry is stored.
          // Passing the stored formId makes an edit change the same form; a new booking passes
          // undefined and gets a new one.
          keep(account, stored, {
            ...commonFieldsOf(body),
            cld_rc_title: body.client_name,
            cld_rc_cln_id: body.clinicId,
            cld_rc_expire_on_value: body.expireDays || null,
            formId: keepForm(account, backend, body, stored?.formId).id,
          });
        }
        return SAVED;
      },
    }),

    endpoint<{ elementId: Id }>({
      path: API_URL.CALENDAR_RECORD_DELETE,
      body: z.strictObject({ elementId: id, 'request-from': app }),
      answer({ account, body }) {
        const entry = findEntry(account, body.elementId);
        if (!entry) return NO_SUCH_ENTRY;
        const diary = calendarOf(account);
        // Replaces the array instead of shortening it, so other code should reach the records
        // through calendarOf each time and not hold on to the old list.
        diary.records = diary.records.filter((other) => other !== entry);
        // What the client has signed or paid stays.
        const form = findFilledForm(account, entry.formId);
        // The form goes with its entry only while it is still just sent and its deposit unpaid.
        if (form?.status === 'sent' && form.fields.deposit_status !== 'paid') removeFilledForm(account, form);
        return ok({}, 'Record deleted successfully.');
      },
    }),

    endpoint<Slot>({
      path: API_URL.CALENDAR_CHECK_AVAILABILITY,
      body: z.strictObject({ start: time, end: time, clinicId: id, elementId: id }),
      answer({ account, body }) {
        // The entry being edited is left out, otherwise moving a booking by a few minutes would
        // clash with itself.
        const others = calendarOf(account).records.filter(
          (entry) => !sameId(entry.cld_rc_id, body.elementId) && overlaps(entry, body.start, body.end),
        );
        // Comes before the booking check and ignores the account's overlap setting, so a blocking
        // event refuses the slot even where overlapping bookings are allowed.
        if (others.some((entry) => isOn(entry.cld_rc_block_booking)))
          return refuse('This time is blocked by an event.');
        // Only bookings count here. A clinic's opening hours overlap the slots within them and
        // must not make them unavailable.
        if (!isOn(account.user.usr_overlap_booking) && others.some((entry) => entry.cld_rc_type === 'booking'))
          return refuse('This time slot is already booked.');
        return ok({});
      },
    }),
  ],
};
