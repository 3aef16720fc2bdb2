// Months, days, one entry, and the choices of the editors.
import dayjs from 'dayjs';
import { z } from 'zod';
import { dayOf } from '@/components/ui/time/wallTime';
import { API_URL } from '@/constants/endpoints';
import { type Id, isOn, sameId } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import type { CalendarListing, CalendarQuery, CalendarRecordDetails, DayEntry } from '@/store/calendar/types';
import { type Area, endpoint, id, nothing, ok } from '../area';
import type { Account } from '../Backend';
import { findFilledForm, recordOf } from '../consentForms/records';
import { pdfOf } from '../pdf';
import { aftercareOf } from '../practice/aftercare';
import { calendarOf, COLORS, daysOf, findEntry, NO_SUCH_ENTRY, type StoredEntry } from './records';

/**
 * The keys are the labels shown and the values the days sent back. Entries come out in the order
 * written here.
 */
const REMINDERS = { '1 day': 1, '2 days': 2, '3 days': 3, '1 week': 7, '2 weeks': 14 };

/**
 * Fields common to both query shapes below; the literals admit only the one sorting and the
 * unlimited listing.
 */
const listing = {
  sortBy: z.literal('cld_rc_start'),
  sortOrder: z.literal('ASC'),
  limit: z.literal(-1),
  'request-from': z.enum(['app-month-view', 'app-day-view']),
};

/**
 * Turns the hour of a stored time into a 12-hour clock: "2024-05-07 13:05:00" gives 13 % 12 = 1,
 * so "01:05 PM". Hours 0 and 12 both leave 0, which becomes 12, hence "12:00 AM" for midnight and
 * "12:00 PM" for noon.
 */
function clockOf(time: string) {
  const hour = Number(time.slice(11, 13));
  return `${String(hour % 12 || 12).padStart(2, '0')}${time.slice(13, 16)} ${hour < 12 ? 'AM' : 'PM'}`;
}

const readable = (time: string) => `${dayjs(dayOf(time)).format('DD MMM YYYY')} ${clockOf(time)}`;

/** With the days of the neighbouring months that the grid shows too. */
function rangeOf(query: CalendarQuery) {
  // The two shapes of the query are told apart by this key, since the strict schemas let no body
  // carry both.
  if ('start' in query) return [query.start, query.end];
  // A day view is a range whose first and last day are the same.
  if (query['request-from'] === 'app-day-view') return [query.referenceDate ?? '', query.referenceDate ?? ''];
  // Null has to become undefined here: dayjs reads undefined as now, but null as an invalid date.
  const month = dayjs(query.visibleMonth ?? undefined);
  // For May 2024 this gives 2024-04-25 to 2024-06-06. Six days on each side are enough, as a week
  // that holds a day of the month has at most six from its neighbour.
  return [month.startOf('month').subtract(6, 'day'), month.endOf('month').add(6, 'day')].map((day) =>
    day.format('YYYY-MM-DD'),
  );
}

/**
 * Shapes one day's entries for the day view: personal events and clinics in one list, bookings
 * split by time of day.
 */
function dayListsOf(entries: StoredEntry[], account: Account) {
  // Builds new rows, so the display fields never reach the stored diary. Treatment names come from
  // the linked consent form and stay undefined where none is found.
  const rows = entries.map((entry): DayEntry => ({
    ...entry,
    ...(isOn(entry.cld_rc_all_day) ? { eventTimeType: 'text', eventTimeText: 'All Day' } : { eventTimeType: 'time' }),
    eventTimeStart: clockOf(entry.cld_rc_start),
    eventTimeEnd: clockOf(entry.cld_rc_end),
    treatment_names: findFilledForm(account, entry.formId)?.fields.treatments.map((it) => it.name),
  }));
  // Compares the clock part as text, from included and to excluded: "11:59:00" sorts before "12"
  // and is morning, while "12:00:00" sorts after it and is afternoon. Only the start decides, so a
  // booking from 11:30 to 12:30 appears once.
  const bookings = (from: string, to: string) =>
    rows.filter(
      ({ cld_rc_type: type, cld_rc_start: at }) => type === 'booking' && at.slice(11) >= from && at.slice(11) < to,
    );
  return {
    calendarPersonalEvents: rows.filter((row) => row.cld_rc_type !== 'booking'),
    bookingEvents: { morning: bookings('00', '12'), afternoon: bookings('12', '18'), evening: bookings('18', '24') },
  };
}

