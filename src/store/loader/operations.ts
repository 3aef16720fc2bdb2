import { cancelSourceRequests } from '@/services/RestClient';
import { type ActionType, ActionTypes } from '../ActionTypes';

const signal = (type: ActionType) => Object.assign(() => ({ type, payload: null }), { type });

export const setScreenLoaderStart = signal(ActionTypes.SCREEN_LOADER_START);
export const setScreenLoaderFinish = signal(ActionTypes.SCREEN_LOADER_FINISH);
export const setScreenLoaderClear = signal(ActionTypes.SCREEN_LOADER_CLEAR);

/** Cancels the requests in flight as soon as it is called. Dispatching the action also clears the loader count. */
export function cancelAllActiveRequest() {
  cancelSourceRequests();
  return { type: ActionTypes.CANCEL_ACTIVE_REQUESTS };
}
