import { pickSource, titled } from '../usePickList';
import { clientGroupListingWatcher } from './operations';

export const clientGroupSource = pickSource({
  request: clientGroupListingWatcher,
  query: { limit: -1 },
  itemsOf: (data) => titled(data.elements, 'cl_grp_id', 'cl_grp_name'),
  emptyText: 'Please wait... Groups are loading...',
});
