/*
 * Reads the basket and its item count, and sends the changes to it. The basket read and the three
 * item changes hand on `elements`, the sellers' groups, so that `cartReducer` can replace its list
 * with whichever came last. The count and the discounts travel apart from that list.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  AddToBasketRequest,
  BasketChange,
  BasketDiscountRecord,
  BasketRecord,
  BasketSaveRequest,
  DiscountCodeRequest,
} from './basketTypes';

export const cartActionWatcher = load<{ page: number; limit: -1 }, BasketRecord>()({
  stem: 'CART',
  path: API_URL.CART,
  // Leaves `total`, `order_note` and `allowNormalCheckout` out of what the success carries:
  // `cartReducer` gets the sellers' groups alone.
  keep: (data) => data?.elements,
});
export const { watcher: cartWatcher, success: cartSuccess, error: cartError } = cartActionWatcher;

export const cartCountActionWatcher = load<Empty, { count: number | string }>()({
  stem: 'CART_COUNT',
  path: API_URL.CART_COUNT,
  loader: false,
  // The badge is shared by all the shop's screens.
  survivesFocus: true,
  // The count may come as text: '3' gives 3, while a missing or unreadable one gives NaN and so 0.
  keep: (data) => Number(data?.count) || 0,
});
export const { watcher: cartCountWatcher, success: cartCountSuccess, error: cartCountError } = cartCountActionWatcher;

/** A refusal carries `verification_required` when the user must hand in documents first. */
export const addCartActionWatcher = change<AddToBasketRequest, BasketChange>()({
  stem: 'ADD_CART',
  path: API_URL.ADD_CART,
  foundIn: 'your basket',
  // `elements` is optional in a `BasketChange`; without it this yields undefined, not an empty
  // list.
  keep: (data) => data?.elements,
});
export const { watcher: addCartWatcher, success: addCartSuccess, error: addCartError } = addCartActionWatcher;

/** `elementId` is the item's `crt_itm_id`. */
export const removeCartActionWatcher = change<{ elementId: Id }, BasketChange>()({
  stem: 'REMOVE_CART',
  path: API_URL.REMOVE_CART,
  keep: (data) => data?.elements,
});
export const {
  watcher: removeCartWatcher,
  success: removeCartSuccess,
  error: removeCartError,
} = removeCartActionWatcher;

export const updateCartActionWatcher = change<BasketSaveRequest, BasketChange>()({
  stem: 'UPDATE_CART',
  path: API_URL.UPDATE_CART,
  keep: (data) => data?.elements,
});
export const {
  watcher: updateCartWatcher,
  success: updateCartSuccess,
  error: updateCartError,
} = updateCartActionWatcher;

/**
 * The answer holds discounts by product and not a new basket, so it must not be stored as the
 * basket's `data`; `cartReducer` does not listen to it.
 */
export const applyDiscountCodeActionWatcher = change<DiscountCodeRequest, BasketDiscountRecord>()({
  stem: 'APPLY_DISCOUNT_CODE',
  path: API_URL.APPLY_DISCOUNT_CODE,
  foundIn: false,
});
export const {
  watcher: applyDiscountCodeWatcher,
  success: applyDiscountCodeSuccess,
  error: applyDiscountCodeError,
} = applyDiscountCodeActionWatcher;
