import type { CheckoutVendorRecord } from '@/store/checkout/checkoutTypes';
import type { PrescriptionCartEntry, PrescriptionCartSubItem as Part } from '@/store/pharmacyOrders/types';
import {
  combinedCheckout,
  hasTickBox,
  individualCheckout,
  kindOf,
  needsTerms,
  requestOf,
  selectionOf,
  sellersOf,
  toggled,
  totalOf,
} from './paymentRules';

const part = (more: Partial<Part> = {}): Part => ({ id: 5, type: 1, amount: 10, allow_payment: 1, ...more });
const entry = (...sub_items: Part[]): PrescriptionCartEntry => ({ id: 1, readable_id: '#1', vendor_id: 1, sub_items });

const POST = { id: 1, name: 'Post', amount: 4, shippingDays: 3 };
const COLD = { ...POST, id: 2, isFreezeOption: true };
const VENDORS: CheckoutVendorRecord[] = [
  { vnd_id: 1, shippingOptions: [POST, COLD], show_freeze_warning: 1 },
  { vnd_id: '2', shippingOptions: [POST] },
  { vnd_id: 3, shippingOptions: [] },
  { vnd_id: 4 },
];
const SELLERS = sellersOf({ elements: [], vendor_data: VENDORS });

test.each<[Partial<Part>, string, boolean]>([
  [{ type: '0' }, 'fee', false],
  [{ type: '1', parent_id: null }, 'items', true],
  [{ parent_id: '0' }, 'items', true],
  [{ allow_payment: 0 }, 'items', false],
  [{ parent_id: 7 }, 'itemsAlone', false],
])('%j is of the kind %s; tick box: %s', (more, kind, hasBox) => {
  expect([kindOf(part(more)), hasTickBox(part(more))]).toEqual([kind, hasBox]);
});

test('ticks are selected in the order of the list, and none is set while the fee is listed', () => {
  let list = [entry(part({ id: 1 })), entry(part({ type: 0 }), part({ id: 2 })), entry(part({ id: 3 }))];
  const tap = (place: number) => toggled(list, list[place], list[place].sub_items.at(-1)!);
  const selected = () => selectionOf(list).map(({ id }) => id);

  expect(tap(1)).toBeNull();
  list = tap(2)!;
  list = tap(0)!;
  expect(selected()).toEqual([1, 3]);
  list = tap(2)!;
  expect(selected()).toEqual([1]);
});

test('totals are exact', () => {
  expect(totalOf([10.1, 5.05, '7.5'].map((amount) => part({ amount })))).toBe(2265);
});

const cold = (vendor_id: number): Partial<Part> => ({ vendor_id, has_freeze_items: true });

test.each<[string, Partial<Part>[], [seller: number, options: number[], warns: boolean][]]>([
  ['a seller counts once', [{ vendor_id: 1 }, { vendor_id: '1' }], [[1, [1, 2], false]]],
  ['one cold part filters its seller', [{ vendor_id: 1 }, cold(1)], [[1, [2], true]]],
  [
    'and no other, even when nothing is left',
    [cold(2), { vendor_id: 1 }],
    [
      [2, [], false],
      [1, [1, 2], false],
    ],
  ],
  ['sellers without options add nothing', [{ vendor_id: 3 }, cold(4), { vendor_id: 9 }], []],
])('deliveries: %s', (_, parts, expected) => {
  const before = JSON.stringify(SELLERS);
  const { checkoutCartVendors } = combinedCheckout(parts.map(part), SELLERS);
  expect(
    checkoutCartVendors.map((it) => [+it.vnd_id, it.shippingOptions?.map(({ id }) => id), it.show_freeze_warning]),
  ).toEqual(expected);
  expect(JSON.stringify(SELLERS)).toBe(before);
});

test.each<[Partial<Part>, unknown, object]>([
  [{ type: 0 }, 0, { takeFee: false, redirectToOrder: false }],
  [{ type: 0, take_fee: 1, parent_id: null }, null, { takeFee: true, redirectToOrder: false }],
  [{ parent_id: 7, take_fee: 0 }, 7, { takeFee: true, redirectToOrder: true }],
])('the checkout of %j alone', (more, parentId, expected) => {
  expect(individualCheckout(part(more))).toMatchObject({ checkoutParams: { elementId: 5, parentId }, ...expected });
});

const CHECKOUTS = {
  delivered: combinedCheckout([part({ vendor_id: 1 })], SELLERS),
  undelivered: combinedCheckout([part({ vendor_id: 3 })], SELLERS),
  feeByCard: individualCheckout(part({ type: 0, take_fee: true })),
  plainFee: individualCheckout(part({ type: 0 })),
};

test.each([
  ['delivered', true, 8, true],
  ['delivered', false, 0, false],
  ['undelivered', true, 0, false],
  ['feeByCard', true, 8, true],
  ['feeByCard', false, 8, false],
  ['plainFee', true, 0, false],
] as const)('%s with allow_customs %s sends card %d; terms: %s', (name, allowCustoms, cardId, hasTerms) => {
  const request = requestOf(CHECKOUTS[name], { allowCustoms, shipping: [], card: { usla_id: 8 }, withAddCard: false });
  expect(request['zing-payment-linked-account-id']).toBe(cardId);
  expect(needsTerms(CHECKOUTS[name], allowCustoms)).toBe(hasTerms);
});
