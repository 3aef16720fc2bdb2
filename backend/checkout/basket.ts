/*
 * Keeps a basket of product lines, discount codes and a note for each account, and answers the
 * requests that change it. Lines point at catalogue products, so prices and limits are read at the
 * moment of use. Changes reply with the lines grouped by seller, the same grouping that checkout
 * shows. Discounts are worked out per unit in pennies, both for the preview of a code and for the
 * order itself.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { penniesOf, twoDecimals } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type { Empty } from '@/services/envelope';
import type {
  AddToBasketRequest,
  BasketChange,
  BasketDiscountRecord,
  BasketGroup,
  BasketRecord,
  BasketSaveRequest,
  DiscountCodeRequest,
} from '@/store/checkout/basketTypes';
import { app, type Area, byId, endpoint, id, nothing, ok, perAccount, refuse } from '../area';
import type { Account } from '../Backend';
import { catalogueOf, findProduct, isSoldOut, NO_SUCH_PRODUCT, type Product } from '../shop/catalogue';

/**
 * The id belongs to the line, not to the product, and is what the app sends back to change or
 * remove it.
 */
export type BasketLine = { id: number; product: Product; quantity: number };

/** Every basket starts empty. `codes` are the saved discount codes, by seller. */
export const basketOf = perAccount(() => ({
  lines: [] as BasketLine[],
  codes: new Map<number, string>(),
  note: '',
  lastId: 0,
}));

/**
 * Products are matched by object identity, so the same catalogue object must be passed each time
 * to raise a line instead of adding a second. No limit is checked here; the add endpoint does that
 * before calling.
 */
export function putInBasket(account: Account, product: Product, quantity = 1) {
  const basket = basketOf(account);
  const line = basket.lines.find((it) => it.product === product);
  if (line) line.quantity += quantity;
  else basket.lines.push({ id: ++basket.lastId, product, quantity });
}

/** Per cent off, with every seller. */
const DISCOUNT_CODES = new Map([['SAVE10', 10]]);

/** What a code takes off one unit, in pennies. Prescription-only products are never discounted. */
export const unitDiscountOf = (product: Product, code = '') =>
  product.status === 'allow'
    ? Math.round((penniesOf(product.price)! * (DISCOUNT_CODES.get(code.toUpperCase()) ?? 0)) / 100)
    : 0;

/**
 * A product on back order can be bought up to 20 at a time whatever its stock says.
 */
export const mostOf = (product: Product) => (product.backOrder ? 20 : product.stock);

/**
 * Sellers appear in the order of their first line: lines from A, B, A give the groups A and B,
 * with both A lines in the first. No lines give an empty list.
 */
export const groupsOf = (lines: BasketLine[]): BasketGroup[] =>
  [...new Set(lines.map((line) => line.product.vendor))].map((vendor) => ({
    vendor: { vendor_id: vendor.vnd_id, vendor_name: vendor.vnd_name },
    products: lines
      .filter((line) => line.product.vendor === vendor)
      .map(({ id, product, quantity }) => ({
        crt_itm_id: id,
        crt_itm_quantity: quantity,
        cart_item_price: product.price,
        cart_item_subtotal: twoDecimals(penniesOf(product.price)! * quantity),
        max_allowed_quantity: mostOf(product),
        back_order_ship_date: product.backOrder,
        product: { prd_id: product.id, prd_name: product.name, image_url: product.pictures[0] },
      })),
  }));

/**
 * Reads the basket when called, so it must come after the change it reports.
 */
const changed = (account: Account, message: string) => ok({ elements: groupsOf(basketOf(account).lines) }, message);
const findLine = (account: Account, lineId: Id) => basketOf(account).lines.find((it) => sameId(it.id, lineId));
const NO_SUCH_ITEM = refuse('This item is no longer in your basket.');

/**
 * Zero is rejected, so lowering a quantity cannot remove a line; that takes the remove endpoint.
 */
const quantity = z.number().int().min(1);

