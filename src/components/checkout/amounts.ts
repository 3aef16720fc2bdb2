import { type Amount, pennies, plainAmount } from '@/constants/money';

type Sent = Amount | null | undefined;

export const isSome = (amount: Sent) => pennies(amount) !== 0;

/** In pennies, rounded only at the end: a discount in per cent leaves parts of a penny on each unit. */
export const lineAmount = (each: Sent, quantity: number | string) =>
  pennies((Number(plainAmount(each)) * Number(quantity)).toFixed(6));
