import { useRef } from 'react';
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

/** What the parts of an address say in one text, and their house and street alone. */
export function addressTexts<Values>(names: AddressNames<Values>, values: Partial<Values>) {
  const part = (name?: keyof Values) => name && values[name];
  const line = joined([part(names.houseNo), part(names.street)], ' ');
  return { line, whole: joined([line, part(names.city), part(names.county), part(names.postcode)], ', ') };
}

/** Whether only what the place did not tell was typed. Without a street, that may be another address altogether. */
function isCompletion<Values>(names: AddressNames<Values>, placed: Values, before: Values, now: Values) {
  const { houseNo, street, city, county, postcode } = names;
  const edited = [houseNo, street, city, county, postcode].filter((name) => name && now[name] !== before[name]);
  // No place brings a county.
  const wasLacking = (name?: keyof Values) => name === county || !placed[name!];
  return !!street && !!placed[street] && edited.length > 0 && edited.every(wasLacking);
}

/**
 * What else changes with an address that was edited by hand. Corrected, it is no longer the place that was found;
 * `placed` is how it came with that.
 */
export function afterCorrection<Values extends object>(
  names: AddressNames<Values>,
  placed: Values,
  before: Values,
  now: Values,
) {
  const texts = addressTexts(names, now);
  const outdated = isCompletion(names, placed, before, now) ? [] : names.ofPlace;
  const change = Object.fromEntries(outdated.map((name) => [name, '']));

  // A client may be stored with the one text alone. Until a street is typed, that tells more than the parts.
  const heldWhole = names.whole && (before[names.whole] ?? '');
  const hasStreet = !!names.street && !!(before[names.street] || now[names.street]);
  if (names.whole && (hasStreet || !heldWhole || heldWhole === addressTexts(names, before).whole))
    Object.assign(change, { [names.whole]: texts.whole });
  if (names.line) Object.assign(change, { [names.line]: texts.line });
  return change as Partial<Values>;
}

/** For `onEdited` of an address's fields. */
export function useCorrecting<Values extends object>(form: Form<Values>, names: AddressNames<Values>) {
  const placed = useRef<Values>(undefined);
  return (before: Values) => {
    const isSamePlace = (held: Values) => names.ofPlace.every((name) => held[name] === before[name]);
    if (!placed.current || !isSamePlace(placed.current)) placed.current = before;
    form.set(afterCorrection(names, placed.current, before, form.read()));
  };
}
