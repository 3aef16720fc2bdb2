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

/** Pennies as pounds with two decimals: 1250 is "12.50". */
export const twoDecimals = (pennies: number) => (Math.round(pennies) / 100).toFixed(2);

/** Pennies as pounds, as short as it goes: 1250 is "12.5", 1200 is "12". */
export const shortAmount = (pennies: number) => String(Math.round(pennies) / 100);
