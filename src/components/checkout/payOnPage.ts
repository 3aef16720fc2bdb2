import { useSyncExternalStore } from 'react';
import { API, type Id, isOn, showMessage } from '@/constants';
import type { ResponseEnvelope } from '@/services/envelope';
import { openOutsideUntilBack, openPage } from '@/services/links';
import { observable } from '@/services/observable';
import { onSignOut } from '@/services/session';
import { dispatch } from '@/store';
import type { PaymentStatusRecord } from '@/store/checkout/checkoutTypes';
import type { RequestCreator } from '@/store/creators';

type Payment = {
  orderId: Id;
  /** The operation that knows whether this kind of order is paid. */
  askStatus: RequestCreator<{ elementId: Id }, ResponseEnvelope<PaymentStatusRecord>>;
  /** In place of the usual words of success. */
  paidMessage?: string;
  /** Leads on. The basket reloads by itself. */
  onPaid: () => void;
};

/** It may have gone through, so until the server has said so no basket offers another: see `PaymentNotice`. */
const unconfirmed = observable<Payment | undefined>(undefined);
onSignOut(() => unconfirmed.set(undefined));

export const useUnconfirmedPayment = () => useSyncExternalStore(unconfirmed.subscribe, unconfirmed.get);

/**
 * Opens the provider's page. However the user comes back from it, only the server can say that the order is paid.
 * Hold the screen until this settles: a page takes a moment to show, and a stray tap could start a second order.
 */
export async function payOnPage({ url, ...payment }: Payment & { url: string }) {
  const token = API.getUserToken();
  // The order exists by now, so its page must open somewhere.
  if (!(await openPage(url))) await openOutsideUntilBack(url);
  if (API.getUserToken() === token) await confirmPayment(payment);
}

export async function confirmPayment(payment: Payment) {
  const { orderId, askStatus, paidMessage, onPaid } = payment;
  const status = await new Promise<PaymentStatusRecord | 'unknown' | 'signedOut'>((answer) =>
    dispatch(
      askStatus(
        { elementId: orderId },
        ({ data }) => answer(data ?? {}),
        ({ kind }) => answer(kind === 'signedOut' ? kind : 'unknown'),
      ),
    ),
  );
  if (status === 'signedOut') return;
  if (status === 'unknown') {
    unconfirmed.set(payment);
    return showMessage('warn', 'INFO', 'We could not find out yet whether your payment went through.');
  }
  unconfirmed.set(undefined);
  if (!isOn(status.paymentCompleted)) return showMessage('error', 'ERROR', 'Your payment was not successful!');
  showMessage('success', 'SUCCESS', paidMessage ?? 'Your payment was completed successfully!');
  onPaid();
}
