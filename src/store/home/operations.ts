import dayjs from 'dayjs';
import { DateFormat } from '@/constants/DateFormat';
import { API_URL } from '@/constants/endpoints';
import { type Empty, type ListOf, listOf } from '@/services/envelope';
import { ActionTypes } from '../ActionTypes';
import type { CalendarDayMarks } from '../calendar/types';
import { plain } from '../creators';
import { change, load } from '../operation';
import type {
  AppGeneralData,
  AppVersionInfo,
  DashboardData,
  NotificationData,
  NotificationQuery,
  NotificationRecord,
  SocialLinkRecord,
} from './types';

export const appGeneralDataActionWatcher = load<Empty, AppGeneralData>()({
  stem: 'APP_GENERAL_DATA',
  path: API_URL.APP_GENERAL_DATA,
  loader: false,
  // It brings the maps key, which the place search needs also when Home was left at once.
  survivesFocus: true,
});
export const {
  watcher: appGeneralDataWatcher,
  success: appGeneralDataSuccess,
  error: appGeneralDataError,
} = appGeneralDataActionWatcher;

export const getDashboardDataActionWatcher = load<Empty, DashboardData>()({
  stem: 'GET_DASHBOARD_DATA',
  path: API_URL.GET_DASHBOARD_DATA,
  keep: (data) => ({ ...data, day: dayjs().format(DateFormat.YYYY_MM_DD) }),
});
export const {
  watcher: getDashboardDataWatcher,
  success: getDashboardDataSuccess,
  error: getDashboardDataError,
} = getDashboardDataActionWatcher;

export const resetDashboardDataActionWatcher = change<Empty>()({
  stem: 'RESET_DASHBOARD_DATA',
  path: API_URL.RESET_DASHBOARD_DATA,
  keep: (data) => data,
});
export const {
  watcher: resetDashboardDataWatcher,
  success: resetDashboardDataSuccess,
  error: resetDashboardDataError,
} = resetDashboardDataActionWatcher;

export const listNotificationsActionWatcher = load<NotificationQuery, ListOf<NotificationRecord>>()({
  stem: 'LIST_NOTIFICATIONS',
  path: API_URL.LIST_NOTIFICATIONS,
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: listNotificationsWatcher,
  success: listNotificationsSuccess,
  error: listNotificationsError,
} = listNotificationsActionWatcher;

export const readNotificationsActionWatcher = change<{ readAll: 1 }>()({
  stem: 'READ_NOTIFICATIONS',
  path: API_URL.READ_NOTIFICATIONS,
  // Those that stay unread just show once more.
  failsSilently: true,
});
export const {
  watcher: readNotificationsWatcher,
  success: readNotificationsSuccess,
  error: readNotificationsError,
} = readNotificationsActionWatcher;

export const listSocialLinksActionWatcher = load<{ 'request-from': 'app' }, ListOf<SocialLinkRecord>>()({
  stem: 'GET_SOCIAL_LINKS',
  path: API_URL.GET_SOCIAL_LINKS,
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: listSocialLinksWatcher,
  success: listSocialLinksSuccess,
  error: listSocialLinksError,
} = listSocialLinksActionWatcher;

export const doNotShowWarningActionWatcher = change<Empty>()({
  stem: 'DO_NOT_SHOW_WARNING',
  path: API_URL.DO_NOT_SHOW_WARNING,
});
export const {
  watcher: doNotShowWarningWatcher,
  success: doNotShowWarningSuccess,
  error: doNotShowWarningError,
} = doNotShowWarningActionWatcher;

export const setFcmToken = plain<string>(ActionTypes.SET_FCM_TOKEN);
export const updateNotificationData = plain<NotificationData | '' | null>(ActionTypes.NOTIFICATION_DATA);
export const setHomeCalendarData = plain<CalendarDayMarks>(ActionTypes.SET_HOME_CALENDAR_DATA);
export const updateApiAppVersionInfo = plain<AppVersionInfo>(ActionTypes.UPDATE_API_APP_VERSION_INFO);
export const updateVersionWarningClosed = plain<Empty>(ActionTypes.UPDATE_VERSION_WARNING_CLOSED);
export const clearMilestoneNotificationsSuccess = plain<Empty>(ActionTypes.CLEAR_MILESTONE_NOTIFICATIONS_WATCHER);
