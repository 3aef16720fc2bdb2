import { type Id, sameId } from '@/constants/values';
import { type Failure, listOf, type ListOf, wasAbandoned } from '@/services/envelope';
import { observable } from '@/services/observable';
import { failedChanges } from './failedChanges';

export type PagedState<Row, Answer> = {
  rows: Row[];
  total: number;
  hasMore: boolean;
  /** The answer to page 1, for what it carries besides the rows. */
  firstAnswer?: Answer;
  /** The `key` of the query that the rows answer. */
  answeredKey?: string;
  /** The count of `failedChanges` when page 1 was asked for. */
  lostBefore?: number;
  /**
   * - unknown: no load has ended yet, or the last was abandoned, so having no rows tells nothing.
   * - failed: page 1 could not be had.
   */
  status: 'unknown' | 'refreshing' | 'loadingMore' | 'settled' | 'failed';
};

/** A list that is paged by a cursor says `hasMore` in place of `total`. */
export type Page<Row> = Partial<ListOf<Row>> & { hasMore?: boolean };

export type PageSource<Row, Answer> = {
  /** Tells one query from another. */
  key: string;
  /** The same without the search: the rows of another `subject` never stay. */
  subject: string;
  ask: (
    place: { page: number } | { after: Id },
    resolve: (answer: Answer) => void,
    reject: (failure: Failure) => void,
    isUnseen?: boolean,
  ) => void;
  /** Finds rows and total in what the request resolves with; mostly `(reply) => reply.data`. */
  pageOf: (answer: Answer) => Page<Row>;
  /** Without it, rows are known by their position. */
  idOf?: (row: Row) => Id;
  /** Pages by a cursor: in place of `page`, `after` is sent, with this value of the last row. */
  cursorOf?: (row: Row) => Id;
  /** Rows come only at the top and stay, as in a conversation: a reload keeps the older pages. Needs `idOf`. */
  onlyGrows?: boolean;
  /** Follows every page that was taken. */
  onAnswer?: (answer: Answer, page: number) => void;
  /** Follows a page that could not be had; not one that was cancelled or replaced. */
  onFailure?: () => void;
};

