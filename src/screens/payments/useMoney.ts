import type { Amount } from '@/constants';
import { useCurrency } from '@/store';

/** Writes an amount as it was received, after the user's currency sign. */
export function useMoney(gap = '') {
  const currency = useCurrency();
  return (amount: Amount | null | undefined) => `${currency}${gap}${amount ?? ''}`;
}
