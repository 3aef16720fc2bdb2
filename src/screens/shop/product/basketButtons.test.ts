/*
 * Checks the buttons a product gets by turning the list from `basketButtonsOf` into one string. A
 * button reads as its label, followed by a colon and its action if it has one, and two buttons are
 * joined by a plus sign. One comparison so covers the labels, the actions, the order and the
 * number of buttons.
 */
import type { ShopProductRecord } from '@/store/shop/types';
import { basketButtonsOf } from './basketButtons';

/**
 * The second button needs both fields: the last two rows each spoil one of them, with '0' and
 * 'no', and lose it.
 */
const DIRECT = { prescription_required: 'yes', prd_allow_direct_buy: 1 };

test.each<[object | undefined, boolean, string]>([
  [{ prd_quantity: 0 }, false, 'Get Verified: verify'],
  [undefined, false, 'Get Verified: verify'],
  [undefined, true, 'Add to Basket'],
  [{ prd_quantity: '0', back_order_ship_date: null }, true, 'Sold Out'],
  [{ prd_quantity: -2, back_order_ship_date: '14 March' }, true, 'Add to Basket: add'],
  [{ addToCartStatus: 'prescriber-registration-required' }, true, 'Create Prescription: register'],
  [{ addToCartStatus: 'prescriber-registration-submit-required' }, true, 'Create Prescription: askPharmacy'],
  [{ addToCartStatus: 'prescriber-registration-rejected' }, true, 'Create Prescription: askPharmacy'],
  [{ addToCartStatus: 'prescriber-registration-requested' }, true, 'Pending Approval'],
  [{ addToCartStatus: 'prescriber-registration-resubmitted' }, true, 'Pending Approval'],
  [{ addToCartStatus: 'prescription-allow-self' }, true, 'Create Prescription: prescribe'],
  [{ addToCartStatus: 'prescription-allow-other' }, true, 'Create a Prescription: askPrescriber'],
  [{ addToCartStatus: 'something-new' }, true, 'Add to Basket'],
  [{ ...DIRECT, prd_quantity: 0 }, true, 'Sold Out + Buy Now: add'],
  [DIRECT, false, 'Get Verified: verify + Buy Now: verify'],
  [{ ...DIRECT, prd_allow_direct_buy: '0' }, true, 'Add to Basket: add'],
  [{ ...DIRECT, prescription_required: 'no' }, true, 'Add to Basket: add'],
])('%j, may buy: %s, offers %s', (fields, mayBuy, offered) => {
  // The defaults describe a product in stock that may be added, so a row names just what differs.
  // An undefined row stays undefined.
  const product = fields && ({ prd_quantity: 5, addToCartStatus: 'allow', ...fields } as ShopProductRecord);
  const buttons = basketButtonsOf(product, mayBuy).map(({ label, action }) => (action ? `${label}: ${action}` : label));
  expect(buttons.join(' + ')).toBe(offered);
});
