/** Pounds, as the server sends them or the user types them. */
export type Amount = number | string;

type Given = Amount | null | undefined;

const GROUPED = /^-?[1-9]\d{0,2}(?:[,\s]\d{3})+(?:\.\d*)?$/;

/**
 * The one reader of amounts. It gives plain digits: "1,020.00" is "1020.00", and "120,50" is "120.50". Null for
 * what is no amount. A comma before three digits parts the thousands, before fewer it is a decimal comma.
 */
export function plainAmount(amount: Given) {
  const text = String(amount)
    .trim()
    .replace('−', '-')
    .replace(/^(-?)[£€$]\s?|\s?[£€$]$/, '$1');
  const plain = GROUPED.test(text) ? text.replace(/[,\s]/g, '') : text.replace(/,(?=\d{0,2}$)/, '.');
  return /^-?(\d+\.?\d*|\.\d+)$/.test(plain) ? plain.replace(/\.$/, '') : null;
}

function signedPennies(amount: Given) {
  const plain = plainAmount(amount);
  if (plain === null) return null;
  // Moving the point in the text is exact; 1.005 * 100 is not.
  const whole = Math.round(Number(`${plain.replace('-', '')}e2`));
  if (!Number.isSafeInteger(whole)) return null;
  return whole && plain.startsWith('-') ? -whole : whole;
}

/** An amount in whole pennies, in which sums are exact. What is no amount counts as nothing. */
export const pennies = (amount: Given) => signedPennies(amount) ?? 0;

/** The same for checks: null for what is no amount, or is below 0. */
export function penniesOf(amount: Given) {
  const inPennies = signedPennies(amount);
  return inPennies !== null && inPennies >= 0 ? inPennies : null;
}

/** Pennies as pounds with two decimals: 1250 is "12.50". */
export const twoDecimals = (inPennies: number) => (Math.round(inPennies) / 100).toFixed(2);

/** Pennies as pounds, as short as it goes: 1250 is "12.5", 1200 is "12". */
export const shortAmount = (inPennies: number) => String(Math.round(inPennies) / 100);
