import { type Id } from '@/constants/values';
import { type Failure, type ListOf, wasAbandoned } from '@/services/envelope';
import { observable } from '@/services/observable';

export type PagedState<Row, Answer> = {
  rows: Row[];
  total: number;
  /** The answer to page 1, for what it carries besides the rows. */
  firstAnswer?: Answer;
  /** `unknown`: no load has ended yet, or the last was abandoned, so having no rows tells nothing. */
  status: 'unknown' | 'refreshing' | 'loadingMore' | 'settled';
};

export type PageSource<Row, Answer> = {
  ask: (page: number, resolve: (answer: Answer) => void, reject: (failure: Failure) => void) => void;
  pageOf: (answer: Answer) => ListOf<Row>;
  idOf?: (row: Row) => Id;
};

/** The rows of one query, page by page. Screens use it through `usePagedList`. */
export function pagedList<Row, Answer>({ ask, pageOf, idOf }: PageSource<Row, Answer>) {
  const state = observable<PagedState<Row, Answer>>({ rows: [], total: 0, status: 'unknown' });
  const update = (change: Partial<PagedState<Row, Answer>>) => state.set({ ...state.get(), ...change });
  let pageSize = 0;
  /** How many of the server's rows have been read. A deleted row moves the later ones up, into pages already read. */
  let position = 0;
  let latestLoad = 0;

  function withUnseen(shown: Row[], more: Row[]) {
    if (!idOf) return [...shown, ...more];
    const seen = new Set(shown.map((row) => String(idOf(row))));
    return [...shown, ...more.filter((row) => !seen.has(String(idOf(row))) && seen.add(String(idOf(row))))];
  }

  function load(page: number, status: 'refreshing' | 'loadingMore', take: (answer: Answer) => void) {
    const thisLoad = ++latestLoad;
    update({ status });
    ask(
      page,
      (answer) => thisLoad === latestLoad && take(answer),
      (failure) => thisLoad === latestLoad && update({ status: wasAbandoned(failure) ? 'unknown' : 'settled' }),
    );
  }

  return {
    state,

    reload: () =>
      load(1, 'refreshing', (firstAnswer) => {
        const { elements, total } = pageOf(firstAnswer);
        position = pageSize = elements.length;
        update({ rows: withUnseen([], elements), total, firstAnswer, status: 'settled' });
      }),

    loadMore() {
      const { status, total } = state.get();
      if (status === 'refreshing' || status === 'loadingMore' || !pageSize || position >= total) return;
      const page = Math.floor(position / pageSize) + 1;
      load(page, 'loadingMore', (answer) => {
        const { elements, total } = pageOf(answer);
        const unread = idOf ? elements : elements.slice(position % pageSize);
        position = elements.length ? page * pageSize : total;
        update({ rows: withUnseen(state.get().rows, unread), total, status: 'settled' });
      });
    },

    /** Replaces each row by what `change` makes of it. Rows that become the same record show once. */
    patch: (change: (row: Row) => Row) => update({ rows: withUnseen([], state.get().rows.map(change)) }),

    /** Drops rows that were deleted on the server. */
    remove(isGone: (row: Row) => boolean) {
      const { rows, total } = state.get();
      const kept = rows.filter((row) => !isGone(row));
      position -= rows.length - kept.length;
      update({ rows: kept, total: total - (rows.length - kept.length) });
    },

    prepend(row: Row) {
      const { rows, total } = state.get();
      position += 1;
      update({ rows: withUnseen([row], rows), total: total + 1 });
    },
  };
}
