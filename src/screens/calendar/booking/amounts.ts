import { discountOf, duePennies } from '@/components/treatments/amounts';
import { type Amount, pennies, plainAmount, shortAmount, twoDecimals } from '@/constants';
import type { FilledConsentFormRecord } from '@/store/consentForms/types';

/** As typed. The discount is a percentage, unless its type says otherwise. */
export type Amounts = { price: string; discount: string; deposit: string; discountType?: string };

/** An empty text is 0. One that is no amount has not passed the form. */
export const numberOf = (text: string) => Number(plainAmount(text) ?? 0);

export function leftToPay(amounts: Amounts) {
  if (!pennies(amounts.price)) return '0';
  return (pennies(amounts.deposit) ? twoDecimals : shortAmount)(duePennies(amounts));
}

const textOf = (amount: Amount | null | undefined) => String(amount ?? '0');

/** Those of a stored booking, or of a new one. What is left to pay may be missing, which does not make it nothing. */
export function storedAmountsOf(record?: FilledConsentFormRecord | null) {
  const amounts = {
    price: textOf(record?.total_amount),
    discount: textOf(record?.discount_perc),
    deposit: textOf(record?.deposit_amount),
  };
  return { ...amounts, left: plainAmount(record?.due_amount) ?? leftToPay({ ...amounts, ...discountOf(record) }) };
}
