import { type Amount, penniesOf } from '@/constants/money';

type Sent = Amount | null | undefined;

/** An amount of the server in pennies. One that is left out counts as nothing. */
export const pennies = (amount: Sent) => penniesOf(amount) ?? 0;

export const isSome = (amount: Sent) => pennies(amount) > 0;

/** In pennies, rounded only at the end: a discount in per cent leaves parts of a penny on each unit. */
export const lineAmount = (each: Sent, quantity: number | string) =>
  pennies((Number(each) * Number(quantity)).toFixed(6));
