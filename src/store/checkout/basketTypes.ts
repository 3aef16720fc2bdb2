import type { Amount } from '@/constants/money';
import type { Flag, Id } from '@/constants/values';

export type BasketItem = {
  crt_itm_id: number;
  crt_itm_quantity: number;
  /** The price of one unit. */
  cart_item_price: Amount;
  cart_item_subtotal: Amount;
  max_allowed_quantity: number;
  /** Empty while the product is in stock. */
  back_order_ship_date?: string | null;
  /** Missing once the product has left the shop. */
  product?: { prd_id: number; prd_name: string; image_url?: string | null } | null;
};

/** One seller's part of the basket. */
export type BasketGroup = { vendor: { vendor_id: number; vendor_name: string }; products: BasketItem[] };

export type BasketRecord = {
  elements: BasketGroup[];
  /** The number of sellers. */
  total: number;
  order_note?: string | null;
  allowNormalCheckout: Flag;
};

export type BasketChange = { elements?: BasketGroup[] };

/** The discount on one unit, by `prd_id`. A product without an entry gets none. */
export type BasketDiscountRecord = { product_discounts?: Record<string, { baseDiscount?: Amount | null } | undefined> };

export type AddToBasketRequest = { product: Id; quantity: number; 'request-from': 'app' };

export type BasketSaveRequest = {
  cartItems: { id: Id; quantity: number }[];
  'request-from': 'app';
  order_note?: string | null;
  /** An empty code for a seller without one. */
  'discount-code': { vendor_id: Id; code: string }[];
};

export type DiscountCodeRequest = { discountCode: string; vendor_id: Id };