export const reading: Area = {
  endpoints: [
    endpoint<CalendarQuery, CalendarListing>({
      path: API_URL.CALENDAR_RECORD_LISTING,
      body: z.union([
        z.strictObject({ ...listing, start: z.iso.date(), end: z.iso.date() }),
        z.strictObject({
          ...listing,
          visibleMonth: z.iso.date().nullable(),
          referenceDate: z.iso.date().nullable(),
          search: z.string(),
        }),
      ]),
      answer({ account, body }) {
        const [first, last] = rangeOf(body);
        const search = 'search' in body ? body.search.trim().toLowerCase() : '';
        // An entry counts if any day it touches is in the range, so one that began earlier but
        // runs into it is included. The map makes copies and a new array, so neither recordDates
        // nor the sorting alters the diary. Starts share one fixed-width format, which makes text
        // order chronological.
        const rows = calendarOf(account)
          .records.filter((entry) => entry.cld_rc_title.toLowerCase().includes(search))
          .map((entry) => ({ ...entry, recordDates: daysOf(entry) }))
          .filter((row) => row.recordDates.some((day) => day >= first && day <= last))
          .sort((a, b) => a.cld_rc_start.localeCompare(b.cld_rc_start));
        return ok({ elements: body['request-from'] === 'app-day-view' ? dayListsOf(rows, account) : rows });
      },
    }),

    endpoint<{ elementId: Id }, ElementOf<CalendarRecordDetails>>({
      path: API_URL.CALENDAR_RECORD_DETAILS,
      body: z.strictObject({ elementId: id, 'request-from': z.enum(['view', 'app']) }),
      answer({ account, backend, body }) {
        const entry = findEntry(account, body.elementId);
        if (!entry) return NO_SUCH_ENTRY;
        // An entry without a consent form is still answered; the fields derived from the form then
        // stay undefined or empty.
        const form = findFilledForm(account, entry.formId);
        const medicalForm = { type: 'application/pdf', content: pdfOf([`Medical form of ${entry.cld_rc_title}`]) };
        // The PDF is kept, and its result returned, only once the form has been filled. The
        // aftercare list holds the documents whose ids the form names, so without a form nothing
        // matches.
        return ok({
          element: {
            ...entry,
            readable_start: readable(entry.cld_rc_start),
            readable_end: readable(entry.cld_rc_end),
            consentFormRecord: form && recordOf(form, backend),
            client_medical_form_pdf: form?.status === 'filled' ? backend.keepFile('medical-form.pdf', medicalForm) : '',
            aftercare_documents: aftercareOf(account).documents.filter((document) =>
              form?.fields.aftercare_ids.some((it) => sameId(it, document.aftcr_dc_id)),
            ),
          },
        });
      },
    }),

    endpoint({
      path: API_URL.CALENDAR_REMINDER_DATA,
      body: nothing,
      answer: () => ok({ elements: Object.entries(REMINDERS).map(([title, days]) => ({ title, days })) }),
    }),

    endpoint({
      path: API_URL.CALENDAR_COLORS,
      body: nothing,
      answer: () => ok({ elements: Object.entries(COLORS).map(([title, color]) => ({ title, color })) }),
    }),

    endpoint({
      path: API_URL.CHECK_AVAILABLE_SMS,
      body: nothing,
      // Running out of credits is reported as a flag inside a successful answer, not as a refusal.
      answer: ({ account }) => ok(calendarOf(account).textCredits > 0 ? {} : { error: true }),
    }),
  ],
};
