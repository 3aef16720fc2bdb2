// The ways out of the signed-in screens that the user chooses. One that fails leaves the user where they are.
import { StorageKey } from '@/constants/Constants';
import { resetRoot } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { storage } from '@/platform/storage';
import { askYesOrNo } from '@/services/alerts';
import { logProblem } from '@/services/log';
import { useSave } from '../hooks';
import { deactiveAccountWatcher, logoutWatcher } from './operations';

function leaveSignedOut() {
  // Whoever signs in next is offered the account verification again.
  storage.setItem(StorageKey.VERIFY_ACCOUNT_POPUP, '0').catch((error) => logProblem('A flag was not stored', error));
  resetRoot(Routes.NOT_AUTHENTICATED);
}

export function useSignOut() {
  const logOut = useSave(logoutWatcher);
  const deactivate = useSave(deactiveAccountWatcher);
  return {
    askToLogOut: () => askYesOrNo('Logout', 'Are you sure you want to logout?', () => logOut({}, leaveSignedOut)),
    /** Asks nothing: the caller has had the password confirmed. */
    deleteAccount: () => deactivate({}, leaveSignedOut),
  };
}
