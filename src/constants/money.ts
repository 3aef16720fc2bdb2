/** Pounds, as the server sends them or the user types them. */
export type Amount = number | string;

/** An amount in whole pennies, in which sums and comparisons are exact. Null for what is no number, or is below 0. */
export function penniesOf(amount: Amount | null | undefined) {
  const text = String(amount).trim();
  if (!/^(\d+\.?\d*|\.\d+)$/.test(text)) return null;
  // Moving the point in the text is exact; 1.005 * 100 is not.
  const whole = Math.round(Number(`${text}e2`));
  return Number.isSafeInteger(whole) ? whole : null;
}

/** The same for sums: what is no amount counts as nothing. */
export const pennies = (amount: Amount | null | undefined) => penniesOf(amount) ?? 0;

/** Pennies as pounds with two decimals: 1250 is "12.50". */
export const twoDecimals = (inPennies: number) => (Math.round(inPennies) / 100).toFixed(2);

/** Pennies as pounds, as short as it goes: 1250 is "12.5", 1200 is "12". */
export const shortAmount = (inPennies: number) => String(Math.round(inPennies) / 100);
