/*
 * Handles the subscriptions that an account sells to its clients: offering intervals, sending one,
 * listing, cancelling and paging through payments. Sending stores a pending subscription and mails
 * a payment link; when that link is paid, the callback turns the same object active and records
 * the first payment. The endpoints share one held list for each account, newest first. The paidAt
 * list of a subscription feeds both its start date and its payment history.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { penniesOf, twoDecimals } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import type {
  ClientSubscriptionRecord,
  ClientSubscriptionSendRequest,
  SubscriptionIntervalOption,
  SubscriptionListRequest,
  SubscriptionPaymentsAnswer,
  SubscriptionPaymentsRequest,
} from '@/store/payments/types';
import { type Area, byId, endpoint, id, nothing, ok, pageOf, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { findClient, NO_SUCH_CLIENT } from '../clients/records';
import { paymentLink } from '../paymentPage';
import { findTreatment } from '../practice/treatments';
import { hasRecords } from '../seed';
import { amountText } from './deposits';

/**
 * The keys do three jobs: they are the values a request may send, the units dayjs counts in and
 * the ids of the options offered.
 */
const INTERVALS = { week: 'Weekly', month: 'Monthly', year: 'Yearly' };
const STATES = { pending: 'Pending', active: 'Active', cancelled: 'Cancelled' };
const NO_SUCH_SUBSCRIPTION = refuse('Subscription not found.');

/**
 * Moves from pending to active on payment, and from active to cancelled on request.
 */
type Subscription = {
  id: number;
  clientId: Id;
  name: string;
  /**
   * In pounds, as text with two decimals, such as '49.50'.
   */
  amount: string;
  interval: keyof typeof INTERVALS;
  state: keyof typeof STATES;
  /**
   * The names of the treatments, joined by commas; not their ids.
   */
  treatments: string;
  /** Newest first. */
  paidAt: Dayjs[];
};

/**
 * Makes payment times that end now: a count of 3 by month gives now, one month ago and two months
 * ago. A count of 0 gives an empty list, as a pending subscription needs.
 */
const past = (count: number, unit: Subscription['interval']) =>
  Array.from({ length: count }, (_, index) => dayjs().subtract(index, unit));

const seed = (): Subscription[] => {
  // The last number in each row is how many payments to make up for it.
  const rows = [
    [1, 'Skin Club', '15.00', 'week', 'active', 'Chemical Peel', 45],
    [2, 'Smooth Plan', '49.50', 'month', 'active', '', 6],
    [3, 'Annual Glow', '420.00', 'year', 'pending', '', 0],
    [1, 'Lip Top-up', '30.00', 'month', 'cancelled', 'Lip Filler', 3],
  ] as const;
  return rows.map(([clientId, name, amount, interval, state, treatments, payments], index) => {
    return { id: index + 1, clientId, name, amount, interval, state, treatments, paidAt: past(payments, interval) };
  });
};

/**
 * The list sits inside an object so that cancelling can replace it with a shorter one. New ids
 * start at 101, clear of the seeded 1 to 4.
 */
const subscriptionsOf = perAccount((account) => ({ all: hasRecords(account) ? seed() : [], lastId: 100 }));

const findSubscription = (account: Account, elementId: Id) =>
  subscriptionsOf(account).all.find((it) => sameId(it.id, elementId));

/**
 * The times run newest first, so the last one is the start. With no payments there is no such
 * element and the date reads 'Not started'.
 */
const recordOf = (it: Subscription, account: Account): ClientSubscriptionRecord => ({
  cs_id: it.id,
  cs_name: it.name,
  cs_amount: it.amount,
  cs_status: it.state,
  status_string: STATES[it.state],
  interval_db_string: it.interval,
  interval_string: INTERVALS[it.interval],
  started_date: it.paidAt.at(-1)?.format('DD MMM YYYY') ?? 'Not started',
  treatments: it.treatments,
  client: { cl_dt_name: findClient(account, it.clientId)?.cl_dt_name },
});

