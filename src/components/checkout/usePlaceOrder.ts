import { useRef } from 'react';
import type { Id } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import type { Failure, ResponseEnvelope } from '@/services/envelope';
import { useSave } from '@/store';
import type { PaymentRedirectRecord } from '@/store/checkout/checkoutTypes';
import type { RequestCreator } from '@/store/creators';

export type OnPlaced = (paymentUrl: string, orderId: Id, withAddCard: boolean) => void;

/** Sends a checkout. Until its answer no other goes out, not even one with another card. */
export function usePlaceOrder<Request extends { 'initiate-card-registration'?: 0 | 1 }>(
  operation: RequestCreator<Request, ResponseEnvelope<PaymentRedirectRecord>>,
  onPlaced: OnPlaced,
  onFailed?: (failure: Failure) => void,
) {
  const save = useSave(operation);
  const whileOnTop = useWhileOnTop();
  const disableCheckoutButton = useRef(false);

  return (request: Request) => {
    if (disableCheckoutButton.current) return;
    disableCheckoutButton.current = true;
    const hasStarted = save(
      request,
      ({ data }) => {
        disableCheckoutButton.current = false;
        onPlaced(data['payment-redirect-url'], data['order-id'], request['initiate-card-registration'] === 1);
      },
      (failure) => {
        disableCheckoutButton.current = false;
        whileOnTop(() => onFailed?.(failure))();
      },
    );
    if (!hasStarted) disableCheckoutButton.current = false;
  };
}
