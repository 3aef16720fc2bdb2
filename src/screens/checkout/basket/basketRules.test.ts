import {
  asSaved,
  basketTotal,
  discountAmount,
  hasTooMany,
  type Seller,
  sellersOf,
  unitPrice,
  withQuantity,
} from './basketRules';

const seller = (price: number | string, quantity: number, baseDiscount?: number | string | null): Seller => ({
  vendor: { vendor_id: 3, vendor_name: 'Derma Direct' },
  discountCode: '',
  discounts: { 1: { baseDiscount } },
  products: withQuantity(
    [
      {
        crt_itm_id: 9,
        crt_itm_quantity: 1,
        cart_item_price: price,
        cart_item_subtotal: price,
        max_allowed_quantity: 10,
        product: { prd_id: 1, prd_name: 'Gloves' },
        storedQuantity: 1,
      },
    ],
    9,
    quantity,
  ),
});

test.each([
  // price, quantity, discount on one; then pennies: the unit shown, the saving, the total
  [0.1, 3, undefined, 10, 0, 30],
  ['64.50', 3, '6.45', 5805, 1935, 17415],
  ['7.99', 10, 0.799, 719, 799, 7191],
  [1.005, 1, null, 101, 0, 101],
  ['12', 2, '', 1200, 0, 2400],
])('%s times %s less %s', (price, quantity, discount, unit, saving, total) => {
  const one = seller(price, quantity, discount);
  expect([unitPrice(one, one.products[0]), discountAmount(one), basketTotal([one], ['3'])]).toEqual([
    unit,
    saving,
    total,
  ]);
  expect(basketTotal([one], [4])).toBe(0);
});

test('an item that has left the shop still has a name', () => {
  const products = [{ ...seller(1, 1).products[0], product: null }];
  expect(sellersOf([{ ...seller(1, 1), products }], [])[0].products[0].product.prd_name).not.toBe('');
});

test('only more than the most is too many', () => {
  expect([10, 11].map((quantity) => hasTooMany([seller(1, 1), seller(1, quantity)]))).toEqual([false, true]);
});

test.each([
  // on the server before, typed here, on the server now, shown
  ['nothing new', 1, 3, 1, 3],
  ['one more from the product page', 1, 3, 2, 4],
  ['a save whose answer was lost', 1, 3, 3, 3],
  ['only another device has changed it', 2, 2, 5, 5],
  ['less on both sides', 4, 1, 2, 1],
])('a quantity after a reload: %s', (_, before, typed, now, shown) => {
  const answer = (quantity: number) => [{ ...seller(2, quantity), discountCode: undefined, discounts: undefined }];
  const [loaded] = sellersOf(answer(before), []);
  const edited = { ...loaded, discountCode: 'SAVE10', products: withQuantity(loaded.products, 9, typed) };
  const [reloaded] = sellersOf(answer(now), [edited]);
  expect(reloaded).toMatchObject({
    discountCode: 'SAVE10',
    products: [{ crt_itm_quantity: shown, cart_item_subtotal: (2 * shown).toFixed(2) }],
  });
  // Once it is saved, what the server has is all.
  expect(sellersOf(answer(7), [asSaved(reloaded)])[0].products[0].crt_itm_quantity).toBe(7);
});
