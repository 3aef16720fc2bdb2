import { showAlert } from '@/services/alerts';
import { Actions, dispatch, store } from '@/store';
import type { UserRecord } from '@/store/accounts/types';

type User = Partial<Pick<UserRecord, 'usr_ridi8ru_status'>> | null;

export const NOT_SET_UP =
  'You have not set up your profile for buy now, pay later. You can use this feature after you have set it up';
export const PENDING = 'Sorry but your Buy Now, Pay later account is currently pending approval';

/** Whatever is neither 0 nor 2 waits for approval, a missing status too. */
export function payLaterStatusOf(user: User) {
  const status = String(user?.usr_ridi8ru_status);
  return status === '0' ? 'notSetUp' : status === '2' ? 'approved' : 'pending';
}

/** Asks for the profile again while it is not approved: that may have changed since. `onKnown` follows the answer. */
export function refreshPayLaterStatus(onKnown?: () => void) {
  if (payLaterStatusOf(store.getState().profileReducer.data) !== 'approved')
    dispatch(Actions.getProfileWatcher({}, onKnown, onKnown));
}

/** Makes an action that only an approved account may take. Any other is told why not. */
export const onceApproved =
  (user: User, action: () => void, notSetUpText = NOT_SET_UP) =>
  () => {
    const status = payLaterStatusOf(user);
    if (status === 'approved') action();
    else showAlert('Info', status === 'notSetUp' ? notSetUpText : PENDING);
  };
