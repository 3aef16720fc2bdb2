import { useLayoutEffect, useRef, useState } from 'react';
import { type Id, sameId, someId } from '@/constants/values';
import { useOnReturn } from '@/navigation/hooks';
import { type Failure, listOf, type ListOf, type ResponseEnvelope } from '@/services/envelope';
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
  /** The list comes page by page, as `elements` and `total`. The field asks for more at its end. */
  isPaged?: boolean;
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
  loadMore?: () => void;
  isLoadingMore?: boolean;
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

const union = <Item extends Choice>(first: Item[], second: Item[]) => [
  ...new Map([...first, ...second].map((item) => [String(item.id), item])).values(),
];

const NOT_LOADED = 'This could not be loaded. Please try again';

type Loaded<Item> = {
  items: Item[];
  page: number;
  /** How many of the server's rows have been read, and how many there are. */
  read: number;
  total: number;
};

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
  const { isPaged } = source;
  const [loaded, setLoaded] = useState<Loaded<Item>>();
  const [runningPage, setRunningPage] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const ask = useAsker();
  const asked = useRef({ extra: {} as Partial<Query>, count: 0, isWanted: false, isRunning: false, firstPage: '' });
  const onLoaded = useRef(settings.onLoaded);
  useLayoutEffect(() => {
    onLoaded.current = settings.onLoaded;
  });
  const hasMore = !!isPaged && !!loaded && loaded.read < loaded.total;

  function loadPage(
    page: number,
    resolve?: (items: Item[], data: Data) => void,
    reject?: (failure: Failure) => void,
    isRenewal = false,
  ) {
    const thisLoad = ++asked.current.count;
    asked.current.isRunning = true;
    const isLatest = () => thisLoad === asked.current.count;

    function take({ data }: ResponseEnvelope<Data>) {
      if (!isLatest()) return;
      asked.current.isRunning = false;
      const text = page === 1 ? JSON.stringify(data) : asked.current.firstPage;
      if (isRenewal && loaded && text === asked.current.firstPage) return;
      asked.current.firstPage = text;
      const arrived = source.itemsOf(data);
      const { elements, total } = listOf(data as ListOf<unknown>);
      setRunningPage(0);
      setFailed(false);
      setLoaded((old) => ({
        page,
        items: old && page > 1 ? union(old.items, arrived) : arrived,
        read: elements.length ? (old && page > 1 ? old.read : 0) + elements.length : total,
        total,
      }));
      onLoaded.current?.(arrived, data);
      resolve?.(arrived, data);
    }

    function fail(failure: Failure) {
      if (isLatest()) {
        asked.current.isRunning = false;
        setRunningPage(0);
        setFailed(true);
      }
      reject?.(failure);
    }

    if (!isRenewal) setRunningPage(page);
    const query = { ...source.query, ...settings.query, ...asked.current.extra };
    const request = source.request({ ...query, ...(isPaged && { page }) }, take, fail);
    ask(isRenewal ? unseen(request) : request);
  }

  // What can be chosen may have been made, accepted or completed elsewhere.
  useOnReturn(() => {
    // Later pages would be lost.
    const isOnFirstPage = !loaded || loaded.page === 1;
    if (asked.current.isWanted && !asked.current.isRunning && isOnFirstPage) loadPage(1, undefined, undefined, true);
  });

  /** `extra` joins the query. A failure keeps the items, unless they answered another query. */
  function load(
    extra: Partial<Query> = {},
    resolve?: (items: Item[], data: Data) => void,
    reject?: (failure: Failure) => void,
  ) {
    if (JSON.stringify(extra) !== JSON.stringify(asked.current.extra)) setLoaded(undefined);
    Object.assign(asked.current, { extra, isWanted: true });
    loadPage(1, resolve, reject);
  }

  /** Back to "not loaded yet". A reply that is on its way is dropped. */
  function clear() {
    asked.current.count += 1;
    Object.assign(asked.current, { isWanted: false, isRunning: false });
    setLoaded(undefined);
    setRunningPage(0);
    setFailed(false);
  }

  function loadMore() {
    if (loaded && hasMore && !runningPage) loadPage(loaded.page + 1);
  }

  const isMissing = !loaded && hasFailed;
  const waitingText = isMissing ? NOT_LOADED : source.waitingText;
  const emptyText = loaded ? source.emptyText : waitingText;
  const list = pickListOf(loaded?.items ?? [], emptyText);
  return {
    ...list,
    isWhole: !!loaded && !hasMore,
    /** Tells "none" from "not loaded yet". */
    isLoaded: !!loaded,
    isLoading: runningPage > 0,
    isLoadingMore: runningPage > 1,
    hasFailed: isMissing,
    load,
    loadThen: (done: () => void) => load(asked.current.extra, done, done),
    clear,
    loadMore: isPaged ? loadMore : undefined,
  };
}
