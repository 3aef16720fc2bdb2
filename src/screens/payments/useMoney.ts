import type { Amount } from '@/constants';
import { useStore } from '@/store';

/** Writes an amount as it was received, after the user's currency sign. */
export function useMoney(gap = '') {
  const currency = useStore((state) => state.profileReducer.defaultCurrency);
  return (amount: Amount | null | undefined) => `${currency}${gap}${amount ?? ''}`;
}
