// Joins what a form holds with what has become of its record meanwhile: on another device, by its client, or in a form
// that opened above it.
import { type Id, sameId, sameStored } from '@/constants';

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
  /** Lists whose rows are merged one by one. */
  rows?: { [Name in NameOf<Values>]?: Values[Name] extends readonly (infer Row)[] ? RowRules<Row> : never };
};

type RowRules<Row> = MergeRules<Row> & {
  /** Nothing for a row that has not been stored yet. */
  idOf: (row: Row) => Id | null | undefined;
};

type Sides<Value> = {
  /** What the record is known to have held: as it was loaded, then as this form has sent it. */
  known: Value[];
  held: Value;
  stored: Value;
};

/** Called for each detail that both sides have changed. */
type OnContest = () => void;

/** In the order of the held rows; what was added elsewhere follows. */
function mergeRows<Row>(
  { known, held, stored }: Sides<Row[]>,
  { idOf, ...rules }: RowRules<Row>,
  onContest: OnContest,
): Row[] {
  const isSame = (row: Row) => (other: Row) => sameId(idOf(other), idOf(row));
  const versionsOf = (row: Row) => known.flatMap((rows) => rows.find(isSame(row)) ?? []);

  // New rows that this form has sent come back with their ids.
  const sent = known.at(-1)!.filter((row) => idOf(row) == null);
  const arrived = stored.filter((row) => versionsOf(row).length === 0);
  const storedAs = (row: Row) => (sent.length === arrived.length ? arrived[sent.indexOf(row)] : undefined);

  /** For a row that one side lacks. Deleted there, it stays only with what this side has written since. */
  function survives(row: Row) {
    const versions = versionsOf(row);
    if (versions.some((old) => sameStored(old, row))) return false;
    if (versions.length > 0) onContest();
    return true;
  }

  function mergeRow(row: Row): Row[] {
    if (idOf(row) == null) return [storedAs(row) ?? row];
    const latest = stored.find(isSame(row));
    if (latest === undefined) return survives(row) ? [row] : [];
    const versions = versionsOf(row);
    if (typeof row !== 'object' || versions.length === 0) return [latest];
    const sides = { known: versions, held: row, stored: latest } as Sides<object>;
    return [merge(sides, rules as MergeRules<object>, onContest) as Row];
  }

  const own = held.flatMap(mergeRow);
  return [...own, ...stored.filter((row) => ![...held, ...own].some(isSame(row)) && survives(row))];
}

const isListOfIds = (value: unknown) => Array.isArray(value) && value.every((item) => typeof item !== 'object');
const IDS: RowRules<unknown> = { idOf: (item) => item as Id };

function bothTexts(stored: string, held: string) {
  if (stored.includes(held)) return stored;
  return held.includes(stored) ? held : `${stored}\n${held}`;
}

/** Detail by detail. What `stored` lacks stays as it is held. */
export function merge<Values extends object>(
  { known, held, stored }: Omit<Sides<Values>, 'stored'> & { stored: Partial<Values> },
  { prefers = 'held', notes = [], together = [], rows = {} }: MergeRules<Values>,
  onContest: OnContest,
): Values {
  /** For a detail of its own that both sides have changed. */
  function join(name: NameOf<Values>): unknown {
    const [own, latest] = [held[name], stored[name]];
    const rowRules = rows[name] ?? ([own, latest].every(isListOfIds) && IDS);
    if (rowRules) {
      const lists = { known: known.map((values) => values[name]), held: own, stored: latest } as Sides<unknown[]>;
      return mergeRows(lists, rowRules as RowRules<unknown>, onContest);
    }
    onContest();
    if (notes.includes(name)) return bothTexts(String(latest ?? ''), String(own ?? ''));
    return prefers === 'held' ? own : latest;
  }

  /** For a detail, or a group of them. */
  function take(names: NameOf<Values>[]): Partial<Values> {
    const partOf = (values: Partial<Values>) =>
      Object.fromEntries(names.map((name) => [name, values[name]])) as Partial<Values>;
    const [own, latest, ...versions] = [held, stored, ...known].map(partOf);
    if (sameStored(own, latest)) return latest;
    if (versions.some((old) => sameStored(old, latest))) return own;
    if (sameStored(own, versions[0])) return latest;
    if (names.length === 1) return { [names[0]]: join(names[0]) } as Partial<Values>;
    onContest();
    return prefers === 'held' ? own : latest;
  }

  const names = Object.keys(stored) as NameOf<Values>[];
  const groups = together.map((group) => group.filter((name) => name in stored));
  const alone = names.filter((name) => !groups.flat().includes(name)).map((name) => [name]);
  return Object.assign({ ...held }, ...[...groups, ...alone].map(take));
}
