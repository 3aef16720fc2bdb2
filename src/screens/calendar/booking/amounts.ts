import { penniesOf, shortAmount, twoDecimals } from '@/constants';

/** As typed. The discount is a percentage. */
export type Amounts = { price: string; discount: string; deposit: string };

export const DEPOSIT_TOO_HIGH = 'The deposit should be not be greater than treatment price!';

/** An empty text is 0, and one that is no amount is null. */
export const numberOf = (text: string) => (text.trim() && penniesOf(text) === null ? null : Number(text));

export const pennies = (text: string) => penniesOf(text) ?? 0;

/** What the discount and the deposit leave of the price, in pennies. */
export function penniesLeft({ price, discount, deposit }: Amounts) {
  const discounted = (pennies(price) * (100 - (numberOf(discount) ?? 0))) / 100;
  // Without the noise in its last digits, half a penny always rounds up.
  return Math.round(Number(discounted.toFixed(6))) - pennies(deposit);
}

export function leftToPay(amounts: Amounts) {
  if (!pennies(amounts.price)) return '0';
  return (pennies(amounts.deposit) ? twoDecimals : shortAmount)(penniesLeft(amounts));
}
