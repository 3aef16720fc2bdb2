/*
 * Reads shop orders: a page of the list, one order, and whether an order has been paid.
 * `orderReducer` takes the first two into the same field, so the later answer replaces the earlier
 * one.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { type ElementOf, listOf, type ListOf } from '@/services/envelope';
import { load } from '../operation';
import type { PaymentStatusRecord } from './checkoutTypes';
import type { ShopOrderDetailRecord, ShopOrderRecord } from './orderTypes';

export const orderListingActionWatcher = load<{ page: number }, ListOf<ShopOrderRecord>>()({
  stem: 'ORDER_LISTING',
  path: API_URL.ORDER_LIST,
  // The success carries the rows alone, so `orderReducer` stores an array for a list.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: orderListingWatcher,
  success: orderListingSuccess,
  error: orderListingError,
} = orderListingActionWatcher;

export const orderFetchActionWatcher = load<{ elementId: Id }, ElementOf<ShopOrderDetailRecord>>()({
  stem: 'ORDER_FETCH',
  path: API_URL.ORDER_FETCH,
  // Handed on whole: the order is still inside its `ElementOf` wrapper, and readers must unwrap
  // it.
  keep: (data) => data,
});
export const {
  watcher: orderFetchWatcher,
  success: orderFetchSuccess,
  error: orderFetchError,
} = orderFetchActionWatcher;

export const orderCheckPaymentStatusActionWatcher = load<{ elementId: Id }, PaymentStatusRecord>()({
  stem: 'ORDER_CHECK_PAYMENT_STATUS',
  path: API_URL.ORDER_CHECK_PAYMENT_STATUS,
  // Whoever has paid must hear of it, on whatever screen.
  survivesFocus: true,
  failsSilently: true,
  // `paymentCompleted` may be missing from the answer, so a reader must not count on a value.
  keep: (data) => data,
});
export const {
  watcher: orderCheckPaymentStatusWatcher,
  success: orderCheckPaymentStatusSuccess,
  error: orderCheckPaymentStatusError,
} = orderCheckPaymentStatusActionWatcher;
