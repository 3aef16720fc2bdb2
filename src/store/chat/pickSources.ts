import { prescriberConnectListWatcher } from '../prescribers/connections';
import { pickSource, titled } from '../usePickList';
import { getUserGroupsWatcher } from './groups';

export const userGroupSource = pickSource({
  request: getUserGroupsWatcher,
  query: { limit: '-1' },
  itemsOf: (data) => titled(data?.elements, 'ug_id', 'ug_name'),
  emptyText: 'You have not created any groups!',
});

/** Whom a prescriber can put into a group, by user id. */
export const groupCandidateSource = pickSource({
  request: prescriberConnectListWatcher,
  query: { limit: 20, status: 'accepted', search: '' },
  itemsOf: (data) => titled(data?.elements, 'request_user_id', 'name'),
  isPaged: true,
  emptyText: 'No practitioners connected yet!',
  waitingText: 'Please wait while practitioners are loading...',
});
