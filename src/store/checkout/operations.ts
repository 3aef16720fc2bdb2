/*
 * Gathers the checkout operations: those for addresses, basket and orders are passed on from their
 * own files, while the checkout itself and the saved cards are declared here. A checkout is
 * fetched for an item type and some sellers, then performed with those same two fields plus the
 * buyer's choices. The answer to that gives a payment URL and an order id.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Failure } from '@/services/envelope';
import { change, load } from '../operation';
import type { CheckoutDataRecord, CheckoutQuery, CheckoutRequest, PaymentRedirectRecord } from './checkoutTypes';

export * from './addresses';
export * from './basket';
export * from './orders';

export const checkoutFetchActionWatcher = load<CheckoutQuery, CheckoutDataRecord>()({
  stem: 'CHECKOUT_FETCH',
  path: API_URL.GET_CHECKOUT,
  onSuccess(data) {
    // Only the first test needs `?.`: for null data it is already false, and `&&` stops before
    // `data.zing_cards` is read. Empty arrays pass, but a missing address does not.
    const isReadable = Array.isArray(data?.elements) && Array.isArray(data.zing_cards) && data.billing && data.shipping;
    // Throws a plain `Failure` object, not an `Error`; `satisfies` checks its shape at compile
    // time.
    if (!isReadable) throw { kind: 'broken' } satisfies Failure;
  },
});
export const {
  watcher: checkoutFetchWatcher,
  success: checkoutFetchSuccess,
  error: checkoutFetchError,
} = checkoutFetchActionWatcher;

export const performCheckoutActionWatcher = change<CheckoutRequest, PaymentRedirectRecord>()({
  stem: 'PERFORM_CHECKOUT',
  path: API_URL.PERFORM_CHECKOUT,
  foundIn: 'your orders',
});
export const {
  watcher: performCheckoutWatcher,
  success: performCheckoutSuccess,
  error: performCheckoutError,
} = performCheckoutActionWatcher;

/** `registartionId`, as the server spells it, is the card's `usla_id`. */
export const removeZingCardActionWatcher = change<{ registartionId: Id }>()({
  stem: 'REMOVE_ZING_CARD',
  path: API_URL.REMOVE_ZING_CARD,
});
export const {
  watcher: removeZingCardWatcher,
  success: removeZingCardSuccess,
  error: removeZingCardError,
} = removeZingCardActionWatcher;

// No screen asks for them: the saved cards come with the checkout data.
export const getZingCardsActionWatcher = load<object>()({ stem: 'GET_ZING_CARDS', path: API_URL.GET_ZING_CARDS });
export const {
  watcher: getZingCardsWatcher,
  success: getZingCardsSuccess,
  error: getZingCardsError,
} = getZingCardsActionWatcher;
