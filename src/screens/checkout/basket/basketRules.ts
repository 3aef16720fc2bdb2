// The basket as the user edits it. All sums are in pennies.
import { lineAmount } from '@/components/checkout';
import { type Id, pennies, sameId, twoDecimals } from '@/constants';
import type { BasketDiscountRecord, BasketGroup, BasketItem, BasketSaveRequest } from '@/store/checkout/basketTypes';

/** A seller's group, with the code as it is typed and, once that is applied, what it takes off. */
export type Seller = BasketGroup & { discountCode: string; discounts?: BasketDiscountRecord['product_discounts'] };

/** The server keeps a code only once the basket is saved with it, and never tells it: so the codes come from before. */
export const sellersOf = (groups: BasketGroup[], before: Seller[]): Seller[] =>
  groups.map((group) => {
    const old = before.find(({ vendor }) => sameId(vendor.vendor_id, group.vendor.vendor_id));
    return {
      ...group,
      products: group.products ?? [],
      discountCode: old?.discountCode ?? '',
      discounts: old?.discounts,
    };
  });

export const isTicked = ({ vendor }: BasketGroup, ticks: Id[]) => ticks.some((id) => sameId(id, vendor.vendor_id));

export const toggled = (seller: BasketGroup, ticks: Id[]) =>
  isTicked(seller, ticks)
    ? ticks.filter((id) => !sameId(id, seller.vendor.vendor_id))
    : [...ticks, seller.vendor.vendor_id];

const baseDiscount = (seller: Seller, item: BasketItem) => seller.discounts?.[item.product.prd_id]?.baseDiscount;

export const totalDiscount = (seller: Seller, item: BasketItem) =>
  lineAmount(baseDiscount(seller, item), item.crt_itm_quantity);

export const unitPrice = (seller: Seller, item: BasketItem) =>
  Math.max(0, pennies(item.cart_item_price) - pennies(baseDiscount(seller, item)));

const sumOf = <Part>(parts: Part[], amountOf: (part: Part) => number) =>
  parts.reduce((sum, part) => sum + amountOf(part), 0);

export const discountAmount = (seller: Seller) => sumOf(seller.products, (item) => totalDiscount(seller, item));

export const basketTotal = (sellers: Seller[], ticks: Id[]) =>
  sumOf(
    sellers.filter((seller) => isTicked(seller, ticks)),
    (seller) => sumOf(seller.products, (item) => pennies(item.cart_item_subtotal)) - discountAmount(seller),
  );

export const withQuantity = (items: BasketItem[], itemId: Id, quantity: number) =>
  items.map((item) =>
    sameId(item.crt_itm_id, itemId)
      ? {
          ...item,
          crt_itm_quantity: quantity,
          cart_item_subtotal: twoDecimals(lineAmount(item.cart_item_price, quantity)),
        }
      : item,
  );

export const isTooMany = ({ max_allowed_quantity: most }: BasketItem, quantity: number) =>
  most != null && Number(quantity) > Number(most);

/** Of every seller, ticked or not. */
export const hasTooMany = (sellers: Seller[]) =>
  sellers.some(({ products }) => products.some((item) => isTooMany(item, item.crt_itm_quantity)));

export function saveRequestOf(sellers: Seller[], ticks: Id[], notes: string): BasketSaveRequest {
  const ticked = sellers.filter((seller) => isTicked(seller, ticks));
  return {
    cartItems: ticked.flatMap(({ products }) =>
      products.map((item) => ({ id: item.crt_itm_id, quantity: Number(item.crt_itm_quantity) })),
    ),
    'request-from': 'app',
    order_note: notes,
    'discount-code': ticked.map(({ vendor, discounts, discountCode }) => ({
      vendor_id: vendor.vendor_id,
      code: discounts ? discountCode : '',
    })),
  };
}
