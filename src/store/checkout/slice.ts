import { slice } from '../slice';
import { addCartSuccess, cartCountSuccess, cartSuccess, removeCartSuccess, updateCartSuccess } from './basket';
import type { BasketGroup } from './basketTypes';

export const cartReducer = slice({
  initial: { cartCount: 0, data: undefined as BasketGroup[] | undefined },
  changes: (on) => [
    on(cartCountSuccess, (cartCount) => ({ cartCount })),
    on(cartSuccess, (data) => ({ data })),
    ...[addCartSuccess, removeCartSuccess, updateCartSuccess].map((success) => on(success, (data) => ({ data }))),
  ],
});
