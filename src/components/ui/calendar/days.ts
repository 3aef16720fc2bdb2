import dayjs, { type Dayjs } from 'dayjs';
import { Color, DateFormat } from '@/constants';
import type { DayMark } from '@/store/calendar/types';

export type CalendarDay = { dateString: string; day: number; month: number; year: number };

/** "disabled" is a day outside the month in view. */
type DayState = 'disabled' | 'today' | '';

export type DayPress = { date: CalendarDay; state: DayState; marking: DayMark };

const LABELS_SHOWN = 3;

export const calendarDay = (day: Dayjs): CalendarDay => ({
  dateString: day.format(DateFormat.YYYY_MM_DD),
  day: day.date(),
  month: day.month() + 1,
  year: day.year(),
});

/** The seven days around a day, from Monday. */
export function weekOf(day: Dayjs) {
  const monday = day.subtract((day.day() + 6) % 7, 'day');
  return Array.from({ length: 7 }, (_, index) => calendarDay(monday.add(index, 'day')));
}

/** The four to six weeks that touch a day's month. */
export function weeksOf(day: Dayjs) {
  const weeks = Array.from({ length: 6 }, (_, index) => weekOf(day.date(1).add(index, 'week')));
  return weeks.filter((week) => week.some(({ month }) => month === day.month() + 1));
}

/** Months are counted through the years, so that the next one is always one more. */
export const monthNumber = (day: Dayjs) => day.year() * 12 + day.month();
export const firstDayOf = (month: number) => dayjs(new Date(Math.floor(month / 12), month % 12, 1));

/** What a day shows under its number; null on a day off. */
export function entriesOf(mark?: DayMark) {
  if (!mark?.marked) return null;
  const { name, list } = mark.value || {};
  const labels = (list ?? []).map((entry) => (typeof entry === 'string' ? { label: entry } : entry));
  return {
    name,
    labels: labels
      .slice(0, LABELS_SHOWN)
      .map(({ label, color }) => ({ text: label ?? '', color: color || Color.WHITE })),
    more: Math.max(0, labels.length - LABELS_SHOWN),
  };
}
