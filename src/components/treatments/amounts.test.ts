/*
 * Checks `duePennies` with percentages, fixed discounts, empty fields and unreadable text.
 */
import { duePennies } from './amounts';

// In the fourth row, 3030 less 378.75 is 2651.25, rounded to 2651.
test.each([
  ['100', '10', '%', '20', 7000],
  ['100', '10', '%', '95', -500],
  ['200', '10', '£', '20', 17000],
  ['30.30', '12.5', '%', '', 2651],
  ['', '', '%', '', 0],
  ['n/a', '.', '%', '-5', 500],
])('price %p, discount %p %s, deposit %p leave %i pennies', (price, discount, discountType, deposit, due) => {
  expect(duePennies({ price, discount, discountType, deposit })).toBe(due);
});
