import { type Id, sameId } from '@/constants';

/** A record of the screen. It is handed back as it came, with all its other fields. */
export type Entry = { id: Id };

export const holds = (entries: readonly Entry[], { id }: Entry) => entries.some((entry) => sameId(entry.id, id));

export type Tick<Item> = { item: Item; isOn: boolean };

/** The entries after the user's ticks, in their order. Entries that nobody touched stay as they are. */
export const afterTicks = <Item extends Entry>(entries: readonly Item[], ticks: readonly Tick<Item>[]) =>
  ticks.reduce((now, { item, isOn }) => {
    if (isOn === holds(now, item)) return now;
    return isOn ? [...now, item] : now.filter(({ id }) => !sameId(id, item.id));
  }, entries);

export const isSameChoice = (a: readonly Entry[], b: readonly Entry[]) =>
  a.length === b.length && a.every((entry) => holds(b, entry));

/** An entry such as "N/A", whose id is 0 or empty, is news only in place of another choice. */
export const isNewChoice = (marked: Entry, current?: Entry | null) =>
  current ? !sameId(marked.id, current.id) : !sameId(marked.id, 0) && marked.id !== '';

export const cut = (text: string, length: number) => (text.length > length ? `${text.slice(0, length)}...` : text);

/** A text as a search compares it: "Zoë O’Neill" is found by "zoe oneill". */
const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\p{M}'’‘`]/gu, '')
    .replace(/\s+/g, ' ')
    .trim();

/** Finds the items whose text contains the typed one. The texts are made plain once. */
export function finderOf<Item>(items: readonly Item[], textOf: (item: Item) => string) {
  const texts = items.map((item) => plain(textOf(item)));
  return (typed: string) => {
    const wanted = plain(typed);
    return items.filter((_, index) => texts[index].includes(wanted));
  };
}
