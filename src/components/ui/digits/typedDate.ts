import dayjs from 'dayjs';
import { DateFormat, isOldDate, isValidDate, reverseDate } from '@/constants';

export const DATE_BOXES = [
  { label: 'Day', length: 2, placeholder: 'DD' },
  { label: 'Month', length: 2, placeholder: 'MM' },
  { label: 'Year', length: 4, placeholder: 'YYYY' },
];

export type DateRules = { onlyOldDates?: boolean; onlyFutureDates?: boolean };

export type DateStart = {
  /** "YYYY-MM-DD". */
  value?: string | null;
  /** Without a `value`, the boxes start at today. */
  showToday?: boolean;
};

/** Day, month and year of a "YYYY-MM-DD" text, cut as text so that no time zone can move the day. */
export const partsOf = (date?: string | null) =>
  date
    ?.match(/^(\d{4})-(\d\d)-(\d\d)/)
    ?.slice(1)
    .reverse();

export const startingParts = ({ value, showToday }: DateStart) =>
  partsOf(value) ?? (showToday ? dayjs().format(DateFormat.dd_MM_yyyy).split('-') : ['', '', '']);

/** The typed day, month and year as "YYYY-MM-DD", or why they are refused. */
export function readDate([day, month, year]: string[], rules: DateRules): { date?: string; error?: string } {
  const text = [day.padStart(2, '0'), month.padStart(2, '0'), year].join('-');
  if (!isValidDate(text)) return { error: 'Please enter valid date!' };
  if (rules.onlyOldDates && !isOldDate(text)) return { error: 'You can not use future date!' };
  if (rules.onlyFutureDates && isOldDate(text)) return { error: 'You can only use future date!' };
  return { date: reverseDate(text) };
}
