/*
 * Serves the home screen: app versions, dashboard figures, notifications and social links. One
 * state per account holds the figures and the notifications; the endpoints read it, reset it or
 * mark it as read, while the exported counters let other areas add a completed form or a purchase.
 * Amounts are kept in pounds but added in pennies.
 */
import dayjs from 'dayjs';
import { z } from 'zod';
import { expo } from '../app.json';
import { API_URL } from '@/constants/endpoints';
import { type Amount, penniesOf } from '@/constants/money';
import type { Empty, ListOf } from '@/services/envelope';
import type {
  AppGeneralData,
  DashboardData,
  Milestone,
  NotificationQuery,
  NotificationRecord,
  SocialLinkRecord,
  TreatmentSales,
} from '@/store/home/types';
import { app, type Area, endpoint, nothing, ok, pageOf, perAccount } from './area';
import type { Account } from './Backend';
import { hasRecords } from './seed';

export const MAPS_KEY = 'local-maps-key';

const SHOP_TYPES = ['shop-order-complete', 'vendor-order-update', 'shop-prescription-order-complete'];

/**
 * Translates the list that the app asks for into the notification types it covers; the last one
 * joins two types.
 */
const TYPES_LISTED: Record<NotificationQuery['type'], string[]> = {
  'shop-only': SHOP_TYPES,
  'shop-purchase': ['shop-purchase'],
  'filled-consent-forms-treatment-sales': ['filled-consent-forms', 'treatment-sales'],
};

const MILESTONE_NEWS = [
  ['filled-consent-forms', 'You have filled in 30 consent forms!'],
  ['treatment-sales', 'Your treatment sales have passed £5,000!'],
  ['shop-purchase', 'You have made your first £500 of purchases!'],
];

/**
 * Runs from order 1025 down to 1001. The type and the wording share the same index modulo 3, so
 * index 1, a `vendor-order-update`, reads "Order 1024 is on its way."
 */
const SHOP_NEWS = Array.from({ length: 25 }, (_, index) => [
  SHOP_TYPES[index % 3],
  `Order ${1025 - index} ${index % 3 === 1 ? 'is on its way' : 'is complete'}.`,
]);

/**
 * The order of the six amounts matters: day, week, month, each with the current period before the
 * previous one.
 */
const salesOf = (amounts: number[]): TreatmentSales => ({
  'current-day': amounts[0],
  'previous-day': amounts[1],
  'current-week': amounts[2],
  'previous-week': amounts[3],
  'current-month': amounts[4],
  'previous-month': amounts[5],
});

/**
 * A function rather than a constant, because the counters change the object in place; a shared one
 * would mix the figures of several accounts.
 */
const noFigures = () => ({ sales: salesOf([0, 0, 0, 0, 0, 0]), totalSales: 0, forms: 0, purchases: 0 });

/**
 * The account named "outdated" is told of a version one above the app's own. Milestone news come
 * before shop news, and since ids and dates follow the joined position, they get the lowest ids
 * and the latest dates, each entry one day older than the one before.
 */
export const homeOf = perAccount((account) => ({
  serverVersion: String(expo.android.versionCode + (account.name === 'outdated' ? 1 : 0)),
  offersStripe: true,
  figures: hasRecords(account)
    ? { sales: salesOf([420, 310, 1860, 2140, 7250, 6400]), totalSales: 7250, forms: 34, purchases: 640 }
    : noFigures(),
  notifications: [
    ...(account.name === 'milestones' ? MILESTONE_NEWS : []),
    ...(hasRecords(account) ? SHOP_NEWS : []),
  ].map(([notf_type, notf_message], index) => ({
    notf_id: index + 1,
    notf_type,
    notf_message,
    added_notification: dayjs().subtract(index, 'day').format('DD MMM YYYY'),
    isRead: false,
  })),
}));

/**
 * Adding whole pennies avoids the rounding errors of decimal fractions: 0.1 and 0.2 become 10 and
 * 20, and so 0.3. A missing sum counts as 0.
 */
const plus = (sum: Amount | undefined, more: Amount) => ((penniesOf(sum) ?? 0) + (penniesOf(more) ?? 0)) / 100;

/** A form counts, with its price, from the moment at which it is complete. */
export function countFilledForm(account: Account, price: Amount) {
  const { figures } = homeOf(account);
  figures.forms += 1;
  figures.totalSales = plus(figures.totalSales, price);
  // Only the current periods grow; a price of 100 takes the day from 420 to 520 and leaves the
  // previous day at 310.
  for (const period of ['current-day', 'current-week', 'current-month'] as const)
    figures.sales[period] = plus(figures.sales[period], price);
}

