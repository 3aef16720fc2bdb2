import { useState } from 'react';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, useSave } from '@/store';
import type { ClientDirectoryItem, ClientDirectoryQuery, ClientGroupRecord, ClientStatus } from '@/store/clients/types';

type Filter = Pick<ClientDirectoryQuery, 'search' | 'alpha_search' | 'filter_group'>;

export const groupFilterOf = (groups: ClientGroupRecord[]) => groups.map((group) => group.cl_grp_id).join(',');

/** The active or the deleted clients. `draft` is what the user has entered, but not applied: any reload takes it. */
export function useClientList(status: ClientStatus, draft?: Partial<Filter>) {
  const isActive = status === 'active';
  const [filter, setFilter] = useState<Filter>({ search: '', alpha_search: '', ...(isActive && { filter_group: '' }) });
  const saveStatus = useSave(Actions.clientUpdateStatusWatcher);
  const list = usePagedList({
    request: Actions.clientDirectoryWatcher,
    query: { ...filter, status, 'request-from': 'app' },
    searchKeys: ['search', 'alpha_search', 'filter_group'],
    pageOf: (reply) => reply.data,
    idOf: (client) => client.id,
  });

  function narrow(change?: Partial<Filter>) {
    const next = { ...filter, ...draft, ...change };
    // A new query loads by itself.
    if (JSON.stringify(next) === JSON.stringify(filter)) list.reload();
    else setFilter(next);
  }

  function move({ id }: ClientDirectoryItem, onMoved?: () => void) {
    saveStatus({ elementId: id, status: isActive ? 'inactive' : 'active' }, () => {
      // At once, so that a reload that fails does not leave the row behind.
      list.remove((client) => client.id === id);
      list.reload();
      onMoved?.();
    });
  }

  return {
    ...list,
    reload: () => narrow(),
    narrow,
    letters: { chosen: filter.alpha_search, onChoose: (alpha_search: string) => narrow({ alpha_search }) },
    /** Trashes an active client, or restores a deleted one. */
    askToMove: (client: ClientDirectoryItem, onMoved?: () => void) =>
      askYesOrNo('Warning', `Are you sure you want to ${isActive ? 'trash' : 'restore'} this client?`, () =>
        move(client, onMoved),
      ),
  };
}
