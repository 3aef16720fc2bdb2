import { useLayoutEffect, useRef, useState } from 'react';
import { type Id, sameId, someId } from '@/constants/values';
import { useOnReturn } from '@/navigation/hooks';
import type { Failure, ResponseEnvelope } from '@/services/envelope';
import { type LoadCreator, unseen } from './creators';
import { useAsker } from './hooks';

export type Choice = { id: Id; title: string };

type PickSource<Query, Data, Item> = {
  request: LoadCreator<Query, ResponseEnvelope<Data>>;
  query: NoInfer<Query>;
  itemsOf: (data: Data) => Item[];
  /** What a tap on the field says when there is nothing to choose. */
  emptyText?: string;
  /** What it says until the list has arrived, when that is not the field's own text. */
  waitingText?: string;
};

/** Declares where the choices for one kind of record come from. */
export const pickSource = <Query, Data, Item extends Choice>(source: PickSource<Query, Data, Item>) => source;

/** Gives each row the `id` and `title` that the choice fields read. */
export const titled = <Row>(rows: Row[] | null | undefined, idField: keyof Row, titleField: keyof Row) =>
  (rows ?? []).map((row) => ({ ...row, id: row[idField] as Id, title: String(row[titleField] ?? '') }));

export type PickList<Item extends Choice = Choice> = {
  /** Empty until the list has arrived. */
  items: Item[];
  emptyText?: string;
  find: (id: Id | null | undefined) => Item | undefined;
  /** In the order of the ids. */
  findAll: (ids: Id[]) => Item[];
  /** All of it has arrived: an id that it lacks is no longer offered. */
  isWhole: boolean;
  // For the fields.
  /** The list is missing because its last load failed: a tap loads it again. */
  hasFailed?: boolean;
  /** `done` follows every end of the load, also a failure. */
  loadThen?: (done: () => void) => void;
};

/** A `PickList` of items that are at hand, such as the payment methods. */
export function pickListOf<Item extends Choice>(items: readonly Item[], emptyText?: string): PickList<Item> {
  const find = (id: Id | null | undefined) => items.find((item) => sameId(item.id, id));
  const findAll = (ids: Id[]) => ids.flatMap((id) => find(id) ?? []);
  return { items: items as Item[], emptyText, find, findAll, isWhole: true };
}

/** A `PickList` of what the store holds for several screens. Where it lacks that, a tap on the field loads it. */
export const pickListInStore = <Item extends Choice>(
  items: readonly Item[],
  load: (done?: () => void) => void,
  emptyText?: string,
): PickList<Item> => ({
  ...pickListOf(items, emptyText),
  isWhole: items.length > 0,
  hasFailed: items.length === 0,
  loadThen: load,
});

/** The id of a stored choice, which counts until the whole list has arrived without it. */
export const offered = (list: PickList, id: Id | null | undefined) =>
  list.isWhole ? (list.find(id)?.id ?? null) : someId(id);

const NOT_LOADED = 'This could not be loaded. Please try again';

type Settings<Query, Data, Item> = {
  /** Joins the source's query at every load. */
  query?: NoInfer<Partial<Query>>;
  /** Follows every arrival, also of a load that the field has started. A renewal is one only if it brings news. */
  onLoaded?: (items: Item[], data: Data) => void;
};

/**
 * A list to choose from. Forms hold only ids, so a stored choice shows as soon as its list has arrived.
 * The screen asks for it once, with `load`. At each return to the screen it renews itself, unseen.
 */
export function usePickList<Query, Data, Item extends Choice>(
  source: PickSource<Query, Data, Item>,
  settings: Settings<Query, Data, Item> = {},
) {
  const [items, setItems] = useState<Item[]>();
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const ask = useAsker();
  const asked = useRef({ extra: {} as Partial<Query>, count: 0, isWanted: false, isRunning: false, answer: '' });
  const onLoaded = useRef(settings.onLoaded);
  useLayoutEffect(() => {
    onLoaded.current = settings.onLoaded;
  });

  function send(resolve?: (items: Item[], data: Data) => void, reject?: (failure: Failure) => void, isRenewal = false) {
    const thisLoad = ++asked.current.count;
    asked.current.isRunning = true;
    const isLatest = () => thisLoad === asked.current.count;

    function take({ data }: ResponseEnvelope<Data>) {
      if (!isLatest()) return;
      asked.current.isRunning = false;
      const answer = JSON.stringify(data);
      if (isRenewal && items && answer === asked.current.answer) return;
      asked.current.answer = answer;
      const arrived = source.itemsOf(data);
      setLoading(false);
      setFailed(false);
      setItems(arrived);
      onLoaded.current?.(arrived, data);
      resolve?.(arrived, data);
    }

    function fail(failure: Failure) {
      if (isLatest()) {
        asked.current.isRunning = false;
        setLoading(false);
        setFailed(true);
      }
      reject?.(failure);
    }

    if (!isRenewal) setLoading(true);
    const request = source.request({ ...source.query, ...settings.query, ...asked.current.extra }, take, fail);
    ask(isRenewal ? unseen(request) : request);
  }

  // What can be chosen may have been made, accepted or completed elsewhere.
  useOnReturn(() => {
    if (asked.current.isWanted && !asked.current.isRunning) send(undefined, undefined, true);
  });

  /** `extra` joins the query. A failure keeps the items, unless they answered another query. */
  function load(
    extra: Partial<Query> = {},
    resolve?: (items: Item[], data: Data) => void,
    reject?: (failure: Failure) => void,
  ) {
    if (JSON.stringify(extra) !== JSON.stringify(asked.current.extra)) setItems(undefined);
    Object.assign(asked.current, { extra, isWanted: true });
    send(resolve, reject);
  }

  /** Back to "not loaded yet". A reply that is on its way is dropped. */
  function clear() {
    asked.current.count += 1;
    Object.assign(asked.current, { isWanted: false, isRunning: false });
    setItems(undefined);
    setLoading(false);
    setFailed(false);
  }

  const isLoaded = !!items;
  const isMissing = !isLoaded && hasFailed;
  const waitingText = isMissing ? NOT_LOADED : source.waitingText;
  return {
    ...pickListOf(items ?? [], isLoaded ? source.emptyText : waitingText),
    isWhole: isLoaded,
    /** Tells "none" from "not loaded yet". */
    isLoaded,
    isLoading,
    hasFailed: isMissing,
    load,
    loadThen: (done: () => void) => load(asked.current.extra, done, done),
    clear,
  };
}
