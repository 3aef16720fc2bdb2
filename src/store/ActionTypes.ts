/*
 * Builds the names of the store's actions twice from the same lists: as types for the compiler and
 * as an object for running code. A new stem therefore brings its three actions with it.
 */
import { STEMS } from './stems';

/** Changes of the store that involve no request, whatever their endings suggest. */
const LOCAL_TYPES = [
  'SCREEN_LOADER_START',
  'SCREEN_LOADER_FINISH',
  'SCREEN_LOADER_CLEAR',
  'CANCEL_ACTIVE_REQUESTS',
  'NOTIFICATION_DATA',
  'SET_FCM_TOKEN',
  'UPDATE_API_APP_VERSION_INFO',
  'UPDATE_VERSION_WARNING_CLOSED',
  'SET_HOME_CALENDAR_DATA',
  'CLEAR_MILESTONE_NOTIFICATIONS_WATCHER',
  'PRESCRIBER_PHARMACIES_SEARCH_CHANGE',
  'PRODUCT_PRESCRIPTION_SEARCH_CHANGE',
  'PRESCRIPTION_REQUESTS_SEARCH_CHANGE',
  'TREATMENT_SELECTION_SUCCESS',
] as const;

const ENDINGS = ['WATCHER', 'SUCCESS', 'FAILURE'] as const;

export type Stem = (typeof STEMS)[number];
export type ActionType = `${Stem}_${(typeof ENDINGS)[number]}` | (typeof LOCAL_TYPES)[number];

/**
 * A stem "AUTH" gives "AUTH_WATCHER", "AUTH_SUCCESS" and "AUTH_FAILURE"; the local types go in
 * unchanged.
 */
const types = [...STEMS.flatMap((stem) => ENDINGS.map((ending) => `${stem}_${ending}`)), ...LOCAL_TYPES];

/**
 * Each name is its own value. The cast is needed because Object.fromEntries forgets which keys it
 * was given.
 */
export const ActionTypes = Object.fromEntries(types.map((type) => [type, type])) as { [Type in ActionType]: Type };
