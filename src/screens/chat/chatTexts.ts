import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { cut } from '@/components/ui';
import { DateFormat } from '@/constants';

dayjs.extend(utc);

type Text = string | null | undefined;

/** A UTC time in the device's zone: today only the time, else in `olderFormat`. */
function localTime(text: Text, today: string, olderFormat: string) {
  const time = dayjs.utc(text || null).local();
  if (!time.isValid()) return '';
  return time.format(time.format(DateFormat.YYYY_MM_DD) === today ? DateFormat.hh_mm_A : olderFormat);
}

export const bubbleTime = (sentAt: Text, today: string) => localTime(sentAt, today, DateFormat.dd_MM_yyyy_hh_mm_A);

export const rowTime = (sentAt: Text, today: string) => localTime(sentAt, today, DateFormat.dd_MM_yyyy);

export const previewOf = (lastMessage: Text) => (lastMessage ? cut(lastMessage, 10) : 'Start chat');
