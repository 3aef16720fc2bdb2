import { API_URL } from '@/constants/endpoints';
import type { Empty, ListOf } from '@/services/envelope';
import { persistUser } from '@/services/session';
import type { UserAnswer } from '../accounts/types';
import { fromApp } from '../bodies';
import { creators } from '../creators';
import { operation } from '../operation';
import type { CalendarQuery, CalendarRecord } from './types';

export const calendarRecordListingActionWatcher = operation<CalendarQuery, ListOf<CalendarRecord>>()({
  stem: 'CALENDAR_RECORD_LISTING',
  path: API_URL.CALENDAR_RECORD_LISTING,
  keep: (data) => data.elements,
});
export const {
  watcher: calendarRecordListingWatcher,
  success: calendarRecordListingSuccess,
  error: calendarRecordListingError,
} = calendarRecordListingActionWatcher;

export const checkAvailableSmsActionWatcher = operation<Empty, { error?: unknown }>()({
  stem: 'CHECK_AVAILABLE_SMS',
  path: API_URL.CHECK_AVAILABLE_SMS,
  keep: (_, reply) => reply,
});
export const {
  watcher: checkAvailableSmsWatcher,
  success: checkAvailableSmsSuccess,
  error: checkAvailableSmsError,
} = checkAvailableSmsActionWatcher;

/** The store keeps the old value until the profile is fetched again. */
export const updateBookingOverlapActionWatcher = operation<
  { overlap_booking: 0 | 1; 'request-from'?: string },
  UserAnswer
>()({
  stem: 'UPDATE_BOOKING_OVERLAP',
  path: API_URL.UPDATE_BOOKING_OVERLAP,
  body: fromApp,
  keep: (data) => data.user,
  onSuccess: (data) => persistUser(data.user),
  putsFailure: false,
});
export const {
  watcher: updateBookingOverlapWatcher,
  success: updateBookingOverlapSuccess,
  error: updateBookingOverlapError,
} = updateBookingOverlapActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: calendarCheckAvailabilityWatcher,
  success: calendarCheckAvailabilitySuccess,
  error: calendarCheckAvailabilityError,
} = creators('CALENDAR_CHECK_AVAILABILITY');
export const {
  watcher: calendarColorsWatcher,
  success: calendarColorsSuccess,
  error: calendarColorsError,
} = creators('CALENDAR_COLORS');
export const {
  watcher: calendarRecordDeleteWatcher,
  success: calendarRecordDeleteSuccess,
  error: calendarRecordDeleteError,
} = creators('CALENDAR_RECORD_DELETE');
export const {
  watcher: calendarRecordDetailsWatcher,
  success: calendarRecordDetailsSuccess,
  error: calendarRecordDetailsError,
} = creators('CALENDAR_RECORD_DETAILS');
export const {
  watcher: calendarRecordSaveWatcher,
  success: calendarRecordSaveSuccess,
  error: calendarRecordSaveError,
} = creators('CALENDAR_RECORD_SAVE');
export const {
  watcher: calendarReminderDataWatcher,
  success: calendarReminderDataSuccess,
  error: calendarReminderDataError,
} = creators('CALENDAR_REMINDER_DATA');
export const {
  watcher: calendarShareUrlWatcher,
  success: calendarShareUrlSuccess,
  error: calendarShareUrlError,
} = creators('CALENDAR_SHARE_URL');
export const {
  watcher: sendLinkToEmailWatcher,
  success: sendLinkToEmailSuccess,
  error: sendLinkToEmailError,
} = creators('SEND_LINK_EMAIL');
export const {
  watcher: sendLinkToSmsWatcher,
  success: sendLinkToSmsSuccess,
  error: sendLinkToSmsError,
} = creators('SEND_LINK_SMS');
