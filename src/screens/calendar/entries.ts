// What the month grid and the day list make of their replies.
import { Color, type Id, sameId } from '@/constants';
import type {
  CalendarDayMarks,
  CalendarRecord,
  DayEntry,
  DayLabel,
  DayRecords,
  MonthRow,
} from '@/store/calendar/types';

export type DaySection = { title: string; hours?: string; entries: DayEntry[] };

export const capitalizeEveryWord = (text: string | null | undefined) =>
  String(text ?? '').replace(/(^|\s)\w/g, (start) => start.toUpperCase());

export const colorOf = (entry: CalendarRecord) => entry.cld_rc_color || Color.PRIMARY;

export function monthMarks(rows: MonthRow[]): CalendarDayMarks {
  const marks: Record<string, { marked: true; value: { list: DayLabel[] } }> = {};
  for (const row of rows) {
    for (const day of row.recordDates ?? []) {
      marks[day] ??= { marked: true, value: { list: [] } };
      marks[day].value.list.push({ label: capitalizeEveryWord(row.cld_rc_title), color: colorOf(row) });
    }
  }
  return marks;
}

const hasEntries = (section: DaySection) => section.entries.length > 0;

export const sectionsOf = ({ calendarPersonalEvents, bookingEvents }: DayRecords): DaySection[] =>
  [
    { title: 'Clinics/Events', entries: calendarPersonalEvents ?? [] },
    { title: 'Morning', hours: '12:00 AM - 12:00 PM', entries: bookingEvents?.morning ?? [] },
    { title: 'Afternoon', hours: '12:00 PM - 06:00 PM', entries: bookingEvents?.afternoon ?? [] },
    { title: 'Evening', hours: '06:00 PM - 12:00 AM', entries: bookingEvents?.evening ?? [] },
  ].filter(hasEntries);

export const without = (sections: DaySection[], entryId: Id) =>
  sections
    .map((section) => ({ ...section, entries: section.entries.filter((it) => !sameId(it.cld_rc_id, entryId)) }))
    .filter(hasEntries);
