import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { API, type Id, isOn, showMessage, StorageKey } from '@/constants';
import { storage } from '@/platform/storage';
import type { Failure, ResponseEnvelope } from '@/services/envelope';
import { openOutsideUntilBack, openPage } from '@/services/links';
import { observable } from '@/services/observable';
import { onSignOut } from '@/services/session';
import { dispatch } from '@/store';
import type { PaymentStatusRecord } from '@/store/checkout/checkoutTypes';
import type { LoadCreator } from '@/store/creators';

/** The operation that knows whether an order is paid. Each basket has its own. */
type AskStatus = LoadCreator<{ elementId: Id }, ResponseEnvelope<PaymentStatusRecord>> & { type: string };

export type Payment = {
  orderId: Id;
  askStatus: AskStatus;
  /** In place of the usual words of success. */
  paidMessage?: string;
  /** Leads on. The basket reloads by itself. */
  onPaid: (orderId: Id) => void;
};

/** They may have gone through. Until the server has said so, their baskets offer no other: see `PaymentNotice`. */
const unconfirmed = observable<readonly Payment[]>([]);

/** Android may end the app while a payment page is open. So its order is noted until its outcome is known. */
const noteOrder = ({ askStatus: { type }, orderId }: Payment) =>
  storage.setItem(StorageKey.OPEN_PAYMENT, JSON.stringify({ type, orderId })).catch(() => {});
const forgetOrder = () => void storage.removeItem(StorageKey.OPEN_PAYMENT).catch(() => {});

/** The order on whose page the app was ended. This file is loaded before any page opens. */
let leftOpen = storage
  .getItem(StorageKey.OPEN_PAYMENT)
  .then((note) => JSON.parse(note ?? 'null') as { type: string; orderId: Id } | null)
  .catch(() => null);

onSignOut(() => {
  unconfirmed.set([]);
  leftOpen = Promise.resolve(null);
});

/** `onPaid` is for a payment that an earlier run of the app has left open. */
export function useUnconfirmedPayment(askStatus: AskStatus, onPaid: Payment['onPaid']) {
  const takeUp = useEffectEvent(async () => {
    const order = await leftOpen;
    if (order?.type !== askStatus.type) return;
    leftOpen = Promise.resolve(null);
    unconfirmed.set([...unconfirmed.get(), { orderId: order.orderId, askStatus, onPaid }]);
  });
  useEffect(() => void takeUp(), []);

  return useSyncExternalStore(unconfirmed.subscribe, () =>
    unconfirmed.get().find((payment) => payment.askStatus === askStatus),
  );
}

/** For when the server can never tell, but the user knows that it did not go through. */
export function giveUpPayment(payment: Payment) {
  forgetOrder();
  unconfirmed.set(unconfirmed.get().filter((other) => other !== payment));
}

const UNKNOWN = 'We could not find out yet whether your payment went through.';

/**
 * Opens the provider's page. However the user comes back from it, only the server can say that the order is paid.
 * Hold the screen until this settles: a page takes a moment to show, and a stray tap could start a second order.
 * `pause`, in ms, lets a sheet or a screen slide away first.
 */
export async function payOnPage({ url, pause = 0, ...payment }: Payment & { url?: string; pause?: number }) {
  const token = API.getUserToken();
  await noteOrder(payment);
  await new Promise((resolve) => setTimeout(resolve, pause));
  // The next account must hear nothing of this one's order.
  if (API.getUserToken() !== token) return;
  // The order exists by now, so its page must open somewhere.
  if (!(await openPage(url))) await openOutsideUntilBack(url);
  if (API.getUserToken() === token) await confirmPayment(payment);
}

export async function confirmPayment(payment: Payment) {
  const { orderId, askStatus, paidMessage, onPaid } = payment;
  const answer = await new Promise<{ status: PaymentStatusRecord } | { failure: Failure }>((resolve) =>
    dispatch(
      askStatus(
        { elementId: orderId },
        ({ data }) => resolve({ status: data ?? {} }),
        (failure) => resolve({ failure }),
      ),
    ),
  );
  const others = unconfirmed.get().filter((other) => other.askStatus !== askStatus);
  if ('failure' in answer) {
    // A newer question is under way when this one was replaced.
    if (answer.failure.kind === 'signedOut' || answer.failure.kind === 'replaced') return;
    unconfirmed.set([...others, payment]);
    return showMessage('warn', 'INFO', answer.failure.message || UNKNOWN);
  }
  forgetOrder();
  unconfirmed.set(others);
  if (!isOn(answer.status.paymentCompleted)) return showMessage('error', 'ERROR', 'Your payment was not successful!');
  showMessage('success', 'SUCCESS', paidMessage ?? 'Your payment was completed successfully!');
  onPaid(orderId);
}
