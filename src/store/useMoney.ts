import type { Amount } from '@/constants/money';
import { useCurrency } from './hooks';

/** Writes an amount as it was received, after the user's currency sign. A missing one leaves the sign alone. */
export function useMoney(gap = '') {
  const currency = useCurrency();
  return (amount: Amount | null | undefined) => `${currency}${gap}${amount ?? ''}`;
}
