import { closeTo } from '@/navigation/openRoute';
import type { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, useReloadAfterFailure } from '@/store';

type Target = typeof Routes.NON_REGISTERED_PRESCRIBER_DASHBOARD | typeof Routes.PROFILE_SETTING;

/** What follows an accepted application: the server's answer, and on "Ok" the way to `target`. */
export function useLeaving(target: Target) {
  // One whose answer was lost may have been taken too: the user must not be asked to apply again.
  useReloadAfterFailure(() => dispatch(Actions.getProfileWatcher({})));
  return ({ message = '' }: { message?: string }) => {
    dispatch(Actions.getProfileWatcher({}));
    showAlert('Info', message, [{ text: 'Ok', onPress: () => closeTo(target) }]);
  };
}
