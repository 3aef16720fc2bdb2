import type { Id } from '@/constants';
import type { Failure, ResponseEnvelope } from '@/services/envelope';
import { showNoAnswerAlert } from '@/services/replyMessages';
import { sendChange } from '@/store';
import type { PaymentRedirectRecord } from '@/store/checkout/checkoutTypes';
import type { ChangeCreator } from '@/store/creators';

/** Goes on to the payment page. The screen is held until the promise ends, so that no second order can start. */
export type OnPlaced = (paymentUrl: string, orderId: Id, withAddCard: boolean) => Promise<void> | void;

/** Sends a checkout. */
export const usePlaceOrder =
  <Request extends { 'initiate-card-registration'?: 0 | 1 }>(
    operation: ChangeCreator<Request, ResponseEnvelope<PaymentRedirectRecord>>,
    onPlaced: OnPlaced,
    onFailed?: (failure: Failure) => void,
  ) =>
  (request: Request) =>
    sendChange(
      operation,
      request,
      ({ data }) => {
        const { 'payment-redirect-url': paymentUrl, 'order-id': orderId } = data ?? {};
        // An order without a number can be neither paid nor asked about.
        if (!orderId) return showNoAnswerAlert('your orders');
        return onPlaced(paymentUrl, orderId, request['initiate-card-registration'] === 1);
      },
      onFailed,
    );
