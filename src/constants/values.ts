/** The server sends ids as numbers or as their text. */
export type Id = number | string;

/** A yes or no as the server sends it. */
export type Flag = boolean | 0 | 1 | '0' | '1';

/** Ids compare by value: 7 is "7". A missing id equals nothing. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined) =>
  a != null && b != null && String(a) === String(b);

export const isOn = (flag: unknown) => flag === true || flag === 1 || flag === '1';

/** A yes or no as the server takes it. */
export const bit = (flag: unknown): 0 | 1 => (isOn(flag) ? 1 : 0);

/** What a text field shows for a value of the server, which may be a number or be left out. */
export const textOf = (value: string | number | null | undefined) => String(value ?? '');
