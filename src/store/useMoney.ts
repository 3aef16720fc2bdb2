import type { Amount } from '@/constants/money';
import { known } from '@/constants/values';
import { useCurrency } from './hooks';

/** The one way to show an amount: as it was received, after the user's currency sign. One that is missing shows nothing. */
export function useMoney(gap = '') {
  const currency = useCurrency();
  return (amount: Amount | null | undefined) => known`${amount}` && `${currency}${gap}${amount}`;
}
