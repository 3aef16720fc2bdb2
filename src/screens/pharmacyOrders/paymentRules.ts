// How the parts of the prescription basket are paid. Totals are in pennies.
import type { ShippingChoices } from '@/components/checkout/delivery';
import { isOn, pennies, sameId } from '@/constants';
import type { CheckoutVendorRecord as Seller, ZingCardRecord } from '@/store/checkout/checkoutTypes';
import type {
  PrescriptionCartEntry as Entry,
  PrescriptionCartRecord,
  PrescriptionCartSubItem as Part,
  PrescriptionCheckoutParams,
  PrescriptionCheckoutRequest,
} from '@/store/pharmacyOrders/types';

/** The prescriber's fee and `itemsAlone` have a button of their own; `items` are ticked and paid together. */
export function kindOf({ type, parent_id }: Part) {
  if (!isOn(type)) return 'fee';
  return isOn(parent_id) ? 'itemsAlone' : 'items';
}

export const hasTickBox = (part: Part) => kindOf(part) === 'items' && isOn(part.allow_payment);

/** The basket knows only the sellers that offer a delivery. */
export const sellersOf = ({ vendor_data }: PrescriptionCartRecord) =>
  (vendor_data ?? []).filter((seller) => !!seller.shippingOptions?.length);

const withTick = (entry: Entry, ticked?: Part): Entry => ({
  ...entry,
  sub_items: entry.sub_items.map((part) => ({ ...part, selectForCheckout: part === ticked ? 1 : 0 })),
});

export const withoutTicks = (entries: Entry[]) => entries.map((entry) => withTick(entry));

/** The list after a tap on a part's tick box. Null while the prescription still lists its fee. */
export function toggled(entries: Entry[], entry: Entry, part: Part) {
  if (!part.selectForCheckout && entry.sub_items.length > 1) return null;
  return entries.map((it) => (it === entry ? withTick(it, part.selectForCheckout ? undefined : part) : it));
}

export const selectionOf = (entries: Entry[]) =>
  entries.flatMap((entry) => entry.sub_items.filter((part) => part.selectForCheckout));

export const totalOf = (parts: Part[]) => parts.reduce((sum, part) => sum + pennies(part.amount), 0);

export type PreparedCheckout = {
  checkoutParams: PrescriptionCheckoutParams;
  /** The sellers for which a delivery must be chosen. */
  checkoutCartVendors: Seller[];
  cartTotalWithoutShipping: number;
  /** After the payment the orders open; else the basket reloads. */
  redirectToOrder: boolean;
  /** It is paid by card although nothing is delivered. */
  takeFee: boolean;
};

/** A copy of the seller, with only the options that may carry these parts. */
function deliveryOf(seller: Seller, parts: Part[]): Seller {
  const staysCold = parts.some((part) => sameId(part.vendor_id, seller.vnd_id) && isOn(part.has_freeze_items));
  return {
    ...seller,
    shippingOptions: seller.shippingOptions?.filter((option) => !staysCold || isOn(option.isFreezeOption)),
    show_freeze_warning: staysCold && isOn(seller.show_freeze_warning),
  };
}

export function combinedCheckout(parts: Part[], sellers: Seller[]): PreparedCheckout {
  const involved = new Set(parts.flatMap((part) => sellers.find((it) => sameId(it.vnd_id, part.vendor_id)) ?? []));
  return {
    checkoutParams: { cartItemIds: parts.map((part) => part.id), type: 'combined', 'request-from': 'app' },
    checkoutCartVendors: [...involved].map((seller) => deliveryOf(seller, parts)),
    cartTotalWithoutShipping: totalOf(parts),
    redirectToOrder: true,
    takeFee: false,
  };
}

export function individualCheckout(part: Part): PreparedCheckout {
  // A null stays null.
  const { id: elementId, parent_id: parentId = 0 } = part;
  const isFee = kindOf(part) === 'fee';
  return {
    checkoutParams: { elementId, type: 'individual', 'request-from': 'app', parentId },
    checkoutCartVendors: [],
    cartTotalWithoutShipping: totalOf([part]),
    redirectToOrder: !isFee,
    takeFee: !isFee || isOn(part.take_fee),
  };
}

/** Whether the basket still lists all that the checkout is for. */
export function isInBasket({ checkoutParams }: PreparedCheckout, entries: Entry[]) {
  const ids = checkoutParams.type === 'combined' ? checkoutParams.cartItemIds : [checkoutParams.elementId];
  return ids.every((id) => entries.some((entry) => entry.sub_items.some((part) => sameId(part.id, id))));
}

const paysByCard = (checkout: PreparedCheckout, allowCustoms: boolean) =>
  checkout.checkoutCartVendors.length > 0 ? allowCustoms : checkout.takeFee;

export const needsTerms = (checkout: PreparedCheckout, allowCustoms: boolean) =>
  allowCustoms && paysByCard(checkout, allowCustoms);

type Choices = { allowCustoms: boolean; shipping: ShippingChoices; card?: ZingCardRecord; withAddCard: boolean };

export const requestOf = (
  checkout: PreparedCheckout,
  { allowCustoms, shipping, card, withAddCard }: Choices,
): PrescriptionCheckoutRequest => ({
  ...checkout.checkoutParams,
  'selected-shipping-options': shipping,
  'zing-payment-linked-account-id': card && paysByCard(checkout, allowCustoms) ? card.usla_id : 0,
  'initiate-card-registration': withAddCard ? 1 : 0,
});
