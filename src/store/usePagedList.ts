import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { sameId } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import type { RequestCreator } from './creators';
import { useDispatchWhileOpen } from './hooks';
import { pagedList, type PageSource } from './pagedList';

type Settings<Query, Answer, Row> = Omit<PageSource<Row, Answer>, 'key' | 'subject' | 'ask'> & {
  request: RequestCreator<Query, Answer>;
  /** Everything that is sent except the page. A new query loads at once. */
  query: NoInfer<Omit<Query, 'page' | 'after'>>;
  /** The keys that only narrow the list. When no other has changed, the old rows stay until the new ones come. */
  searchKeys?: NoInfer<keyof Query>[];
  /** Where a slice takes the answers and changes the rows: what it holds, which is then what shows. Needs `idOf`. */
  held?: ListOf<NoInfer<Row>>;
};

const SEARCH_KEYS: PropertyKey[] = ['search', 'alpha_search'];

/** For each request with `held` rows, the list whose answer its slice took last. */
const holders = new WeakMap<object, { clear(): void }>();

/** A list that the server gives page by page. The first load is the screen's: `<Screen load={list.reload}>`. */
export function usePagedList<Query extends object, Answer, Row>(settings: Settings<Query, Answer, Row>) {
  const { request, query, held, idOf } = settings;
  const dispatch = useDispatchWhileOpen();
  const searchKeys: PropertyKey[] = settings.searchKeys ?? SEARCH_KEYS;
  const source: PageSource<Row, Answer> = {
    ...settings,
    key: JSON.stringify(query),
    subject: JSON.stringify(Object.entries(query).filter(([name]) => !searchKeys.includes(name))),
    ask: (place, ...callbacks) => dispatch(request({ ...query, ...place } as Query, ...callbacks)),
  };
  const [list] = useState(() => pagedList(source));
  const { state, follow, ...handles } = list;

  function onAnswer(answer: Answer, page: number) {
    if (held && holders.get(request) !== list) {
      // Else the other list would show this one's rows as its own.
      holders.get(request)?.clear();
      holders.set(request, list);
    }
    settings.onAnswer?.(answer, page);
  }
  // Before the paint, so that the rows of another subject never show.
  useLayoutEffect(() => follow({ ...source, onAnswer }));

  const own = useSyncExternalStore(state.subscribe, state.get);
  const shown = held && own.answeredKey ? { ...own, rows: held.elements, total: held.total } : own;

  function loadMore() {
    // Rows that the slice has dropped move the later ones up.
    if (held && idOf && own.status === 'settled' && held.elements.length < own.rows.length) {
      list.remove((row) => !held.elements.some((kept) => sameId(idOf(kept), idOf(row))));
    }
    list.loadMore();
  }

  return {
    ...shown,
    ...handles,
    loadMore,
    idOf,
    /** For a `Screen` that does not reload at every focus: there are rows, and they answer the current query. */
    isFresh:
      shown.rows.length > 0 &&
      shown.answeredKey === source.key &&
      shown.status !== 'unknown' &&
      shown.status !== 'failed',
    /** For `Screen`: no loading overlay while the list's own pull-to-refresh spinner turns. */
    showsLoader: shown.status !== 'refreshing',
  };
}
