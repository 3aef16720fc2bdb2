import { creators } from '../creators';

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: prescriptionCartWatcher,
  success: prescriptionCartSuccess,
  error: prescriptionCartError,
} = creators('PRESCRIPTION_CART');
export const {
  watcher: prescriptionCheckoutWatcher,
  success: prescriptionCheckoutSuccess,
  error: prescriptionCheckoutError,
} = creators('PRESCRIPTION_CHECKOUT');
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
