import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { onSignOut } from '@/services/session';
import { logoutSuccess } from './accounts/operations';
import * as slices from './slices';
import { requestWorker } from './requestWorker';

const rootReducer = combineReducers({ ...slices });

export type RootState = ReturnType<typeof rootReducer>;

export const store = legacy_createStore(rootReducer, undefined, applyMiddleware(requestWorker));

/** For loads and what stays inside the app. A change doesn't fit: it goes through `useSave`, which holds its screen. */
export const dispatch = (action: { type: string; isChange?: undefined }) => void store.dispatch(action);

// Every slice answers this action by forgetting what belonged to the account.
onSignOut(() => dispatch(logoutSuccess(null)));
