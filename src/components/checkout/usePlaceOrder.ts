import type { Id } from '@/constants';
import type { Failure, ResponseEnvelope } from '@/services/envelope';
import { sendChange } from '@/store';
import type { PaymentRedirectRecord } from '@/store/checkout/checkoutTypes';
import type { RequestCreator } from '@/store/creators';

/** Goes on to the payment page. The screen is held until the promise ends, so that no second order can start. */
export type OnPlaced = (paymentUrl: string, orderId: Id, withAddCard: boolean) => Promise<void> | void;

/** Sends a checkout. */
export const usePlaceOrder =
  <Request extends { 'initiate-card-registration'?: 0 | 1 }>(
    operation: RequestCreator<Request, ResponseEnvelope<PaymentRedirectRecord>>,
    onPlaced: OnPlaced,
    onFailed?: (failure: Failure) => void,
  ) =>
  (request: Request) =>
    sendChange(
      operation,
      request,
      ({ data }) =>
        onPlaced(data['payment-redirect-url'], data['order-id'], request['initiate-card-registration'] === 1),
      onFailed,
    );