export const basket: Area = {
  endpoints: [
    endpoint<{ page: number; limit: -1 }, BasketRecord>({
      path: API_URL.CART,
      body: z.strictObject({ page: z.number().min(1), limit: z.literal(-1) }),
      answer({ account }) {
        const { lines, note } = basketOf(account);
        const elements = groupsOf(lines);
        // The total counts seller groups, not lines or units.
        return ok({ elements, total: elements.length, order_note: note, allowNormalCheckout: lines.length > 0 });
      },
    }),

    endpoint<Empty, { count: number }>({
      path: API_URL.CART_COUNT,
      body: nothing,
      // Counts lines: three units of one product count as 1.
      answer: ({ account }) => ok({ count: basketOf(account).lines.length }),
    }),

    endpoint<AddToBasketRequest, BasketChange>({
      path: API_URL.ADD_CART,
      body: z.strictObject({ product: id, quantity, 'request-from': app }),
      answer({ backend, account, body }) {
        if (!account.user.allow_add_to_cart)
          return refuse('Please verify your account before you buy.', { verification_required: true });
        const product = findProduct(backend, body.product);
        if (!product) return NO_SUCH_PRODUCT;
        if (isSoldOut(product)) return refuse('This product is sold out.');
        if (product.status !== 'allow' && !product.allowsDirectBuy) return refuse('This product needs a prescription.');
        // Units already held count towards the limit. With 5 in stock and 4 held, asking for 2
        // makes 6 and is refused, leaving the basket unchanged.
        const held = basketOf(account).lines.find((it) => it.product === product)?.quantity ?? 0;
        if (held + body.quantity > mostOf(product))
          return refuse(`Only ${mostOf(product)} of this product are available.`);
        putInBasket(account, product, body.quantity);
        return changed(account, 'Product added to your basket.');
      },
    }),

    endpoint<{ elementId: Id }, BasketChange>({
      path: API_URL.REMOVE_CART,
      body: byId,
      answer({ account, body }) {
        const basket = basketOf(account);
        const line = findLine(account, body.elementId);
        if (!line) return NO_SUCH_ITEM;
        basket.lines = basket.lines.filter((it) => it !== line);
        return changed(account, 'Item removed from your basket.');
      },
    }),

    endpoint<BasketSaveRequest, BasketChange>({
      path: API_URL.UPDATE_CART,
      body: z.strictObject({
        cartItems: z.array(z.strictObject({ id, quantity })),
        'request-from': app,
        order_note: z.string().nullable(),
        'discount-code': z.array(z.strictObject({ vendor_id: id, code: z.string() })),
      }),
      answer({ account, body }) {
        const basket = basketOf(account);
        // All ids are checked before anything is written, so one unknown line leaves the whole
        // basket as it was.
        if (body.cartItems.some((item) => !findLine(account, item.id))) return NO_SUCH_ITEM;
        // The most that can be bought is not checked here; checkout refuses lines above it.
        for (const item of body.cartItems) findLine(account, item.id)!.quantity = item.quantity;
        // Codes are stored as sent, and an unknown one takes nothing off. The key is made a number
        // because checkout looks codes up by the seller's numeric id, and a Map does not equate
        // "1" with 1.
        for (const { vendor_id, code } of body['discount-code']) basket.codes.set(Number(vendor_id), code);
        basket.note = body.order_note ?? '';
        return changed(account, 'Basket updated successfully.');
      },
    }),

    endpoint<DiscountCodeRequest, BasketDiscountRecord>({
      path: API_URL.APPLY_DISCOUNT_CODE,
      body: z.strictObject({ discountCode: z.string(), vendor_id: id }),
      // Gives a preview and does not save the code; saving happens through the basket update.
      // Amounts go out in pounds: SAVE10 on a price of 82.25 is 822.5 pennies, rounded to 823 and
      // sent as 8.23.
      answer({ backend, body }) {
        if (!DISCOUNT_CODES.has(body.discountCode.toUpperCase())) return refuse('This discount code is not valid.');
        const discounts = catalogueOf(backend)
          .products.filter((it) => sameId(it.vendor.vnd_id, body.vendor_id))
          .map((it) => [it.id, { baseDiscount: unitDiscountOf(it, body.discountCode) / 100 }]);
        return ok({ product_discounts: Object.fromEntries(discounts) }, 'Discount code applied.');
      },
    }),
  ],
};
