/*
 * Offers the client groups as a pick list, built from `cl_grp_id` and `cl_grp_name`.
 */
import { type Choice, pickSource, titled } from '../usePickList';
import { clientGroupListingWatcher } from './operations';
import type { ClientGroupRecord } from './types';

export type ClientGroupChoice = ClientGroupRecord & Choice;

/**
 * Here `limit` is the number -1, not text as for the user groups.
 */
export const clientGroupSource = pickSource({
  request: clientGroupListingWatcher,
  query: { limit: -1 },
  itemsOf: (data) => titled(data.elements, 'cl_grp_id', 'cl_grp_name'),
  emptyText: 'No group available!',
  waitingText: 'Please wait... Groups are loading...',
});
