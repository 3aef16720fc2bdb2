import { useRef } from 'react';
import { askForAddressIfMissing } from '@/components/checkout';
import type { Id } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { Actions, useSave } from '@/store';
import type { PrescriptionCheckoutRequest } from '@/store/pharmacyOrders/types';

export type OnPlaced = (paymentUrl: string, orderId: Id, withAddCard: boolean) => void;

/** Sends a checkout. Until its answer no other goes out, not even one with another card. */
export function usePlaceOrder(onPlaced: OnPlaced) {
  const save = useSave(Actions.prescriptionCheckoutWatcher);
  const whileOnTop = useWhileOnTop();
  const disableCheckoutButton = useRef(false);

  return (request: PrescriptionCheckoutRequest) => {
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
        whileOnTop(() => askForAddressIfMissing(failure))();
      },
    );
    if (!hasStarted) disableCheckoutButton.current = false;
  };
}
