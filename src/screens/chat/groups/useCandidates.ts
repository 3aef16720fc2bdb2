import { useRef } from 'react';
import { Actions, usePagedList } from '@/store';
import { titled } from '@/store/usePickList';

/** Whom a prescriber can put into a group, by user id. */
export function useCandidates() {
  const onEnd = useRef<() => void>(undefined);
  function tellOfEnd() {
    onEnd.current?.();
    onEnd.current = undefined;
  }
  const { rows, status, reload, loadMore } = usePagedList({
    request: Actions.prescriberConnectListWatcher,
    query: { limit: 20, status: 'accepted', search: '' },
    pageOf: (reply) => reply.data,
    idOf: (practitioner) => practitioner.request_user_id,
    onAnswer: tellOfEnd,
    onFailure: tellOfEnd,
  });

  return {
    reload,
    field: {
      items: titled(rows, 'request_user_id', 'name'),
      noItemsMessage:
        status === 'settled' ? 'No practitioners connected yet!' : 'Please wait while practitioners are loading...',
      hasFailed: status === 'failed' && rows.length === 0,
      isLoading: status === 'refreshing' && rows.length === 0,
      onLoadData(done: () => void) {
        onEnd.current = done;
        reload();
      },
      loadingDynamicData: status === 'loadingMore',
      onEndReached: loadMore,
    },
  };
}
