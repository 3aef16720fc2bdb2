import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { type ElementOf, type Empty, listOf, type ListOf } from '@/services/envelope';
import type { PaymentRedirectRecord, PaymentStatusRecord } from '../checkout/checkoutTypes';
import { change, load } from '../operation';
import type {
  PrescriptionCartRecord,
  PrescriptionCheckoutRequest,
  PrescriptionOrderDetailRecord,
  PrescriptionOrderRecord,
} from './types';

export const prescriptionCartActionWatcher = load<Empty, PrescriptionCartRecord>()({
  stem: 'PRESCRIPTION_CART',
  path: API_URL.PRESCRIPTION_CART,
});
export const {
  watcher: prescriptionCartWatcher,
  success: prescriptionCartSuccess,
  error: prescriptionCartError,
} = prescriptionCartActionWatcher;

export const prescriptionCheckoutActionWatcher = change<PrescriptionCheckoutRequest, PaymentRedirectRecord>()({
  stem: 'PRESCRIPTION_CHECKOUT',
  path: API_URL.PRESCRIPTION_CHECKOUT,
  foundIn: 'your prescription orders',
});
export const {
  watcher: prescriptionCheckoutWatcher,
  success: prescriptionCheckoutSuccess,
  error: prescriptionCheckoutError,
} = prescriptionCheckoutActionWatcher;

export const prescriptionOrderListingActionWatcher = load<{ page: number }, ListOf<PrescriptionOrderRecord>>()({
  stem: 'PRESCRIPTION_ORDER_LISTING',
  path: API_URL.PRESCRIPTION_ORDER_LIST,
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: prescriptionOrderListingWatcher,
  success: prescriptionOrderListingSuccess,
  error: prescriptionOrderListingError,
} = prescriptionOrderListingActionWatcher;

export const prescriptionOrderFetchActionWatcher = load<{ elementId: Id }, ElementOf<PrescriptionOrderDetailRecord>>()({
  stem: 'PRESCRIPTION_ORDER_FETCH',
  path: API_URL.PRESCRIPTION_ORDER_FETCH,
  keep: (data) => data,
});
export const {
  watcher: prescriptionOrderFetchWatcher,
  success: prescriptionOrderFetchSuccess,
  error: prescriptionOrderFetchError,
} = prescriptionOrderFetchActionWatcher;

export const prescriptionOrderCheckPaymentStatusActionWatcher = load<{ elementId: Id }, PaymentStatusRecord>()({
  stem: 'PRESCRIPTION_ORDER_CHECK_PAYMENT_STATUS',
  path: API_URL.PRESCRIPTION_ORDER_CHECK_PAYMENT_STATUS,
  // Whoever has paid must hear of it, on whatever screen.
  survivesFocus: true,
  failsSilently: true,
  keep: (data) => data,
});
export const {
  watcher: prescriptionOrderCheckPaymentStatusWatcher,
  success: prescriptionOrderCheckPaymentStatusSuccess,
  error: prescriptionOrderCheckPaymentStatusError,
} = prescriptionOrderCheckPaymentStatusActionWatcher;
