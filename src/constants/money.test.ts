/*
 * Fixes how typed or sent amounts become whole pennies, and how pennies become text again.
 */
import { pennies, penniesOf, plainAmount, shortAmount, twoDecimals } from './money';

// "1.005" becomes "1.005e2", which is 100.5 and rounds to 101; multiplying by 100 would fall just
// short of the half and give 100.
test.each([
  ['0', 0],
  [' 19.99 ', 1999],
  ['12.', 1200],
  ['.5', 50],
  ['1.005', 101],
  [0.1 + 0.2, 30],
  ['1,020.00', 102000],
  ['1,200', 120000],
  ['12,345,678', 1234567800],
  ['£1 200.5', 120050],
  ['120,50', 12050],
  ['12,5', 1250],
  ['30€', 3000],
  ['30 £', 3000],
])('%j is %d pennies', (amount, pennies) => expect(penniesOf(amount)).toBe(pennies));

/**
 * "1200,500" and "0,200" fit neither reading of a comma: no thousands start so, and three digits
 * are too many for a decimal comma. Twenty nines are digits, but no safe integer.
 */
const NO_AMOUNTS = ['', ' ', '.', ',', '12abc', '1.2.3', '1,2,3', '1200,500', '0,200', '1e3', '0x10', '9'.repeat(20)];
test.each([...NO_AMOUNTS, NaN, null, undefined])('%j is no amount', (amount) =>
  expect([penniesOf(amount), pennies(amount)]).toEqual([null, 0]),
);

test('sums keep the sign, and checks refuse it', () => {
  expect([pennies('-1,020.50'), pennies('−12'), penniesOf('-1')]).toEqual([-102050, -1200, null]);
});

test.each([
  ['120,50', '120.50'],
  ['1,020.00', '1020.00'],
  ['12.', '12'],
  ['0', '0'],
  ['12.345', '12.345'],
])('%j is sent as %j', (typed, plain) => expect(plainAmount(typed)).toBe(plain));

// Rounding -0.2 gives -0, which both functions print without a sign.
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
