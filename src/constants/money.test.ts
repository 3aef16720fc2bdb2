import { penniesOf } from './money';

test.each([
  ['0', 0],
  [' 19.99 ', 1999],
  ['12.', 1200],
  ['.5', 50],
  ['1.005', 101],
  [0.1 + 0.2, 30],
])('%j is %d pennies', (amount, pennies) => expect(penniesOf(amount)).toBe(pennies));

test.each(['', ' ', '.', '-1', '12abc', '1,50', '1.2.3', '1e3', '0x10', '9'.repeat(20), NaN, null, undefined])(
  '%j is no amount',
  (amount) => expect(penniesOf(amount)).toBeNull(),
);
