import { duePennies } from '@/components/treatments/amounts';
import { pennies, plainAmount, shortAmount, twoDecimals } from '@/constants';

/** As typed. The discount is a percentage, unless its type says otherwise. */
export type Amounts = { price: string; discount: string; deposit: string; discountType?: string };

/** An empty text is 0. One that is no amount has not passed the form. */
export const numberOf = (text: string) => Number(plainAmount(text) ?? 0);

export function leftToPay(amounts: Amounts) {
  if (!pennies(amounts.price)) return '0';
  return (pennies(amounts.deposit) ? twoDecimals : shortAmount)(duePennies(amounts));
}
