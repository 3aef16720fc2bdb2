// The diary of each account.
import dayjs from 'dayjs';
import { addMinutes, dayOf } from '@/components/ui/time/wallTime';
import { type Id, isOn, sameId } from '@/constants/values';
import type { CalendarRecord } from '@/store/calendar/types';
import { perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { hasRecords } from '../seed';

/** A booking's client, treatments and amounts are those of its consent form. */
export type StoredEntry = CalendarRecord & { cld_rc_end: string; formId?: Id };

/**
 * Serves both the seeded entries and the colour choices of the editor, so a change here shows in
 * both.
 */
export const COLORS = {
  Green: '#2ecc87',
  Amber: '#f5a623',
  Coral: '#ff6f61',
  Pink: '#f06eaa',
  Purple: '#a77bf3',
  Sky: '#3fb6f0',
};

/** The days since this week's Monday, the times, the title, the colour, and what else the entry holds. */
type Seed = [number, string, string, string, string, Partial<StoredEntry>];

/**
 * Rows without a type are bookings, and their formId must match a seeded consent form for client
 * and treatments to be found.
 */
const THIS_WEEK: Seed[] = [
  [0, '09:30', '10:15', 'Olivia Bennett', COLORS.Amber, { formId: 1, cld_rc_cln_id: 1 }],
  [0, '14:00', '14:45', 'Ava Clarke', COLORS.Green, { formId: 2, cld_rc_cln_id: 1 }],
  [1, '09:00', '18:00', 'Harley Street', COLORS.Sky, { cld_rc_type: 'clinic', cld_rc_cln_id: 1 }],
  [1, '10:00', '11:00', 'Grace Davies', COLORS.Green, { formId: 3, cld_rc_cln_id: 1 }],
  [1, '11:15', '12:00', 'Olivia Bennett', COLORS.Amber, { formId: 5, cld_rc_cln_id: 1 }],
  [1, '15:00', '15:30', 'Ava Clarke', COLORS.Pink, { formId: 14, cld_rc_cln_id: 1, cld_rc_remind_on_value: 1 }],
  [1, '18:30', '19:15', 'Grace Davies', COLORS.Green, { formId: 15, cld_rc_cln_id: 1 }],
  [3, '09:00', '10:00', 'Course', COLORS.Pink, { cld_rc_type: 'personal', cld_rc_all_day: 1, cld_rc_block_booking: 1 }],
  [5, '11:00', '12:00', 'Ava Clarke', COLORS.Green, { formId: 10, cld_rc_cln_id: 2 }],
];

/**
 * Offsets count from this week's Monday, so -19 is two days after the Monday three weeks back, a
 * Wednesday, and 9 is next week's Wednesday.
 */
const BOOKINGS_AROUND: Seed[] = [
  [-19, '10:00', '10:45', 'Harry Evans', COLORS.Green, { formId: 4, cld_rc_cln_id: 2 }],
  [-17, '13:00', '14:00', 'Ava Clarke', COLORS.Amber, { formId: 6, cld_rc_cln_id: 3 }],
  [-14, '09:30', '10:15', 'Grace Davies', COLORS.Coral, { formId: 7, cld_rc_cln_id: 1 }],
  [-12, '11:00', '11:30', 'Harry Evans', COLORS.Green, { formId: 8, cld_rc_cln_id: 2 }],
  [-10, '15:00', '16:00', 'Olivia Bennett', COLORS.Amber, { formId: 9, cld_rc_cln_id: 3 }],
  [-5, '12:00', '12:45', 'Grace Davies', COLORS.Green, { formId: 11, cld_rc_cln_id: 2 }],
  [-3, '10:30', '11:15', 'Harry Evans', COLORS.Coral, { formId: 12, cld_rc_cln_id: 3 }],
  [9, '14:00', '14:45', 'Harry Evans', COLORS.Green, { formId: 16, cld_rc_cln_id: 2 }],
];

/** So that the month is filled on any date. */
const OTHER_WEEKS = [-35, -28, -21, -14, -7, 7, 14, 21, 28, 35].flatMap((monday): Seed[] => [
  [monday + 1, '08:00', '09:00', 'Stocktake', COLORS.Pink, { cld_rc_type: 'personal' }],
  [monday + 2, '09:00', '17:00', 'Leeds City Centre', COLORS.Sky, { cld_rc_type: 'clinic', cld_rc_cln_id: 2 }],
  [monday + 4, '10:00', '18:00', 'Manchester Deansgate', COLORS.Purple, { cld_rc_type: 'clinic', cld_rc_cln_id: 3 }],
]);

/**
 * Holds the account's whole diary state. Callers change this object in place: they add or replace
 * records, raise lastId and spend textCredits.
 */
export const calendarOf = perAccount((account) => {
  // Sunday is day 0 and so goes back 6 days, which keeps it in the week that began the Monday
  // before.
  const monday = dayjs().subtract((dayjs().day() + 6) % 7, 'day');
  const seeds = hasRecords(account) ? [...THIS_WEEK, ...BOOKINGS_AROUND, ...OTHER_WEEKS] : [];
  const records = seeds.map(([day, from, to, title, color, more], index): StoredEntry => {
    const date = monday.add(day, 'day').format('YYYY-MM-DD');
    // Ids follow the position in the list, from 1. Spreading the extras last lets a seed override
    // the default type, as the clinic and personal rows do.
    return {
      cld_rc_id: index + 1,
      cld_rc_type: 'booking',
      cld_rc_title: title,
      cld_rc_start: `${date} ${from}:00`,
      cld_rc_end: `${date} ${to}:00`,
      cld_rc_color: color,
      ...more,
    };
  });
  // New entries are numbered from 1001, well clear of the 47 seeded ones.
  return { records, lastId: 1000, textCredits: hasRecords(account) ? 200 : 0 };
});

export const NO_SUCH_ENTRY = refuse('Record not found.');

/**
 * Returns the stored object itself, not a copy, so that saving can update it and deleting can
 * compare by identity.
 */
export const findEntry = (account: Account, entryId: Id) =>
  calendarOf(account).records.find((entry) => sameId(entry.cld_rc_id, entryId));

/** The days that an entry touches. One that ends at midnight does not touch the next. */
export function daysOf({ cld_rc_start: start, cld_rc_end: end }: StoredEntry) {
  const days = [];
  // Puts the first day's midnight into the form of a full time, so that it can be compared with
  // the end as text.
  let midnight = addMinutes(dayOf(start), 0);
  // The first day is added before the end is looked at, so the list is never empty. From the 6th
  // at 22:00 to the 8th at 00:00 it adds the 6th and 7th, then stops, because midnight of the 8th
  // is not before the end.
  do {
    days.push(dayOf(midnight));
    midnight = addMinutes(midnight, 24 * 60);
  } while (midnight < end);
  return days;
}

/**
 * Timed entries overlap only if each starts before the other ends, so 10:00–11:00 and 11:00–12:00
 * do not clash. An all-day entry ignores the clock and clashes when the slot starts or ends on its
 * day.
 */
export const overlaps = (entry: StoredEntry, start: string, end: string) =>
  isOn(entry.cld_rc_all_day)
    ? [start, end].map(dayOf).includes(dayOf(entry.cld_rc_start))
    : entry.cld_rc_start < end && start < entry.cld_rc_end;
