import { API, type Id, isOn, showMessage } from '@/constants';
import type { ResponseEnvelope } from '@/services/envelope';
import { openOutsideUntilBack, openPage } from '@/services/links';
import { dispatch } from '@/store';
import type { PaymentStatusRecord } from '@/store/checkout/checkoutTypes';
import type { RequestCreator } from '@/store/creators';

type Payment = {
  url: string;
  orderId: Id;
  /** The operation that knows whether this kind of order is paid. */
  askStatus: RequestCreator<{ elementId: Id }, ResponseEnvelope<PaymentStatusRecord>>;
  /** In place of the usual words of success. */
  paidMessage?: string;
  onPaid: () => void;
};

/**
 * Opens the provider's page. However the user comes back from it, only the server can say that the order is paid.
 * Hold the screen until this settles: a page takes a moment to show, and a stray tap could start a second order.
 */
export async function payOnPage({ url, orderId, askStatus, paidMessage, onPaid }: Payment) {
  const token = API.getUserToken();
  // The order exists by now, so its page must open somewhere.
  if (!(await openPage(url))) await openOutsideUntilBack(url);
  if (API.getUserToken() !== token) return;

  const status = await new Promise<PaymentStatusRecord | undefined>((answer) =>
    dispatch(
      askStatus(
        { elementId: orderId },
        ({ data }) => answer(data ?? {}),
        () => answer(undefined),
      ),
    ),
  );
  if (!status) return;
  if (!isOn(status.paymentCompleted)) return showMessage('error', 'ERROR', 'Your payment was not successful!');
  showMessage('success', 'SUCCESS', paidMessage ?? 'Your payment was completed successfully!');
  onPaid();
}
