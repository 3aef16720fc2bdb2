import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ElementOf, Empty, ListOf } from '@/services/envelope';
import { persistUser } from '@/services/session';
import type { UserAnswer } from '../accounts/types';
import { asApp, fromApp } from '../bodies';
import { setScreenLoaderClear } from '../loader/operations';
import { change, load } from '../operation';
import type {
  CalendarListing,
  CalendarQuery,
  CalendarRecordDetails,
  CalendarRecordSaveRequest,
  LinkEmailRequest,
  LinkTextRequest,
  Slot,
} from './types';

const elementsOf = (data: unknown) => (data as { elements?: unknown } | null)?.elements;
const elementOf = (data: unknown) => (data as { element?: unknown } | null)?.element;

export const calendarRecordListingActionWatcher = load<CalendarQuery, CalendarListing>()({
  stem: 'CALENDAR_RECORD_LISTING',
  path: API_URL.CALENDAR_RECORD_LISTING,
  keep: elementsOf,
  // The diary can be used while the lists of its editors still load. Home, which asks for a week, waits for all it shows.
  onSuccess: (_, { payload, put }) => void ('visibleMonth' in payload && put(setScreenLoaderClear())),
});
export const {
  watcher: calendarRecordListingWatcher,
  success: calendarRecordListingSuccess,
  error: calendarRecordListingError,
} = calendarRecordListingActionWatcher;

export const checkAvailableSmsActionWatcher = load<Empty, { error?: unknown }>()({
  stem: 'CHECK_AVAILABLE_SMS',
  path: API_URL.CHECK_AVAILABLE_SMS,
});
export const {
  watcher: checkAvailableSmsWatcher,
  success: checkAvailableSmsSuccess,
  error: checkAvailableSmsError,
} = checkAvailableSmsActionWatcher;

/** The store keeps the old value until the profile is fetched again. */
export const updateBookingOverlapActionWatcher = change<
  { overlap_booking: 0 | 1; 'request-from'?: string },
  UserAnswer
>()({
  stem: 'UPDATE_BOOKING_OVERLAP',
  path: API_URL.UPDATE_BOOKING_OVERLAP,
  body: fromApp,
  onSuccess: (data) => persistUser(data.user),
});
export const {
  watcher: updateBookingOverlapWatcher,
  success: updateBookingOverlapSuccess,
  error: updateBookingOverlapError,
} = updateBookingOverlapActionWatcher;

export const calendarRecordDetailsActionWatcher = load<
  { elementId: Id; 'request-from': 'view' | 'app' },
  ElementOf<CalendarRecordDetails | null>
>()({
  stem: 'CALENDAR_RECORD_DETAILS',
  path: API_URL.CALENDAR_RECORD_DETAILS,
  keep: elementsOf,
});
export const {
  watcher: calendarRecordDetailsWatcher,
  success: calendarRecordDetailsSuccess,
  error: calendarRecordDetailsError,
} = calendarRecordDetailsActionWatcher;

export const calendarRecordSaveActionWatcher = change<CalendarRecordSaveRequest>()({
  stem: 'CALENDAR_RECORD_SAVE',
  path: API_URL.CALENDAR_RECORD_SAVE,
  foundIn: 'the calendar',
  keep: elementOf,
});
export const {
  watcher: calendarRecordSaveWatcher,
  success: calendarRecordSaveSuccess,
  error: calendarRecordSaveError,
} = calendarRecordSaveActionWatcher;

export const calendarRecordDeleteActionWatcher = change<{ elementId: Id }>()({
  stem: 'CALENDAR_RECORD_DELETE',
  path: API_URL.CALENDAR_RECORD_DELETE,
  body: asApp,
  keep: elementOf,
});
export const {
  watcher: calendarRecordDeleteWatcher,
  success: calendarRecordDeleteSuccess,
  error: calendarRecordDeleteError,
} = calendarRecordDeleteActionWatcher;

export const calendarCheckAvailabilityActionWatcher = load<Slot>()({
  stem: 'CALENDAR_CHECK_AVAILABILITY',
  path: API_URL.CALENDAR_CHECK_AVAILABILITY,
  foundIn: false,
});
export const {
  watcher: calendarCheckAvailabilityWatcher,
  success: calendarCheckAvailabilitySuccess,
  error: calendarCheckAvailabilityError,
} = calendarCheckAvailabilityActionWatcher;

export const calendarShareUrlActionWatcher = load<Empty, { bookingLink?: string | null }>()({
  stem: 'CALENDAR_SHARE_URL',
  path: API_URL.CALENDAR_SHARE_URL,
  keep: elementsOf,
});
export const {
  watcher: calendarShareUrlWatcher,
  success: calendarShareUrlSuccess,
  error: calendarShareUrlError,
} = calendarShareUrlActionWatcher;

export const calendarReminderDataActionWatcher = load<Empty, ListOf<{ title: string; days: Id }>>()({
  stem: 'CALENDAR_REMINDER_DATA',
  path: API_URL.CALENDAR_REMINDER_DATA,
});
export const {
  watcher: calendarReminderDataWatcher,
  success: calendarReminderDataSuccess,
  error: calendarReminderDataError,
} = calendarReminderDataActionWatcher;

export const calendarColorsActionWatcher = load<Empty, ListOf<{ title: string; color: string }>>()({
  stem: 'CALENDAR_COLORS',
  path: API_URL.CALENDAR_COLORS,
});
export const {
  watcher: calendarColorsWatcher,
  success: calendarColorsSuccess,
  error: calendarColorsError,
} = calendarColorsActionWatcher;

export const shareLinkToEmailActionWatcher = change<LinkEmailRequest>()({
  stem: 'SEND_LINK_EMAIL',
  path: API_URL.SEND_LINK_EMAIL,
});
export const {
  watcher: sendLinkToEmailWatcher,
  success: sendLinkToEmailSuccess,
  error: sendLinkToEmailError,
} = shareLinkToEmailActionWatcher;

export const shareLinkToSmsActionWatcher = change<LinkTextRequest>()({
  stem: 'SEND_LINK_SMS',
  path: API_URL.SEND_LINK_SMS,
});
export const {
  watcher: sendLinkToSmsWatcher,
  success: sendLinkToSmsSuccess,
  error: sendLinkToSmsError,
} = shareLinkToSmsActionWatcher;
