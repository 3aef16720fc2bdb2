// The basket as the user edits it. All sums are in pennies.
import { lineAmount } from '@/components/checkout';
import { type Id, pennies, sameId, twoDecimals } from '@/constants';
import type { BasketDiscountRecord, BasketGroup, BasketItem, BasketSaveRequest } from '@/store/checkout/basketTypes';

/** `storedQuantity` is what the server has; the quantity is the user's. */
export type Item = BasketItem & { product: NonNullable<BasketItem['product']>; storedQuantity: number };

/** A seller's group, with the code as it is typed and, once that is applied, what it takes off. */
export type Seller = Omit<BasketGroup, 'products'> & {
  products: Item[];
  discountCode: string;
  discounts?: BasketDiscountRecord['product_discounts'];
};

/** What the user has changed stays, and what was added elsewhere since comes on top. */
function quantityNow(stored: number, before: Item | undefined) {
  const typed = Number(before?.crt_itm_quantity);
  return !before || typed === stored ? stored : Math.max(1, typed + stored - before.storedQuantity);
}

function itemOf(item: BasketItem, before: Seller | undefined): Item {
  const stored = Number(item.crt_itm_quantity);
  const old = before?.products.find(({ crt_itm_id }) => sameId(crt_itm_id, item.crt_itm_id));
  const quantity = quantityNow(stored, old);
  return {
    ...item,
    // One that has left the shop can still be deleted.
    product: item.product ?? { prd_id: 0, prd_name: 'Product no longer available' },
    storedQuantity: stored,
    ...(quantity !== stored && quantityOf(item, quantity)),
  };
}

/** The server keeps a code only once the basket is saved with it, and never tells it: so the codes come from before. */
export const sellersOf = (groups: BasketGroup[], before: Seller[]): Seller[] =>
  groups.map((group) => {
    const old = before.find(({ vendor }) => sameId(vendor.vendor_id, group.vendor.vendor_id));
    return {
      ...group,
      products: (group.products ?? []).map((item) => itemOf(item, old)),
      discountCode: old?.discountCode ?? '',
      discounts: old?.discounts,
    };
  });

type Group = Pick<BasketGroup, 'vendor'>;

export const isTicked = ({ vendor }: Group, ticks: Id[]) => ticks.some((id) => sameId(id, vendor.vendor_id));

export const toggled = (seller: Group, ticks: Id[]) =>
  isTicked(seller, ticks)
    ? ticks.filter((id) => !sameId(id, seller.vendor.vendor_id))
    : [...ticks, seller.vendor.vendor_id];

const baseDiscount = (seller: Seller, item: Item) => seller.discounts?.[item.product.prd_id]?.baseDiscount;

export const totalDiscount = (seller: Seller, item: Item) =>
  lineAmount(baseDiscount(seller, item), item.crt_itm_quantity);

export const unitPrice = (seller: Seller, item: Item) =>
  Math.max(0, pennies(item.cart_item_price) - pennies(baseDiscount(seller, item)));

const sumOf = <Part>(parts: Part[], amountOf: (part: Part) => number) =>
  parts.reduce((sum, part) => sum + amountOf(part), 0);

export const discountAmount = (seller: Seller) => sumOf(seller.products, (item) => totalDiscount(seller, item));

export const basketTotal = (sellers: Seller[], ticks: Id[]) =>
  sumOf(
    sellers.filter((seller) => isTicked(seller, ticks)),
    (seller) => sumOf(seller.products, (item) => pennies(item.cart_item_subtotal)) - discountAmount(seller),
  );

const quantityOf = (item: BasketItem, quantity: number) => ({
  crt_itm_quantity: quantity,
  cart_item_subtotal: twoDecimals(lineAmount(item.cart_item_price, quantity)),
});

export const withQuantity = (items: Item[], itemId: Id, quantity: number) =>
  items.map((item) => (sameId(item.crt_itm_id, itemId) ? { ...item, ...quantityOf(item, quantity) } : item));

/** Once the server has taken the basket. */
export const asSaved = (seller: Seller): Seller => ({
  ...seller,
  products: seller.products.map((item) => ({ ...item, storedQuantity: Number(item.crt_itm_quantity) })),
});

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
