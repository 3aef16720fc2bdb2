/** Pounds, as the server sends them or the user types them. */
export type Amount = number | string;

/** An amount in whole pennies, in which sums and comparisons are exact. Null for what is no number, or is below 0. */
export function penniesOf(amount: Amount | null | undefined) {
  const text = String(amount).trim();
  if (!/^(\d+\.?\d*|\.\d+)$/.test(text)) return null;
  // Moving the point in the text is exact; 1.005 * 100 is not.
  const pennies = Math.round(Number(`${text}e2`));
  return Number.isSafeInteger(pennies) ? pennies : null;
}
