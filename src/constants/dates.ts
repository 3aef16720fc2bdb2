import dayjs from 'dayjs';
import { DateFormat } from './DateFormat';

type DateText = string | null | undefined;

/** Turns "DD-MM-YYYY" into "YYYY-MM-DD", and back. */
export const reverseDate = (text: string) => text.split('-').reverse().join('-');

/** Whether a "DD-MM-YYYY" text names a day that exists. */
export function isValidDate(text: DateText): text is string {
  if (!text || !/^\d\d-\d\d-\d{4}$/.test(text)) return false;
  // A day that does not exist rolls over into the next month, and so reads differently.
  return dayjs(reverseDate(text)).format(DateFormat.dd_MM_yyyy) === text;
}

/** Whether the day lies before today, in UTC. */
export const isOldDate = (text: DateText) =>
  isValidDate(text) && reverseDate(text) < new Date().toISOString().slice(0, 10);

export const dobValidation = (text: DateText) => (isOldDate(text) ? '' : 'Please enter valid DOB!');

/** Whether someone born on that day is old enough, in local time. No date passes. */
export function clientDobAgeValidation(text: DateText, minimumAge = 18) {
  if (!text) return true;
  return isValidDate(text) && dayjs().diff(reverseDate(text), 'year') >= minimumAge;
}
