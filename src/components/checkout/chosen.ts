// What was chosen at a checkout stays until its basket is paid: a declined payment is repeated as it was.
import { useState } from 'react';
import { type Id, isOn, sameId } from '@/constants';
import { onSignOut } from '@/services/session';
import type { CheckoutVendorRecord } from '@/store/checkout/checkoutTypes';
import type { PickedOptions } from './delivery';
import type { AskStatus } from './payOnPage';

type Chosen = {
  options?: PickedOptions;
  cardId?: Id;
  /** The sellers who are not paid yet, by the order's id: a bank can report an earlier one after the last. */
  orders?: Record<Id, Id[]>;
};

/** By basket, which is known by the type of its `AskStatus`. */
const held = new Map<string, Chosen>();
onSignOut(() => held.clear());

const keep = ({ type }: AskStatus, choice: Chosen) => void held.set(type, { ...held.get(type), ...choice });

/** Follows a payment. What is still to be paid keeps its delivery, and its card. */
export function forgetChosen({ type }: AskStatus, paidId: Id) {
  const { options = {}, cardId, orders = {} } = held.get(type) ?? {};
  const isUnpaid = (seller: Id) => !orders[paidId]?.some((id) => sameId(id, seller));
  const unpaid = Object.entries(orders)
    .map(([id, sellers]) => [id, sellers.filter(isUnpaid)] as const)
    .filter(([, sellers]) => sellers.length > 0);
  held.set(type, {
    options: Object.fromEntries(Object.entries(options).filter(([seller]) => isUnpaid(seller))),
    orders: Object.fromEntries(unpaid),
    cardId: unpaid.length > 0 ? cardId : undefined,
  });
}

export const chosenCardId = ({ type }: AskStatus) => held.get(type)?.cardId;

/** Follows each order that leaves. One that is paid in another way names no card. */
export const noteCard = (basket: AskStatus, cardId: Id) => isOn(cardId) && keep(basket, { cardId });

/** Follows each order that was placed. What has no delivery, like a fee, counts as one more seller. */
export const noteOrder = (basket: AskStatus, orderId: Id, sellers: CheckoutVendorRecord[] = [{ vnd_id: 0 }]) =>
  keep(basket, { orders: { ...held.get(basket.type)?.orders, [orderId]: sellers.map(({ vnd_id }) => vnd_id) } });

/** The delivery options that were picked, and what picks more. */
export function usePickedOptions(basket: AskStatus) {
  const [picked, setPicked] = useState(() => held.get(basket.type)?.options ?? {});
  function pick(more: PickedOptions) {
    const options = { ...picked, ...more };
    keep(basket, { options });
    setPicked(options);
  }
  return [picked, pick] as const;
}
