// What was chosen at a checkout stays until its basket is paid: a declined payment is repeated as it was.
import { useState } from 'react';
import { type Id, isOn } from '@/constants';
import { onSignOut } from '@/services/session';
import type { PickedOptions } from './delivery';
import type { AskStatus } from './payOnPage';

type Chosen = { options?: PickedOptions; cardId?: Id; isDelivered?: boolean };

/** By basket, which is known by the type of its `AskStatus`. */
const held = new Map<string, Chosen>();
onSignOut(() => held.clear());

const keep = ({ type }: AskStatus, choice: Chosen) => void held.set(type, { ...held.get(type), ...choice });

/** Follows a payment. That of a fee leaves the delivery of what is still in the basket. */
export function forgetChosen({ type }: AskStatus) {
  const { isDelivered, options } = held.get(type) ?? {};
  held.set(type, isDelivered ? {} : { options });
}

export const chosenCardId = ({ type }: AskStatus) => held.get(type)?.cardId;

export type Order = { 'zing-payment-linked-account-id': Id; 'selected-shipping-options': unknown[] };

/** Follows each order that leaves. One that is paid in another way names no card. */
export function noteOrder(basket: AskStatus, order: Order) {
  const cardId = order['zing-payment-linked-account-id'];
  keep(basket, { isDelivered: order['selected-shipping-options'].length > 0, ...(isOn(cardId) && { cardId }) });
}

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
