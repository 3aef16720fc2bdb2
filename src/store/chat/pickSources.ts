/*
 * Offers the user's own groups as a pick list, asked for with the text limit '-1'.
 */
import { pickSource, titled } from '../usePickList';
import { getUserGroupsWatcher } from './groups';

export const userGroupSource = pickSource({
  request: getUserGroupsWatcher,
  query: { limit: '-1' },
  itemsOf: (data) => titled(data?.elements, 'ug_id', 'ug_name'),
  emptyText: 'You have not created any groups!',
});
