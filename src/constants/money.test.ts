import { penniesOf, shortAmount, twoDecimals } from './money';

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

test.each([
  [0, '0.00', '0'],
  [5, '0.05', '0.05'],
  [1250, '12.50', '12.5'],
  [120000, '1200.00', '1200'],
  [-199, '-1.99', '-1.99'],
  [100.5, '1.01', '1.01'],
  [-0.2, '0.00', '0'],
])('%d pennies read %s or %s', (pennies, long, short) =>
  expect([twoDecimals(pennies), shortAmount(pennies)]).toEqual([long, short]),
);
