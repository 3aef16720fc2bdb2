/** The server sends ids as numbers or as their text. */
export type Id = number | string;

/** A yes or no as the server sends it. */
export type Flag = boolean | 0 | 1 | '0' | '1';

/** Ids compare by value: 7 is "7". A missing id equals nothing. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined) =>
  a != null && b != null && String(a) === String(b);

/** Whether the server's flag, id or count is set: missing, empty, 0 and "0" are a no, anything else is a yes. */
export const isOn = (value: unknown) => !!value && value !== '0';

/** A stored id, or null where the record says that there is none. */
export const someId = (id: Id | null | undefined) => (isOn(id) ? id! : null);

/** A yes or no as the server takes it. */
export const bit = (flag: unknown): 0 | 1 => (isOn(flag) ? 1 : 0);

/** What a text field shows for a value of the server, which may be a number or be left out. */
export const textOf = (value: string | number | null | undefined) => String(value ?? '');

type Text = string | number | false | null | undefined;
const isKnown = (text: Text) => text !== false && textOf(text).trim() !== '';

/** The one way to join what the server sends: joined(', ', name, date). What it has left out is missing. */
export const joined = (separator: string, ...texts: Text[]) => texts.filter(isKnown).join(separator);

/** The same for a text around its values, known`Clinic for ${name}`: empty when one of them is missing. */
export const known = (text: TemplateStringsArray, ...values: Text[]) =>
  values.every(isKnown) ? String.raw({ raw: text }, ...values) : '';

/**
 * Whether two values say the same to the server, which trims texts, sends numbers as text and nothing as null. The
 * signed part of a file's address may differ at each load.
 */
export const sameStored = (a: unknown, b: unknown) => a === b || plainOf(a) === plainOf(b);

/** Stands for a text in a comparison: a picture's is told by its length and its end, and not held twice. */
export const shortened = (text: string) => (text.length > 10_000 ? text.length + text.slice(-200) : text);

const plainOf = (value: unknown) =>
  JSON.stringify(value, (_, part) => {
    if (typeof part === 'number') return String(part);
    if (typeof part !== 'string') return part ?? undefined;
    return (
      shortened(part)
        .replace(/^(https?:[^?]*)\?.*/, '$1')
        .replaceAll('\r', '')
        .trim() || undefined
    );
  });
