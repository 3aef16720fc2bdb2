/**
 * Builds year and month lists whose entries use one number as both id and title.
 */
type NumberEntry = { id: number; title: number };

const FIRST_YEAR = 2000;

export const entryOf = (number: number): NumberEntry => ({ id: number, title: number });

/** Newest first. */
export const yearsUpTo = (today: Date) =>
  Array.from({ length: today.getFullYear() - FIRST_YEAR + 1 }, (_, back) => entryOf(today.getFullYear() - back));

/**
 * getMonth counts from zero: March gives 2, so three entries, 1 to 3.
 */
export const monthsOf = (year: number, today: Date) =>
  Array.from({ length: year === today.getFullYear() ? today.getMonth() + 1 : 12 }, (_, index) => entryOf(index + 1));
