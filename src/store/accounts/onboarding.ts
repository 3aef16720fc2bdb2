// Connecting the user's account with a payment provider, on the provider's own page.
import { currentRouteKey } from '@/navigation/openRoute';
import { showMessage } from '@/services/banner';
import { isWebAddress, openPage } from '@/services/links';
import { API } from '@/services/session';
import { dispatch, store } from '../store';
import { getProfileWatcher, ryftOnboardingWatcher } from './operations';

let opening: ReturnType<typeof setTimeout> | undefined;

/** Opens a page after `delay` ms, unless the screen was left, and loads the profile again when the user is back. */
function openPageThenLoadProfile(address: string | undefined, delay: number) {
  if (!isWebAddress(address)) {
    return showMessage('warn', 'INFO', 'The set-up page is not available at the moment. Please try again later.');
  }
  const token = API.getUserToken();
  const routeKey = currentRouteKey();
  // A double tap opens one page.
  clearTimeout(opening);
  opening = setTimeout(async () => {
    if (currentRouteKey() !== routeKey) return;
    const wasOpened = await openPage(address);
    if (wasOpened && API.getUserToken() === token) dispatch(getProfileWatcher({}));
  }, delay);
}

export const connectStripe = () => openPageThenLoadProfile(store.getState().generalReducer.stripeConnectLink, 500);

export const connectRyft = () =>
  void dispatch(ryftOnboardingWatcher({}, ({ data }) => openPageThenLoadProfile(data?.onboardingUrl, 200)));
