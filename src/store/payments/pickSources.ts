import { pickSource, titled } from '../usePickList';
import { clientSubscriptionIntervalWatcher } from './subscriptions';

export const intervalSource = pickSource({
  request: clientSubscriptionIntervalWatcher,
  query: {},
  itemsOf: (data) => titled(Array.isArray(data) ? data : [], 'id', 'text'),
  emptyText: 'No data found!',
});
