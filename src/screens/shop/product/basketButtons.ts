/*
 * Decides which buttons a product gets and names what a tap on each should do, as plain data that
 * the caller carries out. The main button is picked by three checks in a fixed order: may the user
 * buy, is there stock, and what does the product's status say. "Buy Now" is decided apart from
 * these, so a sold-out product can still have it.
 */
import { isOn } from '@/constants';
import type { AddToCartStatus, ShopProductRecord } from '@/store/shop/types';

export type BasketAction = 'verify' | 'add' | 'register' | 'askPharmacy' | 'prescribe' | 'askPrescriber';

/** Without an action, a tap does nothing. */
type BasketButton = { label: string; action?: BasketAction };

const BY_STATUS: Record<AddToCartStatus, BasketButton> = {
  allow: { label: 'Add to Basket', action: 'add' },
  'prescriber-registration-required': { label: 'Create Prescription', action: 'register' },
  'prescriber-registration-submit-required': { label: 'Create Prescription', action: 'askPharmacy' },
  'prescriber-registration-rejected': { label: 'Create Prescription', action: 'askPharmacy' },
  'prescriber-registration-requested': { label: 'Pending Approval' },
  'prescriber-registration-resubmitted': { label: 'Pending Approval' },
  'prescription-allow-self': { label: 'Create Prescription', action: 'prescribe' },
  'prescription-allow-other': { label: 'Create a Prescription', action: 'askPrescriber' },
};

function mainButtonOf(product: ShopProductRecord | undefined, mayBuy: boolean): BasketButton {
  // Stands first, so it wins even when the product is sold out or undefined.
  if (!mayBuy) return { label: 'Get Verified', action: 'verify' };
  // A quantity may come as text: '0' becomes 0 and is sold out. A missing one becomes NaN, which
  // fails the comparison.
  if (product && Number(product.prd_quantity) <= 0 && !product.back_order_ship_date) return { label: 'Sold Out' };
  return (product?.addToCartStatus && BY_STATUS[product.addToCartStatus]) || { label: 'Add to Basket' };
}

/** The basket button, and "Buy Now" for a prescription-only product that can be bought without one. */
export function basketButtonsOf(product: ShopProductRecord | undefined, mayBuy: boolean): BasketButton[] {
  const main = mainButtonOf(product, mayBuy);
  const sellsDirectly = product?.prescription_required === 'yes' && isOn(product.prd_allow_direct_buy);
  return sellsDirectly ? [main, { label: 'Buy Now', action: mayBuy ? 'add' : 'verify' }] : [main];
}
