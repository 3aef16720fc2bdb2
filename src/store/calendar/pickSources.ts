import { pickSource, titled } from '../usePickList';
import { calendarColorsWatcher, calendarReminderDataWatcher } from './operations';

const emptyText = 'Unable to get data!';

/** Serves the reminder and the hold period alike. An id is a number of days. */
export const reminderSource = pickSource({
  request: calendarReminderDataWatcher,
  query: {},
  itemsOf: (data) => titled(data.elements, 'days', 'title'),
  emptyText,
});

/** An id is the colour itself. */
export const colorSource = pickSource({
  request: calendarColorsWatcher,
  query: {},
  itemsOf: (data) => titled(data.elements, 'color', 'title'),
  emptyText,
});
