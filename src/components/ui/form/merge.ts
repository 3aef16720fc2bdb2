// Joins what a form holds with what has become of its record meanwhile: on another device, by its client, or in a form
// that opened above it.
import { type Amount, type Id, isOn, pennies, sameId, sameStored } from '@/constants';

type NameOf<Values> = keyof Values & string;

/**
 * What becomes of a detail that was changed both here and elsewhere. One that only one side has changed is taken from
 * that side, and a list of ids takes over what either side has added or removed.
 */
export type MergeRules<Values> = {
  /** Whose detail stands. What is held here, unless said otherwise. */
  prefers?: 'held' | 'stored';
  /** Texts of which both stay, one under the other. */
  notes?: NameOf<Values>[];
  /** Details that make sense together only, such as an address and its place on the map. */
  together?: NameOf<Values>[][];
  /**
   * Details of another record, by the detail that names it: the client's by `clientId`. Where the two sides name
   * different ones, they come from the side that chose it, and are never mixed.
   */
  owned?: { [Name in NameOf<Values>]?: NameOf<Values>[] };
  /** Amounts, of which the server writes none as "0.00". */
  amounts?: NameOf<Values>[];
  /** Pictures, which this form sends as new ones, and which come back under an address. */
  uploads?: NameOf<Values>[];
  /** Details that follow from others. They are worked out from what the merge has given, and never contested. */
  derived?: {
    names: NameOf<Values>[];
    of: (merged: Values, sides: { loaded: Values; held: Values; stored: Values }) => Partial<Values>;
  };
  /** Lists whose rows are merged one by one. */
  rows?: { [Name in NameOf<Values>]?: Values[Name] extends readonly (infer Row)[] ? RowRules<Row> : never };
};

export type RowRules<Row> = MergeRules<Row> & {
  /** Nothing for a row that has not been stored yet. */
  idOf: (row: Row) => Id | null | undefined;
  /** For new rows that can be edited: what stays the same in each until it is stored. */
  draftOf?: (row: Row) => unknown;
  /** Tells which stored row a new one has become, where its words do. */
  wordsOf?: (row: Row) => string;
};

type Sides<Value> = {
  /** What the record is known to have held: as it was loaded, then as this form has sent it. */
  known: Value[];
  held: Value;
  stored: Value;
};

/** Called for each detail that both sides have changed, with its path. */
type OnContest = (path: string) => void;

/** In the order of the held rows. What was added elsewhere follows, and then what is new here. */
function mergeRows<Row>(
  { known, held, stored }: Sides<Row[]>,
  { idOf, draftOf = (row) => row, wordsOf, ...rules }: RowRules<Row>,
  onContest: OnContest,
): Row[] {
  const isNew = (row: Row) => idOf(row) == null;

  // New rows that this form has sent come back with their ids.
  const sent = known.at(-1)!.filter(isNew);
  const arrived = stored.filter((row) => !known.some((rows) => rows.some((old) => sameId(idOf(old), idOf(row)))));
  const becameOf = (row: Row, at: number) => {
    if (!wordsOf) return sent.length === arrived.length ? arrived[at] : undefined;
    const isAlike = (other: Row) => sameStored(wordsOf(other), wordsOf(row));
    // Two may read alike, and each is another one.
    return arrived.filter(isAlike)[sent.slice(0, at).filter(isAlike).length];
  };
  const became = new Map(sent.map((row, at) => [draftOf(row), becameOf(row, at)]));

  function idNow(row: Row) {
    const now = became.get(draftOf(row));
    return idOf(row) ?? (now && idOf(now));
  }
  const isSame = (row: Row) => (other: Row) => sameId(idNow(other), idNow(row));
  const versionsOf = (row: Row) => known.flatMap((rows) => rows.filter(isSame(row)));
  const contested: { row: Row; path: string }[] = [];

  /** For a row that one side lacks. Deleted there, it stays only with what this side has written since. */
  function survives(row: Row) {
    const versions = versionsOf(row);
    if (versions.some((old) => isNew(old) || sameStored(old, row))) return false;
    if (versions.length > 0) contested.push({ row, path: '' });
    return true;
  }

  function mergeRow(row: Row): Row[] {
    if (idNow(row) == null) return [row];
    const latest = stored.find(isSame(row));
    if (latest === undefined) return survives(row) ? [row] : [];
    const versions = versionsOf(row);
    const isAsSent = isNew(row) && versions.includes(row);
    if (isAsSent || versions.length === 0 || typeof row !== 'object') return [latest];
    const sides = { known: versions, held: row, stored: latest } as Sides<object>;
    const paths: string[] = [];
    const merged = merge(sides, rules as MergeRules<object>, (path) => paths.push(path)) as Row;
    contested.push(...paths.map((path) => ({ row: merged, path })));
    return [merged];
  }

  const own = held.flatMap(mergeRow);
  const added = stored.filter((row) => ![...held, ...own].some(isSame(row)) && survives(row));
  const joined = [...own.filter((row) => !isNew(row)), ...added, ...own.filter(isNew)];
  for (const { row, path } of contested) onContest(`${joined.indexOf(row)}.${path}`);
  return joined;
}