export const subscriptions: Area = {
  endpoints: [
    endpoint<Empty, SubscriptionIntervalOption[]>({
      path: API_URL.GET_CLIENT_SUBSCRIPTION_INTERVAL,
      body: nothing,
      answer: () => ok(Object.entries(INTERVALS).map(([id, text]) => ({ id, text }))),
    }),

    endpoint<ClientSubscriptionSendRequest>({
      path: API_URL.SEND_CLIENT_SUBSCRIPTION,
      body: z.strictObject({
        subscription_name: z.string().min(1),
        subscription_amount: amountText,
        subscription_interval: z.enum(Object.keys(INTERVALS)),
        client_id: id,
        client_name: z.string().min(1),
        client_email: z.string().min(1),
        clinic_id: id,
        treatments: z.union([z.array(id).min(1), z.literal(0)]),
      }),
      answer({ account, backend, body }) {
        // Unlike a direct deposit, a subscription needs a client who exists already; the check
        // comes before an id is used up or anything is stored.
        if (!findClient(account, body.client_id)) return NO_SUCH_CLIENT;
        const held = subscriptionsOf(account);
        // The amount goes through pennies and back, so that however it was typed it is stored with
        // two decimals. A treatments value of 0 stands for none and gives an empty text.
        const subscription: Subscription = {
          id: ++held.lastId,
          clientId: body.client_id,
          name: body.subscription_name,
          amount: twoDecimals(penniesOf(body.subscription_amount)!),
          interval: body.subscription_interval as Subscription['interval'],
          state: 'pending',
          treatments: (body.treatments || []).map((it) => findTreatment(account, it)?.cln_treat_name).join(', '),
          paidAt: [],
        };
        held.all.unshift(subscription);
        const link = paymentLink(backend, {
          title: subscription.name,
          amount: `£${subscription.amount}`,
          // Changes the stored object instead of replacing it, since the held list refers to this
          // very one.
          onPaid: () => Object.assign(subscription, { state: 'active', paidAt: [dayjs()] }),
        });
        const text = `Dear ${body.client_name}, start "${subscription.name}" at ${link}`;
        backend.mails.push({ to: body.client_email, subject: 'Your subscription', text });
        return ok({}, 'Subscription sent successfully.');
      },
    }),

    endpoint<SubscriptionListRequest, ListOf<ClientSubscriptionRecord>>({
      path: API_URL.GET_CLIENT_SUBSCRIPTION_LIST,
      body: z.strictObject({ page: z.number(), limit: z.number(), client_id: id.nullable() }),
      answer({ account, body }) {
        const rows = subscriptionsOf(account)
          .all.filter((it) => body.client_id === null || sameId(it.clientId, body.client_id))
          .map((it) => recordOf(it, account));
        // The body carries both page and limit, so the caller sets the page size here.
        return ok(pageOf(rows, body));
      },
    }),

    endpoint<{ elementId: Id }>({
      path: API_URL.CANCEL_CLIENT_SUBSCRIPTION,
      body: byId,
      // What happens depends on the state. An active subscription stays in the list as cancelled
      // and keeps its payments; a pending or already cancelled one is removed. Calling this twice
      // on an active subscription therefore cancels it and then deletes it.
      answer({ account, body }) {
        const subscription = findSubscription(account, body.elementId);
        if (!subscription) return NO_SUCH_SUBSCRIPTION;
        if (subscription.state === 'active') {
          subscription.state = 'cancelled';
          return ok({}, 'Subscription cancelled successfully.');
        }
        const held = subscriptionsOf(account);
        held.all = held.all.filter((it) => it !== subscription);
        return ok({}, 'Subscription deleted successfully.');
      },
    }),

    endpoint<SubscriptionPaymentsRequest, SubscriptionPaymentsAnswer>({
      path: API_URL.GET_CLIENT_SUBSCRIPTION_PAYMENTS,
      body: z.strictObject({ limit: z.number(), elementId: id, after: z.union([id, z.literal('')]) }),
      answer({ account, body: { elementId, limit, after } }) {
        const subscription = findSubscription(account, elementId);
        if (!subscription) return NO_SUCH_SUBSCRIPTION;
        // Payments are numbered from the oldest, so of 45 the newest has id 45 and the oldest 1. A
        // payment added in front would leave the ids of the others unchanged, which lets them
        // serve as a cursor.
        const all = subscription.paidAt.map((time, index, { length }) => ({
          cst_cs_id: length - index,
          cst_amount: subscription.amount,
          create_date: time.toISOString(),
        }));
        // Takes what follows the payment named by after. With 45 payments, an after of 36 is at
        // index 9, so the rest starts at id 35 and holds 35 payments; a limit of 10 then leaves
        // more to come. If nothing matches, findIndex gives -1 and the slice starts at 0, the
        // newest.
        const rest = all.slice(all.findIndex((it) => sameId(it.cst_cs_id, after)) + 1);
        return ok({ elements: rest.slice(0, limit), hasMore: rest.length > limit });
      },
    }),
  ],
};
