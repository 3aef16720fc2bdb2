/*
 * Builds the checkout reducers from the successes and errors of the operations. Each change
 * returns just the fields it sets: a new count does not mention `data`, and a new basket does not
 * mention `cartCount`. The basket and the orders record successes, while the checkout and the
 * addresses record failures.
 */
import type { Failure } from '@/services/envelope';
import { slice } from '../slice';
import type { BasketGroup } from './basketTypes';
import {
  addCartSuccess,
  addressFetchError,
  cartCountSuccess,
  cartSuccess,
  checkoutFetchError,
  orderFetchSuccess,
  orderListingSuccess,
  removeAddressError,
  removeCartSuccess,
  setDefaultAddressError,
  updateAddressError,
  updateCartSuccess,
} from './operations';

export const cartReducer = slice({
  initial: { cartCount: 0, data: undefined as BasketGroup[] | undefined },
  changes: (on) => [
    on(cartCountSuccess, (cartCount) => ({ cartCount })),
    on(cartSuccess, (data) => ({ data })),
    ...[addCartSuccess, removeCartSuccess, updateCartSuccess].map((success) => on(success, (data) => ({ data }))),
  ],
});

export const checkoutReducer = slice({
  initial: { checkoutObj: null, error: null as Failure | null },
  changes: (on) => [on(checkoutFetchError, (error) => ({ error }))],
});

export const addressReducer = slice({
  initial: { addressObj: null, error: null as Failure | null },
  changes: (on) =>
    [addressFetchError, updateAddressError, setDefaultAddressError, removeAddressError].map((failure) =>
      on(failure, (error) => ({ error })),
    ),
});

export const orderReducer = slice({
  initial: { data: undefined as unknown },
  // A list and a single order share `data`. Its type is unknown, so a reader must check which
  // shape it holds before using it.
  changes: (on) => [on(orderListingSuccess, (data) => ({ data })), on(orderFetchSuccess, (data) => ({ data }))],
});