/**
 * The price comes in pennies here, unlike above: 2550 is added as 25.5 pounds, taking 640 to
 * 665.5.
 */
export function countPurchase(account: Account, pennies: number) {
  const { figures } = homeOf(account);
  figures.purchases = plus(figures.purchases, pennies / 100);
}

/**
 * Sends each number twice, as a value and as text with separators, such as 7250 and "7,250".
 */
const milestone = (current: number, next: number): Milestone => ({
  current_count: current,
  next_milestone: next,
  current_count_string: current.toLocaleString('en-GB'),
  next_milestone_string: next.toLocaleString('en-GB'),
});

export const home: Area = {
  endpoints: [
    endpoint<Empty, AppGeneralData>({
      path: API_URL.APP_GENERAL_DATA,
      body: nothing,
      answer: ({ account, backend }) =>
        ok({
          appData: {
            'app-versions': {
              android: { code: homeOf(account).serverVersion, name: expo.version, storeurl: `${backend.url}store` },
            },
          },
          googleApiKey: MAPS_KEY,
          feedbackLink: `${backend.url}feedback`,
        }),
    }),

    endpoint<Empty, DashboardData>({
      path: API_URL.GET_DASHBOARD_DATA,
      body: nothing,
      // Every full ten forms earn four points: 34 forms give 3 times 4, so 12. The notifications
      // here are the unread ones about milestones; those about shop orders are left to the
      // notification list.
      answer({ account, backend }) {
        const { figures, notifications, offersStripe } = homeOf(account);
        return ok({
          milestones: {
            'treatment-sales': milestone(figures.totalSales, 10_000),
            'filled-consent-forms': milestone(figures.forms, 40),
            'shop-purchase': milestone(figures.purchases, 1000),
          },
          'treatment-sales': figures.sales,
          cpd_points: Math.floor(figures.forms / 10) * 4,
          cpd_pdf_url: `${backend.url}cpd.pdf`,
          notifications: notifications.filter(({ isRead, notf_type }) => !isRead && !SHOP_TYPES.includes(notf_type)),
          'stripe-connect-link': offersStripe ? `${backend.url}onboarding/stripe/${account.user.usr_id}` : '',
        });
      },
    }),

    endpoint<Empty>({
      path: API_URL.RESET_DASHBOARD_DATA,
      body: nothing,
      // Puts a new object in place of the figures. Notifications stay, and so do their read marks.
      answer({ account }) {
        homeOf(account).figures = noFigures();
        return ok({}, 'Your statistics have been reset.');
      },
    }),

    endpoint<NotificationQuery, ListOf<NotificationRecord>>({
      path: API_URL.LIST_NOTIFICATIONS,
      body: z.strictObject({
        type: z.enum(['shop-only', 'shop-purchase', 'filled-consent-forms-treatment-sales']),
        limit: z.number(),
        page: z.number().min(1).optional(),
        onlyUnread: z.literal(1).optional(),
      }),
      // The type is applied before the unread filter and the paging, so pages count matching
      // entries only.
      answer({ account, body }) {
        const ofType = homeOf(account).notifications.filter((it) => TYPES_LISTED[body.type].includes(it.notf_type));
        return ok(pageOf(body.onlyUnread ? ofType.filter((it) => !it.isRead) : ofType, body));
      },
    }),

    endpoint({
      path: API_URL.READ_NOTIFICATIONS,
      body: z.strictObject({ readAll: z.literal(1) }),
      answer({ account }) {
        // Marks every type at once, so the dashboard's milestone news disappear together with the
        // shop's unread ones.
        homeOf(account).notifications.forEach((notification) => (notification.isRead = true));
        return ok({});
      },
    }),

    endpoint<{ 'request-from': 'app' }, ListOf<SocialLinkRecord>>({
      path: API_URL.GET_SOCIAL_LINKS,
      body: z.strictObject({ 'request-from': app }),
      answer({ backend }) {
        const links = ['facebook', 'instagram', 'youtube'].map((it) => ({
          social_handle: it,
          social_link: `${backend.url}social/${it}`,
        }));
        return ok(pageOf(links, { limit: -1 }));
      },
    }),

    endpoint<Empty>({
      path: API_URL.DO_NOT_SHOW_WARNING,
      body: nothing,
      answer({ account: { user } }) {
        // Spreading the old data first keeps what else is stored there, such as the finance
        // settings.
        user.usr_additional_data = { ...user.usr_additional_data, do_not_show_prescriber_registration_warning: 1 };
        return ok({});
      },
    }),
  ],
};
