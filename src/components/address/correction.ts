import type { Form } from '@/components/ui';

/** The names under which a form holds an address: in one text, in parts, and what only a found place can tell. */
export type AddressNames<Values> = {
  /** Left out where the user types that text as well. */
  whole?: keyof Values;
  /** House and street in one text. */
  line?: keyof Values;
  houseNo?: keyof Values;
  street?: keyof Values;
  city?: keyof Values;
  county?: keyof Values;
  postcode?: keyof Values;
  /** Emptied by a correction: coordinates, and parts without a field. */
  ofPlace: (keyof Values)[];
};

const joined = (texts: unknown[], by: string) =>
  texts
    .map((text) => String(text ?? '').trim())
    .filter(Boolean)
    .join(by);

/** What else changes with an address that was corrected by hand: it is no longer the place that was found. */
export function afterCorrection<Values extends object>(names: AddressNames<Values>, before: Values, now: Values) {
  const textsOf = (values: Values) => {
    const part = (name?: keyof Values) => name && values[name];
    const line = joined([part(names.houseNo), part(names.street)], ' ');
    return { line, whole: joined([line, part(names.city), part(names.county), part(names.postcode)], ', ') };
  };
  const texts = textsOf(now);
  const change = Object.fromEntries(names.ofPlace.map((name) => [name, '']));

  // A client may be stored with the one text alone. Until a street is typed, that tells more than the parts.
  const heldWhole = names.whole && (before[names.whole] ?? '');
  const hasStreet = !!names.street && !!(before[names.street] || now[names.street]);
  if (names.whole && (hasStreet || !heldWhole || heldWhole === textsOf(before).whole))
    Object.assign(change, { [names.whole]: texts.whole });
  if (names.line) Object.assign(change, { [names.line]: texts.line });
  return change as Partial<Values>;
}

/** For `onEdited` of an address's fields. */
export const correcting =
  <Values extends object>(form: Form<Values>, names: AddressNames<Values>) =>
  (before: Values) =>
    form.set(afterCorrection(names, before, form.read()));

/** The same for a field that the found place has left empty: what is typed there completes it. */
export const completing = <Values extends object>(form: Form<Values>, names: AddressNames<Values>) =>
  correcting(form, { ...names, ofPlace: [] });
