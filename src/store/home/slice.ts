/*
 * Keeps the state behind the home screen together with facts about the running app. One part is
 * built from app.json and the platform when the module loads and is kept through a sign-out; the
 * other belongs to the account. Each handler takes the payload of a success or setter action and
 * returns just the fields to change. `figuresDay` ties them together: a dashboard load sets it,
 * and actions from other stores that may alter the sales empty it, while the old figures stay
 * until new ones come.
 */
import { expo } from '../../../app.json';
import { PLATFORM_NAME } from '@/platform/device';
import { calendarRecordDeleteSuccess, calendarRecordSaveSuccess } from '../calendar/operations';
import type { CalendarDayMarks } from '../calendar/types';
import { orderCheckPaymentStatusSuccess } from '../checkout/orders';
import type { ClientRecord } from '../clients/types';
import { allClientSuccess, saveConsentFormDetailsSuccess } from '../consentForms/operations';
import { prescriptionOrderCheckPaymentStatusSuccess } from '../pharmacyOrders/operations';
import { allClinicSuccess } from '../practice/operations';
import type { ClinicRecord } from '../practice/types';
import { slice } from '../slice';
import {
  clearMilestoneNotificationsSuccess,
  getDashboardDataSuccess,
  listNotificationsSuccess,
  listSocialLinksSuccess,
  resetDashboardDataSuccess,
  setFcmToken,
  setHomeCalendarData,
  updateApiAppVersionInfo,
  updateNotificationData,
  updateVersionWarningClosed,
} from './operations';
import type { Milestones, NotificationData, NotificationRecord, SocialLinkRecord, TreatmentSales } from './types';

/**
 * Only the Android code follows app.json; the iOS one is written here and has to be raised by
 * hand. Both are strings of digits, because the update check turns them into numbers.
 */
const liveVersions = { android: String(expo.android.versionCode), ios: '97' };
const liveVersionNames = { android: expo.version, ios: '2.3.30' };

/**
 * The keys of this object are also the list for `outliveSignOut`, so a field added here is kept
 * through a sign-out without further work. Account data must therefore go into `OfTheAccount`.
 */
const ofTheApp = {
  buildType: 'live',
  liveVersions,
  liveVersionNames,
  betaVersions: liveVersions,
  betaVersionNames: liveVersionNames,
  currentDeviceType: PLATFORM_NAME,
  currentVersion: liveVersions[PLATFORM_NAME],
  currentVersionName: liveVersionNames[PLATFORM_NAME],
  serverVersion: '',
  serverVersionName: '',
  showUpdateWarning: false,
  appStoreUrl: '',
  googleApiKey: '',
  feedbackLink: '',
  socialLinks: [] as SocialLinkRecord[],
  fcmToken: '',
};

type OfTheAccount = {
  /**
   * Null means not loaded yet, which differs from an empty list.
   */
  clinics: ClinicRecord[] | null;
  clients: ClientRecord[] | null;
  /** The day, as "YYYY-MM-DD", whose sales the figures tell; none once they have changed. */
  figuresDay: string;
  milestonesData?: Milestones;
  treatmentSalesData?: TreatmentSales;
  cpdCount?: number;
  cpdInfoUrl?: string;
  milestoneNotifications?: NotificationRecord[];
  stripeConnectLink?: string;
  /**
   * Replaced as a whole, never merged: a saved or deleted record empties all days.
   */
  calendarEvents: CalendarDayMarks;
  notificationData: NotificationData | '' | null;
};

export const generalReducer = slice<typeof ofTheApp & OfTheAccount>({
  initial: {
    ...ofTheApp,
    clinics: null,
    clients: null,
    figuresDay: '',
    stripeConnectLink: '',
    calendarEvents: {},
    notificationData: null,
  },
  outliveSignOut: Object.keys(ofTheApp) as (keyof typeof ofTheApp)[],
  // The update warning compares numbers: with "97" installed, "98" raises it and "97" does not. A
  // missing version becomes NaN, for which the comparison is false, so no warning shows. Closing
  // the warning lasts until the next version info, which works it out afresh. A dashboard answer
  // overwrites all its fields, so one that it lacks becomes undefined. A reset clears three
  // figures but leaves `figuresDay` and the notifications.
  changes: (on) => [
    on(allClinicSuccess, (clinics) => ({ clinics })),
    on(allClientSuccess, (clients) => ({ clients })),
    on(updateApiAppVersionInfo, (info, { currentVersion }) => ({
      serverVersion: info.version ?? '',
      serverVersionName: info.versionName ?? '',
      showUpdateWarning: Number(info.version) > Number(currentVersion),
      appStoreUrl: info.appStoreUrl ?? '',
      googleApiKey: info.googleApiKey ?? '',
      feedbackLink: info.feedbackLink ?? '',
    })),
    on(updateVersionWarningClosed, () => ({ showUpdateWarning: false })),
    on(getDashboardDataSuccess, (data) => ({
      figuresDay: data.day,
      milestonesData: data.milestones,
      treatmentSalesData: data['treatment-sales'],
      cpdCount: data.cpd_points,
      cpdInfoUrl: data.cpd_pdf_url,
      milestoneNotifications: data.notifications,
      stripeConnectLink: data['stripe-connect-link'],
    })),
    on(saveConsentFormDetailsSuccess, () => ({ figuresDay: '' })),
    // It may have been paid, and counts as a purchase then.
    on(orderCheckPaymentStatusSuccess, () => ({ figuresDay: '' })),
    on(prescriptionOrderCheckPaymentStatusSuccess, () => ({ figuresDay: '' })),
    // Home loads the figures that it finds missing.
    on(resetDashboardDataSuccess, () => ({
      milestonesData: undefined,
      treatmentSalesData: undefined,
      cpdCount: undefined,
    })),
    on(listNotificationsSuccess, (milestoneNotifications) => ({ milestoneNotifications })),
    on(clearMilestoneNotificationsSuccess, () => ({ milestoneNotifications: [] })),
    on(setHomeCalendarData, (calendarEvents) => ({ calendarEvents })),
    // Home loads the week that it finds missing.
    on(calendarRecordSaveSuccess, () => ({ calendarEvents: {} })),
    on(calendarRecordDeleteSuccess, () => ({ calendarEvents: {} })),
    on(listSocialLinksSuccess, (socialLinks) => ({ socialLinks })),
    // A tapped one may tell of a form that a client has completed, and its price counts as sold.
    on(updateNotificationData, (notificationData) => ({ notificationData, figuresDay: '' })),
    on(setFcmToken, (fcmToken) => ({ fcmToken })),
  ],
});
