import type { Id } from '@/constants';
import type { Failure, ResponseEnvelope } from '@/services/envelope';
import { holdScreen } from '@/services/hold';
import { showNoAnswerAlert } from '@/services/replyMessages';
import { sendChange } from '@/store';
import type { CheckoutVendorRecord, PaymentRedirectRecord } from '@/store/checkout/checkoutTypes';
import type { ChangeCreator } from '@/store/creators';
import { noteCard, noteOrder } from './chosen';
import { askBeforeOrder, type AskStatus } from './payOnPage';

/** Goes on to the payment page. The screen is held until the promise ends, so that no second order can start. */
export type OnPlaced = (paymentUrl: string, orderId: Id, withAddCard: boolean) => Promise<unknown> | void;

type Settings = {
  askStatus: AskStatus;
  /** Those who deliver. */
  sellers?: CheckoutVendorRecord[];
  onPlaced: OnPlaced;
  /** Returns to the basket, which tells that an earlier payment did go through. No second order leaves. */
  onPaidBefore: () => void;
  onFailed?: (failure: Failure) => void;
};

/** Sends a checkout, unless the basket's last order has been paid meanwhile. */
export const usePlaceOrder =
  <Request extends { 'zing-payment-linked-account-id': Id; 'initiate-card-registration'?: 0 | 1 }>(
    operation: ChangeCreator<Request, ResponseEnvelope<PaymentRedirectRecord>>,
    { askStatus, sellers, onPlaced, onPaidBefore, onFailed }: Settings,
  ) =>
  (request: Request) => {
    const send = () =>
      sendChange(
        operation,
        request,
        ({ data }) => {
          const { 'payment-redirect-url': paymentUrl, 'order-id': orderId } = data ?? {};
          // An order without a number can be neither paid nor asked about.
          if (!orderId) return showNoAnswerAlert('your orders');
          noteOrder(askStatus, orderId, sellers);
          return onPlaced(paymentUrl, orderId, request['initiate-card-registration'] === 1);
        },
        onFailed,
      );
    void holdScreen(
      askBeforeOrder(askStatus).then((earlier) => {
        if (earlier === 'free') {
          noteCard(askStatus, request['zing-payment-linked-account-id']);
          send();
        }
        if (earlier === 'paid') onPaidBefore();
      }),
    );
  };
