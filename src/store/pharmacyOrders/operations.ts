import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty } from '@/services/envelope';
import { creators } from '../creators';
import { operation } from '../operation';
import type { PrescriptionCartRecord, PrescriptionCheckoutRequest } from './types';

export const prescriptionCartActionWatcher = operation<Empty, PrescriptionCartRecord>()({
  stem: 'PRESCRIPTION_CART',
  path: API_URL.PRESCRIPTION_CART,
  keep: (data) => ({ elementList: data?.elements }),
});
export const {
  watcher: prescriptionCartWatcher,
  success: prescriptionCartSuccess,
  error: prescriptionCartError,
} = prescriptionCartActionWatcher;

export const prescriptionCheckoutActionWatcher = operation<
  PrescriptionCheckoutRequest,
  { 'payment-redirect-url': string; 'order-id': Id }
>()({
  stem: 'PRESCRIPTION_CHECKOUT',
  path: API_URL.PRESCRIPTION_CHECKOUT,
  keep: (_, reply) => reply,
});
export const {
  watcher: prescriptionCheckoutWatcher,
  success: prescriptionCheckoutSuccess,
  error: prescriptionCheckoutError,
} = prescriptionCheckoutActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: prescriptionOrderCheckPaymentStatusWatcher,
  success: prescriptionOrderCheckPaymentStatusSuccess,
  error: prescriptionOrderCheckPaymentStatusError,
} = creators('PRESCRIPTION_ORDER_CHECK_PAYMENT_STATUS');
export const {
  watcher: prescriptionOrderFetchWatcher,
  success: prescriptionOrderFetchSuccess,
  error: prescriptionOrderFetchError,
} = creators('PRESCRIPTION_ORDER_FETCH');
export const {
  watcher: prescriptionOrderListingWatcher,
  success: prescriptionOrderListingSuccess,
  error: prescriptionOrderListingError,
} = creators('PRESCRIPTION_ORDER_LISTING');
