import { addMinutes, dayOf, minutesBetween } from '@/components/ui';
import { reverseDate } from '@/constants';
import type { CalendarRecord } from '@/store/calendar/types';

export type TimeRange = { start: string; end: string };
export type EntryKind = CalendarRecord['cld_rc_type'];

export const WRONG_ORDER = 'Please select correct start and end time! End time can not be lower than start time!';

const END_AFTER: Record<EntryKind, (start: string) => string> = {
  booking: (start) => addMinutes(start, 30),
  personal: (start) => addMinutes(start, 60),
  // Also for a start in the evening.
  clinic: (start) => `${dayOf(start)} 18:00:00`,
};

export const rangeFrom = (kind: EntryKind, start: string): TimeRange => ({ start, end: END_AFTER[kind](start) });

/** As long as before, from another start. */
export const movedTo = (start: string, old: TimeRange): TimeRange => ({
  start,
  end: addMinutes(start, minutesBetween(old.start, old.end)),
});

const isWholeDay = ({ start, end }: TimeRange) => minutesBetween(start, end) === 24 * 60 - 1;

/** A picked start. An entry keeps its length, and a clinic its closing time while that is still to come. */
export function rangeStarting(kind: EntryKind, start: string, old: TimeRange): TimeRange {
  const moved = kind === 'clinic' ? { start, end: onDayOf(start, old.end) } : movedTo(start, old);
  return moved.end > start && !isWholeDay(old) ? moved : rangeFrom(kind, start);
}

/** The times of a stored entry, else those of a new one on this day. An all-day event may have no end. */
export function rangeOf(kind: EntryKind, day: string, stored?: CalendarRecord): TimeRange {
  const range = rangeFrom(kind, stored?.cld_rc_start ?? `${day} 09:00:00`);
  return { ...range, end: stored?.cld_rc_end || range.end };
}

/** The time of day of `time`, on the day of `start`. */
export const onDayOf = (start: string, time: string) => dayOf(start) + time.slice(10);

/** A picked end lies on the start's day, and is judged there. Null when it is not after the start. */
export function rangeUntil(start: string, picked: string): TimeRange | null {
  const end = onDayOf(start, picked);
  return end > start ? { start, end } : null;
}

/** "DD-MM-YYYY HH:mm" */
export const shownTime = (time: string) => reverseDate(dayOf(time)) + time.slice(10, 16);
