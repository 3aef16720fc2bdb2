/*
 * Serves the calendar listing from a small sample week that is built per account and dated
 * relative to today. The endpoint checks the query, keeps the records with a day inside the asked
 * range and hands them to the paging helper. Accounts without seeded records get an empty
 * calendar.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import type { CalendarQuery, CalendarRecord } from '@/store/calendar/types';
import { type Area, endpoint, ok, pageOf, perAccount } from './area';
import { hasRecords } from './seed';

/** Title, colour, and the days of the current week, Monday being 0. */
const WEEK: [string, string | null, number[]][] = [
  ['Olivia B', '#ffcc00', [0]],
  ['Ava C', null, [0]],
  ['Grace D', '#28DF99', [1]],
  ['Harry E', '#ffcc00', [1]],
  ['Sofia K', null, [1]],
  ['Zara M', '#28DF99', [1]],
  ['Megan P', null, [1]],
  ['Course', '#ffb3c7', [3, 4]],
  ['Tom R', null, [5]],
];

export const calendarOf = perAccount((account) => {
  // Steps back to Monday: day() is 0 on Sunday, which gives (0 + 6) % 7 = 6 days back, while a
  // Wednesday (3) gives 2 and a Monday 0.
  const monday = dayjs().subtract((dayjs().day() + 6) % 7, 'day');
  const records = (hasRecords(account) ? WEEK : []).map(([title, color, days]): CalendarRecord => ({
    cld_rc_title: title,
    cld_rc_color: color,
    recordDates: days.map((day) => monday.add(day, 'day').format('YYYY-MM-DD')),
  }));
  return { records };
});

export const calendar: Area = {
  endpoints: [
    endpoint<CalendarQuery, ListOf<CalendarRecord>>({
      path: API_URL.CALENDAR_RECORD_LISTING,
      body: z.strictObject({
        start: z.iso.date(),
        end: z.iso.date(),
        sortBy: z.literal('cld_rc_start'),
        sortOrder: z.literal('ASC'),
        limit: z.literal(-1),
        'request-from': z.literal('app-month-view'),
      }),
      answer({ account, body }) {
        // Both sides are YYYY-MM-DD strings, whose alphabetical order is also their date order.
        // Both ends of the range count.
        const isAskedFor = (day: string) => day >= body.start && day <= body.end;
        return ok(
          pageOf(
            calendarOf(account).records.filter((record) => record.recordDates.some(isAskedFor)),
            body,
          ),
        );
      },
    }),
  ],
};
