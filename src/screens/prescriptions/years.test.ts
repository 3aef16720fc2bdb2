/*
 * Checks that years count down to 2000 and that the current year's months stop at today's.
 */
import { monthsOf, yearsUpTo } from './years';

/**
 * Months count from zero, so 2 is March.
 */
const TODAY = new Date(2026, 2, 31);

test('the years run from this one down to 2000', () => {
  const years = yearsUpTo(TODAY).map(({ id }) => id);
  expect([years.length, years[0], years.at(-1)]).toEqual([27, 2026, 2000]);
});

test('only the months of this year end early', () => {
  expect(monthsOf(2026, TODAY).map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(monthsOf(2025, TODAY)).toHaveLength(12);
});