/** The rows of a query, page by page. Screens use it through `usePagedList`. */
export function pagedList<Row, Answer>(source: PageSource<Row, Answer>) {
  const empty: PagedState<Row, Answer> = { rows: [], total: 0, hasMore: false, status: 'unknown' };
  const state = observable(empty);
  const update = (change: Partial<typeof empty>) => state.set({ ...state.get(), ...change });
  let pageSize = 0;
  /** How many of the server's rows have been read. A deleted row moves the later ones up, into pages already read. */
  let position = 0;
  let latestLoad = 0;

  /** The rows that stay under a new page 1: those that it reaches. Else there would be a gap. */
  function rowsUnder(latest: Row[]) {
    const { onlyGrows, idOf, key } = source;
    const { rows, answeredKey } = state.get();
    const oldest = latest.at(-1);
    if (!onlyGrows || !idOf || !oldest || answeredKey !== key) return [];
    return rows.some((row) => sameId(idOf(row), idOf(oldest))) ? rows : [];
  }

  function withUnseen(shown: Row[], more: Row[]) {
    const { idOf } = source;
    if (!idOf) return [...shown, ...more];
    const seen = new Set(shown.map((row) => String(idOf(row))));
    return [...shown, ...more.filter((row) => !seen.has(String(idOf(row))) && seen.add(String(idOf(row))))];
  }

  function load(status: 'refreshing' | 'loadingMore', isUnseen = false) {
    const { ask, pageOf, idOf, cursorOf, key } = source;
    const isFirst = status === 'refreshing';
    const page = isFirst ? 1 : Math.floor(position / pageSize) + 1;
    const last = isFirst ? undefined : state.get().rows.at(-1);
    const thisLoad = ++latestLoad;
    const lostBefore = failedChanges.get().inDoubt;

    function take(answer: Answer) {
      const given = pageOf(answer);
      const { elements, total } = listOf(given);
      if (isFirst) pageSize = elements.length;
      const unread = isFirst || idOf || cursorOf ? elements : elements.slice(position % pageSize);
      const kept = isFirst ? rowsUnder(elements) : [];
      const rows = isFirst ? withUnseen([], [...elements, ...kept]) : withUnseen(state.get().rows, unread);
      position = kept.length ? position + rows.length - kept.length : page * pageSize;
      update({
        rows,
        total,
        hasMore: elements.length > 0 && (cursorOf ? !!given.hasMore : position < total),
        status: 'settled',
        ...(isFirst && { firstAnswer: answer, answeredKey: key, lostBefore }),
      });
      source.onAnswer?.(answer, page);
    }

    if (!isUnseen) update({ status });
    ask(
      cursorOf ? { after: last ? cursorOf(last) : '' } : { page },
      (answer) => thisLoad === latestLoad && take(answer),
      (failure) => {
        if (thisLoad !== latestLoad || isUnseen) return;
        // Rows of another query would pass for the result of this one.
        const isStale = isFirst && !wasAbandoned(failure) && state.get().answeredKey !== key;
        update({
          status: !isFirst ? 'settled' : wasAbandoned(failure) ? 'unknown' : 'failed',
          ...(isStale && { rows: [], total: 0, hasMore: false }),
        });
        if (!wasAbandoned(failure)) source.onFailure?.();
      },
      isUnseen,
    );
  }

  /** The load that shows, if one is on its way. */
  function shownLoad() {
    const { status } = state.get();
    return status === 'refreshing' || status === 'loadingMore' ? status : undefined;
  }

  function loadMore() {
    const { hasMore, answeredKey } = state.get();
    if (hasMore && answeredKey === source.key && !shownLoad()) load('loadingMore');
  }

  /** A reply that was asked for before a change would undo it, so it is asked for again; a renewal is dropped. */
  function noteChange(change: Partial<typeof empty>) {
    update(change);
    latestLoad++;
    const status = shownLoad();
    if (status) load(status);
  }

  /** Replaces each row by what `change` makes of it. Rows that become the same record show once. */
  const patch = (change: (row: Row) => Row) => noteChange({ rows: withUnseen([], state.get().rows.map(change)) });

  /** One row as it is now. Null when it is not on its page: it was moved or deleted. Nothing when that was not told. */
  function readRow(id: Id, page = pageWith(id)) {
    const { ask, pageOf, idOf } = source;
    const isIt = (row: Row) => sameId(idOf?.(row), id);
    return new Promise<Row | null | undefined>((end) => {
      if (page === undefined) return end(undefined);
      const take = (answer: Answer) => {
        const latest = listOf(pageOf(answer)).elements.find(isIt);
        if (latest) patch((row) => (isIt(row) ? latest : row));
        end(latest ?? null);
      };
      ask({ page }, take, () => end(undefined));
    });
  }

  function pageWith(id: Id) {
    const index = state.get().rows.findIndex((row) => sameId(source.idOf?.(row), id));
    return index < 0 ? undefined : Math.floor(index / pageSize) + 1;
  }

  /** The same, wherever the row has moved to, for a change that needs it: null when no page has it any more. */
  async function findRow(id: Id) {
    const pages = Array.from({ length: Math.ceil(state.get().total / pageSize) }, (_, index) => index + 1);
    for (const page of new Set([pageWith(id) ?? 1, ...pages])) {
      const found = await readRow(id, page);
      if (found !== null) return found;
    }
    return null;
  }

  return {
    state,
    reload: () => load('refreshing'),

    /** Takes what others have changed, unseen. Where more than the first page was read, the list keeps its rows. */
    renew() {
      if (!shownLoad() && state.get().rows.length <= pageSize) load('refreshing', true);
    },

    /** Reads one row again, for a change whose outcome only the server knows. The list stays at its place. */
    reloadRow: (id: Id) => void readRow(id),

    findRow,

    loadMore,

    /** Takes the current settings. A new query loads at once. */
    follow(next: typeof source) {
      const before = source;
      source = next;
      if (next.subject !== before.subject) state.set(empty);
      if (next.key !== before.key) load('refreshing');
    },

    clear() {
      latestLoad++;
      state.set(empty);
    },

    patch,

    /** Drops rows that were deleted on the server. */
    remove(isGone: (row: Row) => boolean) {
      const { rows, total } = state.get();
      const kept = rows.filter((row) => !isGone(row));
      position -= rows.length - kept.length;
      noteChange({ rows: kept, total: total - (rows.length - kept.length) });
    },

    /** Adds a new first row. One that is there already keeps its place. */
    prepend(row: Row) {
      const { rows, total } = state.get();
      if (withUnseen(rows, [row]).length === rows.length) return;
      position += 1;
      noteChange({ rows: [row, ...rows], total: total + 1 });
    },
  };
}
