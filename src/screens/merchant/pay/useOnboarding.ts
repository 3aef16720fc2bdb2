import { useEffect, useEffectEvent, useRef } from 'react';
import { isOn, showMessage } from '@/constants';
import { ANDROID_CUSTOM_SCHEME } from '@/constants/config';
import { useWhileOnTop } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { onForeground } from '@/platform/foreground';
import { onIncomingAddress } from '@/platform/incomingAddress';
import { openOutsideUntilBack } from '@/services/links';
import { Actions, dispatch, useUser } from '@/store';
import type { UserRecord } from '@/store/accounts/types';

const LINKED = {
  screenTitle: 'Onboarding Successful',
  contentTitle: 'Congratulations',
  contentMessage: 'You are now able to take payments on Nuvela pay!',
};
const FAILED = {
  screenTitle: 'Onboarding Failed',
  contentTitle: 'Failure',
  contentMessage: 'Your registration with yotta pay has failed!',
};

/** The flag can be any value, also an account's name. */
const isLinked = (user: UserRecord | null) => isOn(user?.linked_yotta_account);

/** The round trip to the payment provider, which links the user's bank account. */
export function useOnboarding() {
  const yottaOnboarded = isLinked(useUser());
  /** The provider's page was opened from this screen, and the server has not been asked since. */
  const checkForOnboarding = useRef(false);
  /** The provider has sent the user back. */
  const processForResponseScreen = useRef(false);
  const whileOnTop = useWhileOnTop();

  async function openProvider(address?: string) {
    checkForOnboarding.current = true;
    if (await openOutsideUntilBack(address)) return reloadActiveData();
    checkForOnboarding.current = false;
    showMessage('warn', 'INFO', 'The set-up page is not available at the moment. Please try again later.');
  }

  function initiateYottaOnboarding() {
    const request = { 'request-from': 'app', 'app-uri-scheme': `${ANDROID_CUSTOM_SCHEME}://` } as const;
    dispatch(
      Actions.yottaGenerateOnboardingWatcher(request, ({ data }) => void openProvider(data?.element?.redirectUrl)),
    );
  }

  function reloadActiveData() {
    if (yottaOnboarded) return;
    const wasOpened = checkForOnboarding.current;
    dispatch(
      Actions.getProfileWatcher({ 'check-yotta-onboarding': processForResponseScreen.current }, ({ data }) => {
        checkForOnboarding.current = false;
        // Read only now: the address may arrive after the return to the foreground.
        if (!wasOpened || !processForResponseScreen.current) return;
        processForResponseScreen.current = false;
        whileOnTop(() => openRoute(Routes.YOTTA_RESPONSE_SCREEN, isLinked(data.user) ? LINKED : FAILED))();
      }),
    );
  }

  const onReturn = useEffectEvent(reloadActiveData);
  useEffect(() => onForeground(() => onReturn()), []);
  useEffect(
    () =>
      onIncomingAddress((address) => {
        if (address.includes('yotta/')) processForResponseScreen.current = true;
      }),
    [],
  );

  return { yottaOnboarded, initiateYottaOnboarding, reloadActiveData };
}
