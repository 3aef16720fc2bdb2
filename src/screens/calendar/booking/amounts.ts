import { duePennies } from '@/components/treatments/amounts';
import { pennies, penniesOf, shortAmount, twoDecimals } from '@/constants';

/** As typed. The discount is a percentage. */
export type Amounts = { price: string; discount: string; deposit: string };

/** An empty text is 0, and one that is no amount is null. */
export const numberOf = (text: string) => (text.trim() && penniesOf(text) === null ? null : Number(text));

/** What the discount and the deposit leave of the price, in pennies. */
export function penniesLeft({ price, discount, deposit }: Amounts) {
  const asSent = (text: string) => String(numberOf(text) ?? 0);
  return duePennies({ price: asSent(price), discount: asSent(discount), deposit: asSent(deposit) });
}

export function leftToPay(amounts: Amounts) {
  if (!pennies(amounts.price)) return '0';
  return (pennies(amounts.deposit) ? twoDecimals : shortAmount)(penniesLeft(amounts));
}
