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

/**
 * A stored date as "DD-MM-YYYY", or "". A moment with a time zone lies on the day that it is on this device. A plain
 * day and a midnight, which stands for a day, are cut as text: no zone may move a birthday.
 */
export function storedDay(text: DateText) {
  const [, day, time, zone] =
    text?.match(/^(\d{4}-\d\d-\d\d|\d\d-\d\d-\d{4})(?:[T ](\d\d:[\d:.]+) ?(Z|[+-]\d\d:?\d\d)?)?/) ?? [];
  const isMoment = !day || (!!zone && /[1-9]/.test(time));
  const read = isMoment ? dayjs(text || null).format(DateFormat.dd_MM_yyyy) : day[2] === '-' ? day : reverseDate(day);
  return isValidDate(read) ? read : '';
}

/** Whether the day lies before today on this device. */
export const isOldDate = (text: DateText) =>
  isValidDate(text) && reverseDate(text) < dayjs().format(DateFormat.YYYY_MM_DD);

export const dobValidation = (text: DateText) => (isOldDate(text) ? '' : 'Please enter valid DOB!');

/** Whether someone born on that day is old enough, in local time. No date passes. */
export function clientDobAgeValidation(text: DateText, minimumAge = 18) {
  if (!text) return true;
  return isValidDate(text) && dayjs().diff(reverseDate(text), 'year') >= minimumAge;
}
