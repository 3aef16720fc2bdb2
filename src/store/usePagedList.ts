import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import type { RequestCreator } from './creators';
import { pagedList } from './pagedList';
import { dispatch } from './store';

type Settings<Query, Answer, Row> = {
  request: RequestCreator<Query, Answer>;
  /** Everything that is sent except the page. A new query is a new list, and loads at once. */
  query: NoInfer<Omit<Query, 'page'>>;
  /** Finds rows and total in what the request resolves with; mostly `(reply) => reply.data`. */
  pageOf: (answer: Answer) => ListOf<Row>;
  /** Without it, rows are known by their position. */
  idOf?: (row: Row) => Id;
};

/** A list that the server gives page by page. The first load is the screen's: `<Screen load={list.reload}>`. */
export function usePagedList<Query extends { page?: number }, Answer, Row>({
  request,
  query,
  pageOf,
  idOf,
}: Settings<Query, Answer, Row>) {
  const key = JSON.stringify(query);
  const create = () => ({
    key,
    list: pagedList({
      pageOf,
      idOf,
      ask: (page, ...callbacks) => dispatch(request({ ...query, page } as Query, ...callbacks)),
    }),
  });
  const [current, setCurrent] = useState(create);
  if (current.key !== key) setCurrent(create());

  const { list } = current;
  const loaded = useRef(list);
  useEffect(() => {
    if (loaded.current !== list) list.reload();
    loaded.current = list;
  }, [list]);

  const { state, ...handles } = list;
  const shown = useSyncExternalStore(state.subscribe, state.get);
  return {
    ...shown,
    ...handles,
    idOf,
    /** For `Screen`: no loading overlay while the list's own pull-to-refresh spinner turns. */
    showsLoader: shown.status !== 'refreshing',
  };
}
