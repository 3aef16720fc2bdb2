// What was chosen at a checkout stays until its basket is paid: a declined payment is repeated as it was.
import { useState } from 'react';
import { type Id, isOn } from '@/constants';
import { onSignOut } from '@/services/session';
import type { PickedOptions } from './delivery';
import type { AskStatus } from './payOnPage';

type Chosen = { options?: PickedOptions; cardId?: Id };

/** By basket, which is known by the type of its `AskStatus`. */
const held = new Map<string, Chosen>();
onSignOut(() => held.clear());

const keep = ({ type }: AskStatus, choice: Chosen) => void held.set(type, { ...held.get(type), ...choice });

export const forgetChosen = ({ type }: AskStatus) => void held.delete(type);

export const chosenCardId = ({ type }: AskStatus) => held.get(type)?.cardId;

/** An order that is paid in another way names no card. */
export const keepCard = (basket: AskStatus, cardId: Id) => isOn(cardId) && keep(basket, { cardId });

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
