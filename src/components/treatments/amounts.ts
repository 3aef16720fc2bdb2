import { pennies } from '@/constants';

export const DEPOSIT_TOO_HIGH = 'The deposit should be not be greater than treatment price!';

/** What an amount field takes. */
export const AMOUNT_TEXT = /^-?\d*\.?\d*$/;

/** A typed amount in pennies, with its sign. What is empty or unreadable counts 0. */
export const typedPennies = (text: string) => (text.startsWith('-') ? -1 : 1) * pennies(text.replace(/^-/, ''));

type Amounts = {
  price: string;
  deposit: string;
  discount: string;
  /** "%" makes the discount a percentage, anything else a fixed amount. */
  discountType?: string;
};

/** What is left to pay, in pennies. It can be below 0. */
export function duePennies({ price, deposit, discount, discountType = '%' }: Amounts) {
  const total = typedPennies(price);
  const off = discountType === '%' ? (total * (Number(discount) || 0)) / 100 : typedPennies(discount);
  return Math.round(total - off - typedPennies(deposit));
}