const isListOfIds = (value: unknown) => Array.isArray(value) && value.every((item) => typeof item !== 'object');
const IDS: RowRules<unknown> = { idOf: (item) => item as Id };

/** What is left of the first list, once each item of the second has taken one like it away. */
function without(lines: string[], others: string[]) {
  const rest = [...others];
  return lines.filter((line) => {
    const at = rest.indexOf(line);
    if (at >= 0) rest.splice(at, 1);
    return at < 0;
  });
}

/** A line that was written here stays, also where another reads alike: "2 units" may belong to the line above it. */
function bothTexts(known: string, held: string, stored: string) {
  if (stored.includes(held)) return stored;
  if (held.includes(stored)) return held;
  const [before, own, latest] = [known, held, stored].map((text) => text.split('\n').map((line) => line.trimEnd()));
  const shared = without(before, without(before, latest));
  return [stored, ...without(own, shared)].join('\n');
}

/** Detail by detail. What `stored` lacks stays as it is held. */
export function merge<Values extends object>(
  { known, held, stored }: Omit<Sides<Values>, 'stored'> & { stored: Partial<Values> },
  rules: MergeRules<Values>,
  onContest: OnContest,
): Values {
  const { prefers = 'held', notes = [], together = [], owned = {}, amounts = [], uploads = [], derived } = rules;

  /** For a detail of its own that both sides have changed. */
  function join(name: NameOf<Values>): unknown {
    const [own, latest] = [held[name], stored[name]];
    const rowRules = rules.rows?.[name] ?? ([own, latest].every(isListOfIds) && IDS);
    if (rowRules) {
      const lists = { known: known.map((values) => values[name]), held: own, stored: latest } as Sides<unknown[]>;
      return mergeRows(lists, rowRules as RowRules<unknown>, (path) => onContest(`${name}.${path}`));
    }
    onContest(name);
    if (notes.includes(name)) {
      const [before, here, there] = [known.at(-1)![name], own, latest].map((text) => String(text ?? ''));
      return bothTexts(before, here, there);
    }
    return prefers === 'held' ? own : latest;
  }

  const partOf = (names: NameOf<Values>[]) => (values: Partial<Values>) =>
    Object.fromEntries(names.map((name) => [name, values[name]])) as Partial<Values>;

  function isSame(one: Partial<Values>, other: Partial<Values>) {
    const plain = (part: Partial<Values>) =>
      Object.entries(part).map(([name, value]) =>
        amounts.includes(name as NameOf<Values>) ? pennies(value as Amount) : (value ?? null),
      );
    return sameStored(plain(one), plain(other));
  }

  /** For a detail, or a group of them. */
  function take(names: NameOf<Values>[]): Partial<Values> {
    const [own, latest, ...versions] = [held, stored, ...known].map(partOf(names));
    if (isSame(own, latest)) return latest;
    if (versions.some((old) => isSame(old, latest))) return own;
    const [loaded, sent = loaded] = versions;
    if (names.some((name) => uploads.includes(name) && !sameStored(loaded[name], sent[name]))) return own;
    if (isSame(own, loaded)) return latest;
    if (names.length === 1) return { [names[0]]: join(names[0]) } as Partial<Values>;
    names.filter((name) => !sameStored(held[name], stored[name])).forEach(onContest);
    return prefers === 'held' ? own : latest;
  }

  /** What belongs to another record, if the two sides name different ones. The rest is merged on its own. */
  function takeOwned([id, names]: [NameOf<Values>, NameOf<Values>[]]): Partial<Values> {
    const idIn = (values: Partial<Values>) => values[id] as Id;
    const isNamed = (by: Partial<Values>) => known.some((values) => sameId(idIn(values), idIn(by)));
    if (!(id in stored) || sameId(idIn(held), idIn(stored))) return {};
    const [own, latest, loaded] = [held, stored, known[0]].map(partOf([id, ...names]));
    if (isNamed(stored)) return own;
    // A new one that this form has sent comes back with its id.
    if (!isOn(idIn(held)) && isNamed(held)) return partOf([id])(stored);
    if (sameStored(own, loaded)) return latest;
    onContest(id);
    return sameId(idIn(held), idIn(known[0])) ? latest : own;
  }

  const ofOthers: Partial<Values> = Object.assign(
    {},
    ...(Object.entries(owned) as Parameters<typeof takeOwned>[0][]).map(takeOwned),
  );
  const isOpen = (name: NameOf<Values>) => name in stored && !(name in ofOthers) && !derived?.names.includes(name);
  const groups = together.map((group) => group.filter(isOpen));
  const alone = (Object.keys(stored) as NameOf<Values>[])
    .filter((name) => isOpen(name) && !groups.flat().includes(name))
    .map((name) => [name]);
  const merged: Values = Object.assign({ ...held }, ofOthers, ...[...groups, ...alone].map(take));
  return { ...merged, ...derived?.of(merged, { loaded: known[0], held, stored: { ...held, ...stored } }) };
}
