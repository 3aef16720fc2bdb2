import { size, twoDecimals } from '@/constants';
import { useMoney } from '@/store';
import { BlockHeading } from './Block';

/** What is about to be paid, at the top of a sheet of cards. */
export const TotalAmount = ({ amount }: { amount: number }) => (
  <BlockHeading align="center" fontSize={size(18, 28)}>
    {`Total Amount: ${useMoney(' ')(twoDecimals(amount))}`}
  </BlockHeading>
);
