import { API_URL } from '@/constants/endpoints';
import { persistUser } from '@/services/session';
import { withPlatform } from '../bodies';
import { load, type Put } from '../operation';
import type { ProfileRequest, ProfileResponse, UserAnswer, UserRecord } from './types';

export const getProfileActionWatcher = load<ProfileRequest, ProfileResponse>()({
  stem: 'GET_PROFILE',
  path: API_URL.GET_PROFILE,
  body: withPlatform,
  // Every screen relies on the user record, also one that covers Home before it has arrived.
  survivesFocus: true,
  keep(data): UserRecord | null {
    if (!data.user) throw new TypeError('The reply holds no user');
    return data.user;
  },
  onSuccess: (data) => persistUser(data.user),
});
export const {
  watcher: getProfileWatcher,
  success: getProfileSuccess,
  error: getProfileError,
} = getProfileActionWatcher;

/** The `onSuccess` of an operation whose reply carries the user record. */
export async function keepUser({ user }: UserAnswer, { put }: { put: Put }) {
  if (!user) return;
  put(getProfileSuccess(user));
  await persistUser(user);
}
