import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  ClientSubscriptionRecord,
  ClientSubscriptionSendRequest,
  SubscriptionIntervalOption,
  SubscriptionListRequest,
  SubscriptionPaymentsAnswer,
  SubscriptionPaymentsRequest,
} from './types';

export const clientSubscriptionIntervalActionWatcher = load<Empty, SubscriptionIntervalOption[]>()({
  stem: 'GET_CLIENT_SUBSCRIPTION_INTERVALS',
  path: API_URL.GET_CLIENT_SUBSCRIPTION_INTERVAL,
});
export const {
  watcher: clientSubscriptionIntervalWatcher,
  success: clientSubscriptionIntervalSuccess,
  error: clientSubscriptionIntervalError,
} = clientSubscriptionIntervalActionWatcher;

export const clientSubscriptionSendActionWatcher = change<ClientSubscriptionSendRequest>()({
  stem: 'GET_CLIENT_SUBSCRIPTION_SEND',
  path: API_URL.SEND_CLIENT_SUBSCRIPTION,
  foundIn: 'your subscriptions',
});
export const {
  watcher: clientSubscriptionSendWatcher,
  success: clientSubscriptionSendSuccess,
  error: clientSubscriptionSendError,
} = clientSubscriptionSendActionWatcher;

export const clientSubscriptionListActionWatcher = load<SubscriptionListRequest, ListOf<ClientSubscriptionRecord>>()({
  stem: 'GET_CLIENT_SUBSCRIPTION_LIST',
  path: API_URL.GET_CLIENT_SUBSCRIPTION_LIST,
});
export const {
  watcher: clientSubscriptionListWatcher,
  success: clientSubscriptionListSuccess,
  error: clientSubscriptionListError,
} = clientSubscriptionListActionWatcher;

/** Ends an active subscription, and removes any other. */
export const clientSubscriptionCancelActionWatcher = change<{ elementId: Id }>()({
  stem: 'GET_CLIENT_SUBSCRIPTION_CANCEL',
  path: API_URL.CANCEL_CLIENT_SUBSCRIPTION,
});
export const {
  watcher: clientSubscriptionCancelWatcher,
  success: clientSubscriptionCancelSuccess,
  error: clientSubscriptionCancelError,
} = clientSubscriptionCancelActionWatcher;

export const clientSubscriptionPaymentsActionWatcher = load<SubscriptionPaymentsRequest, SubscriptionPaymentsAnswer>()({
  stem: 'GET_CLIENT_SUBSCRIPTION_PAYMENTS',
  path: API_URL.GET_CLIENT_SUBSCRIPTION_PAYMENTS,
});
export const {
  watcher: clientSubscriptionPaymentsWatcher,
  success: clientSubscriptionPaymentsSuccess,
  error: clientSubscriptionPaymentsError,
} = clientSubscriptionPaymentsActionWatcher;
