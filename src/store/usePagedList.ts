import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { type LoadCreator, unseen } from './creators';
import { useAsker } from './hooks';
import { failedChanges } from './failedChanges';
import { pagedList, type PageSource } from './pagedList';

type Settings<Query, Answer, Row> = Omit<PageSource<Row, Answer>, 'key' | 'subject' | 'ask'> & {
  request: LoadCreator<Query, Answer>;
  /** Everything that is sent except the page. A new query loads at once. */
  query: NoInfer<Omit<Query, 'page' | 'after'>>;
  /** The keys that only narrow the list. When no other has changed, the old rows stay until the new ones come. */
  searchKeys?: NoInfer<keyof Query>[];
};

const SEARCH_KEYS: PropertyKey[] = ['search', 'alpha_search'];

/** A list that the server gives page by page. The first load is the screen's: `<Screen load={list.reload}>`. */
export function usePagedList<Query extends object, Answer, Row>(settings: Settings<Query, Answer, Row>) {
  const { request, query, idOf } = settings;
  const ask = useAsker();
  const searchKeys: PropertyKey[] = settings.searchKeys ?? SEARCH_KEYS;
  const source: PageSource<Row, Answer> = {
    ...settings,
    key: JSON.stringify(query),
    subject: JSON.stringify(Object.entries(query).filter(([name]) => !searchKeys.includes(name))),
    ask(place, resolve, reject, isUnseen) {
      const load = request({ ...query, ...place } as Query, resolve, reject);
      ask(isUnseen ? unseen(load) : load);
    },
  };
  const [list] = useState(() => pagedList(source));
  const { state, follow, ...handles } = list;

  // Before the paint, so that the rows of another subject never show.
  useLayoutEffect(() => follow(source));

  const shown = useSyncExternalStore(state.subscribe, state.get);
  const lostByNow = useSyncExternalStore(failedChanges.subscribe, () => failedChanges.get().inDoubt);

  return {
    ...shown,
    ...handles,
    idOf,
    /** For a `Screen` that does not reload at every focus: there are rows, they answer the current query, and no change has lost its answer since. */
    isFresh:
      shown.rows.length > 0 &&
      shown.answeredKey === source.key &&
      shown.lostBefore === lostByNow &&
      shown.status !== 'unknown' &&
      shown.status !== 'failed',
    /** For `Screen`: no loading overlay while the list's own pull-to-refresh spinner turns. */
    showsLoader: shown.status !== 'refreshing',
  };
}
