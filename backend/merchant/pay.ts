// In-app payments, with the provider's onboarding page.
import dayjs from 'dayjs';
import { renderSVG } from 'uqr';
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type {
  DirectPaymentRecord,
  NewPaymentAnswer,
  NewPaymentRequest,
  OnboardingAnswer,
  OnboardingRequest,
  PaymentStatusAnswer,
} from '@/store/merchant/types';
import { app, type Area, byId, endpoint, ok, pageOf, perAccount, refuse } from '../area';
import { pngOf } from '../drawing';
import { paymentLink } from '../paymentPage';
import { hasRecords } from '../seed';
import { escape, htmlPage } from '../site';

/**
 * The onboarding request has to name exactly this scheme, and the return link starts with it.
 */
const SCHEME = 'nuvelaconsent://';
/**
 * None is longer than the 14 characters allowed for the message of a new payment.
 */
const REFERENCES = ['Ava Lip Filler', 'Grace Peel', 'Olivia Facial', 'Mia Review', 'Zoe Cheeks'];
const STATUSES = { pending: 'Pending', paid: 'Paid', failed: 'Failed' };

/**
 * Gives the code and its readable word together, so the two cannot drift apart. Spread over a
 * payment it replaces the pending state: of the seeded ones, places 2 and 8 become failed and the
 * others paid.
 */
const statusOf = (status: keyof typeof STATUSES) => ({
  yp_pay_status: status,
  yottapay_status_readable: STATUSES[status],
});

/**
 * The amount is in pounds, not pennies, and is stored as text with two decimals: 45 becomes
 * "45.00".
 */
const newPayment = (yp_id: number, yp_message: string, amount: number, daysAgo = 0): DirectPaymentRecord => ({
  yp_id,
  yp_message,
  yp_paid_amount: amount.toFixed(2),
  currency_code: '£',
  readable_date: dayjs().subtract(daysAgo, 'day').format('DD MMM YYYY'),
  ...statusOf('pending'),
});

/** The newest first. */
export const directPaymentsOf = perAccount((account): DirectPaymentRecord[] =>
  Array.from({ length: hasRecords(account) ? 14 : 0 }, (_, at) => ({
    ...newPayment(14 - at, REFERENCES[at % REFERENCES.length], 45 + at * 15, 2 * at + 1),
    ...statusOf(at % 6 === 2 ? 'failed' : 'paid'),
  })),
);

/** A phone follows the address. In a desktop browser the app hears it on a channel. */
const RETURN_LINK = `<a href="${SCHEME}nuvelaconsent/yotta/return" onclick="if (!/Android/.test(navigator.userAgent)) {
  new BroadcastChannel('incoming-address').postMessage(this.href); setTimeout(() => window.close(), 100); return false }">Return to the app</a>`;

export const pay: Area = {
  endpoints: [
    endpoint<OnboardingRequest, OnboardingAnswer>({
      path: API_URL.YOTTA_GENERATE_ONBOARDING,
      body: z.strictObject({ 'request-from': app, 'app-uri-scheme': z.literal(SCHEME) }),
      // The address carries the user id because the page opens in a browser, where the route below
      // has only the path to find the account by.
      answer: ({ account, backend }) =>
        ok({ element: { redirectUrl: `${backend.url}onboarding/yotta/${account.user.usr_id}` } }),
    }),

    endpoint<NewPaymentRequest, NewPaymentAnswer>({
      path: API_URL.YOTTA_NEW_PAYMENT,
      body: z.strictObject({
        amount: z.string().refine((text) => Number(text) > 0),
        message: z.string().min(1).max(14),
      }),
      answer({ account, body, backend }) {
        // The flag is set by the connect choice of the onboarding page, so that has to come first.
        if (!account.user.linked_yotta_account) return refuse('Please connect your bank account first.');
        const payments = directPaymentsOf(account);
        // The id is taken before the payment joins the list: after 14 seeded ones the next is 15.
        // Nothing here removes payments, so the count does not repeat. The schema has already
        // refused text that is not a number above zero.
        const payment = newPayment(payments.length + 1, body.message, Number(body.amount));
        // Put in front to keep the newest first. The list holds this very object, so the status
        // set later shows in the list and in the status check.
        payments.unshift(payment);

        // Makes the callback for one outcome. The payment is changed before the message goes out,
        // so an app that asks for the status on hearing it gets the new one. A failed payment can
        // still turn into a paid one, as the page stays open after a decline.
        const endAs = (status: 'paid' | 'failed') => () => {
          Object.assign(payment, statusOf(status));
          backend.deliver({
            to_id: account.user.usr_id,
            mode: 'live',
            type: 'yotta-direct-payment-webhook',
            direct_payment_id: String(payment.yp_id),
            payment_response: status === 'paid' ? 'success' : 'failure',
          });
        };
        const link = paymentLink(backend, {
          title: body.message,
          amount: `£${payment.yp_paid_amount}`,
          onPaid: endAs('paid'),
          onDeclined: endAs('failed'),
        });
        // The code holds the same link that is returned below, so scanning it or opening the link
        // leads to one page and one payment.
        const qr_code_url = backend.keepFile('code.png', {
          type: 'image/png',
          content: pngOf(renderSVG(link)),
        });
        return ok({ element: { qr_code_url, url_process_payment_intent: link }, recordObj: payment });
      },
    }),

    endpoint<{ elementId: Id }, PaymentStatusAnswer>({
      path: API_URL.YOTTA_CHECK_DIRECT_PAYMENT_STATUS,
      body: byId,
      // An unknown id is not refused; yotta_payout is then simply undefined.
      answer: ({ account, body }) =>
        ok({ yotta_payout: directPaymentsOf(account).find(({ yp_id }) => sameId(yp_id, body.elementId)) }),
    }),

    endpoint({
      path: API_URL.YOTTA_DIRECT_PAYMENT_LIST,
      method: 'GET',
      body: z.strictObject({ page: z.coerce.number(), 'request-from': app }),
      answer: ({ account, body }) => ok(pageOf(directPaymentsOf(account), body)),
    }),
  ],

  pages(site, backend) {
    site.get('/onboarding/yotta/:userId', ({ path }, response) => {
      // The path comes from the request and goes into HTML attributes, hence the escaping. Adding
      // to it keeps the user id in both links.
      const here = escape(path);
      const choices = `<p><a href="${here}/connect">Connect my bank account</a><p><a href="${here}/cancel">Cancel</a>`;
      response.send(htmlPage('Yotta Pay', choices));
    });
    site.get('/onboarding/yotta/:userId/:choice', ({ params }, response) => {
      const user = backend.accountWithId(params.userId)?.user;
      if (!user) return void response.sendStatus(404);
      // Any other choice leaves the flag alone, so someone already connected who picks Cancel
      // still sees "Connected".
      if (params.choice === 'connect') user.linked_yotta_account = true;
      response.send(htmlPage(user.linked_yotta_account ? 'Connected' : 'Not connected', RETURN_LINK));
    });
  },
};
