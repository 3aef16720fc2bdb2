import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { creators } from '../creators';
import { operation } from '../operation';

export * from './basket';

/** `registartionId`, as the server spells it, is the card's `usla_id`. */
export const removeZingCardActionWatcher = operation<{ registartionId: Id }>()({
  stem: 'REMOVE_ZING_CARD',
  path: API_URL.REMOVE_ZING_CARD,
  keep: (data) => data,
  putsFailure: false,
});
export const {
  watcher: removeZingCardWatcher,
  success: removeZingCardSuccess,
  error: removeZingCardError,
} = removeZingCardActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: addressFetchWatcher,
  success: addressFetchSuccess,
  error: addressFetchError,
} = creators('ADDRESS_FETCH');
export const {
  watcher: checkoutFetchWatcher,
  success: checkoutFetchSuccess,
  error: checkoutFetchError,
} = creators('CHECKOUT_FETCH');
export const {
  watcher: getZingCardsWatcher,
  success: getZingCardsSuccess,
  error: getZingCardsError,
} = creators('GET_ZING_CARDS');
export const {
  watcher: orderCheckPaymentStatusWatcher,
  success: orderCheckPaymentStatusSuccess,
  error: orderCheckPaymentStatusError,
} = creators('ORDER_CHECK_PAYMENT_STATUS');
export const {
  watcher: orderFetchWatcher,
  success: orderFetchSuccess,
  error: orderFetchError,
} = creators('ORDER_FETCH');
export const {
  watcher: orderListingWatcher,
  success: orderListingSuccess,
  error: orderListingError,
} = creators('ORDER_LISTING');
export const {
  watcher: performCheckoutWatcher,
  success: performCheckoutSuccess,
  error: performCheckoutError,
} = creators('PERFORM_CHECKOUT');
export const {
  watcher: removeAddressWatcher,
  success: removeAddressSuccess,
  error: removeAddressError,
} = creators('REMOVE_ADDRESS');
export const {
  watcher: setDefaultAddressWatcher,
  success: setDefaultAddressSuccess,
  error: setDefaultAddressError,
} = creators('SET_DEFAULT_ADDRESS');
export const { watcher: stateListWatcher, success: stateListSuccess, error: stateListError } = creators('STATE_LIST');
export const {
  watcher: updateAddressWatcher,
  success: updateAddressSuccess,
  error: updateAddressError,
} = creators('UPDATE_ADDRESS');
