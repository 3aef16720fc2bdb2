import type { CalendarDayMarks, MonthRow } from '@/store/calendar/types';

/** The records of each day, in their order. A free day has a mark too, which tells it from one not loaded yet. */
export function weekMarks(days: string[], records: MonthRow[]): CalendarDayMarks {
  const markOf = (day: string) => {
    const list = records
      .filter((record) => record.recordDates?.includes(day))
      .map((record) => ({ label: record.cld_rc_title, color: record.cld_rc_color }));
    return { marked: list.length > 0, value: { list } };
  };
  return Object.fromEntries(days.map((day) => [day, markOf(day)]));
}
