import { API, type Id, isOn, showMessage } from '@/constants';
import { type Failure, type ResponseEnvelope, wasAbandoned } from '@/services/envelope';
import { openOutsideUntilBack, openPage } from '@/services/links';
import { answerTo, unseen } from '@/store';
import type { PaymentStatusRecord } from '@/store/checkout/checkoutTypes';
import type { LoadCreator } from '@/store/creators';
import { keepOpenOrders, type OpenOrder, openOrdersOf } from './openOrders';

/** The operation that knows whether an order is paid. Each basket has its own, by whose type it is known. */
export type AskStatus = StatusLoad & { type: string };
type StatusLoad = LoadCreator<{ elementId: Id }, ResponseEnvelope<PaymentStatusRecord>>;

/** Neither when no order is paid. */
export type Outcome = { paidId?: Id; failure?: Failure };

const UNKNOWN = 'We could not find out yet whether your payment went through.';
const PAID = 'Your payment was completed successfully!';
const PAID_LATE =
  'Your earlier payment was completed successfully after all, so please do not pay for the same things again.';

async function askAbout(askStatus: AskStatus, elementId: Id) {
  const outcome: Outcome = {};
  const request: StatusLoad = (...parts) => unseen(askStatus(...parts));
  const reply = await answerTo(request, { elementId }, (failure) => (outcome.failure = failure));
  if (isOn(reply?.data?.paymentCompleted)) outcome.paidId = elementId;
  return outcome;
}

/** Whether one of these orders is paid by now. The user is not told, and waits for nothing. */
export async function findPaid(askStatus: AskStatus, orders: OpenOrder[]): Promise<Outcome> {
  for (const { id, wasUnpaid, isGivenUp } of orders) {
    const outcome = await askAbout(askStatus, id);
    const why = outcome.failure?.kind;
    // The server may drop an order that was never paid, and then refuses to tell of it.
    const isGone = (wasUnpaid && why === 'refused') || (isGivenUp && why === 'broken');
    if (!isGone && (outcome.paidId || outcome.failure)) return outcome;
  }
  return {};
}

/** Finds out what became of the basket's last order, and tells the user. */
export async function confirmPayment(askStatus: AskStatus, paidMessage = PAID): Promise<Outcome> {
  const orders = await openOrdersOf(askStatus.type);
  const outcome = await findPaid(askStatus, orders);
  const { paidId, failure } = outcome;
  // The others may have been for other things, and can still be reported late.
  const others = orders.filter(({ id }) => id !== paidId).map((order) => ({ ...order, wasUnpaid: true }));
  if (!failure) await keepOpenOrders(askStatus.type, others);
  if (paidId) {
    const isLate = orders.some(({ id, wasUnpaid }) => id === paidId && wasUnpaid);
    showMessage('success', 'SUCCESS', isLate ? PAID_LATE : paidMessage);
  } else if (!failure) showMessage('error', 'ERROR', 'Your payment was not successful!');
  else if (!wasAbandoned(failure)) showMessage('warn', 'INFO', failure.message || UNKNOWN);
  return outcome;
}

/**
 * Before the next order leaves. When an earlier payment has been reported meanwhile, the basket tells the user; when
 * the server does not answer, this does.
 */
export async function askBeforeOrder(askStatus: AskStatus): Promise<'free' | 'paid' | 'unknown'> {
  const orders = await openOrdersOf(askStatus.type);
  const { paidId, failure } = await findPaid(askStatus, orders);
  if (paidId) return 'paid';
  if (!failure) return 'free';
  if (!wasAbandoned(failure)) showMessage('warn', 'INFO', failure.message || UNKNOWN);
  // The server may never tell. So the basket asks as well, and lets the user end it.
  const [last, ...earlier] = orders;
  if (failure.kind === 'broken') await keepOpenOrders(askStatus.type, [{ ...last, wasUnpaid: false }, ...earlier]);
  return 'unknown';
}

type Payment = {
  url?: string;
  /** In ms. It lets a sheet or a screen slide away first. */
  pause?: number;
  orderId: Id;
  askStatus: AskStatus;
  /** In place of the usual words of success. */
  paidMessage?: string;
};

/**
 * Opens the provider's page. However the user comes back from it, only the server can say that the order is paid.
 * Hold the screen until this settles: a page takes a moment to show, and a stray tap could start a second order.
 */
export async function payOnPage({ url, pause = 0, orderId, askStatus, paidMessage }: Payment): Promise<Outcome> {
  const token = API.getUserToken();
  const isSignedOut = () => API.getUserToken() !== token;
  const earlier = await openOrdersOf(askStatus.type);
  await keepOpenOrders(askStatus.type, [{ id: orderId, wasUnpaid: false, placedAt: Date.now() }, ...earlier]);
  await new Promise((resolve) => setTimeout(resolve, pause));
  // The next account must hear nothing of this one's order.
  if (isSignedOut()) return {};
  // The order exists by now, so its page must open somewhere.
  if (!(await openPage(url))) await openOutsideUntilBack(url);
  return isSignedOut() ? {} : confirmPayment(askStatus, paidMessage);
}
