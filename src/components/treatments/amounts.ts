import { pennies } from '@/constants';

export const DEPOSIT_TOO_HIGH = 'The deposit should be not be greater than treatment price!';

/** How the discount of a stored record counts, and the code that gave it. A booking sends "N/A" for none. */
export const discountOf = (record?: { discount_type?: string | null; discount_code?: string | null } | null) => ({
  discountType: record?.discount_type || '%',
  discountCode: record?.discount_code === 'N/A' ? '' : (record?.discount_code ?? ''),
});

type Amounts = {
  price: string;
  deposit: string;
  discount: string;
  /** "%" makes the discount a percentage, anything else a fixed amount. */
  discountType?: string;
};

/** What is left to pay, in pennies. It can be below 0. */
export function duePennies({ price, deposit, discount, discountType = '%' }: Amounts) {
  const total = pennies(price);
  const off = discountType === '%' ? (total * pennies(discount)) / 10000 : pennies(discount);
  return Math.round(total - off - pennies(deposit));
}
