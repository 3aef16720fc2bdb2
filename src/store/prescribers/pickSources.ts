import { pickSource, titled } from '../usePickList';
import { prescriberConnectListWatcher } from './connections';

/** A practitioner's accepted connections. An item's `id` is the connection's; what is sent is its `prescriber_id`. */
export const connectedPrescriberSource = pickSource({
  request: prescriberConnectListWatcher,
  query: { limit: -1, status: 'accepted' },
  itemsOf: (data) => titled(data.elements, 'id', 'name'),
});
