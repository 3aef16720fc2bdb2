/*
 * Gives flow tests access to routes and state through `window`, and reads the `kit` parameter from
 * the address, only while the back end is local.
 */
import { IS_LOCAL_BACKEND } from '@/constants/config';
import type * as Native from './devTools';

export const offerRoutesToTests: typeof Native.offerRoutesToTests = (open, currentRoute) => {
  if (!IS_LOCAL_BACKEND) return;
  Object.assign(window, { currentRoute });
  // Tests dispatch a `CustomEvent` with `route` and `params` in its `detail`.
  addEventListener('open-route', (event) => {
    const { route, params } = (event as CustomEvent<Record<'route' | 'params', never>>).detail;
    open(route, params);
  });
};

export const offerStateToTests: typeof Native.offerStateToTests = (storeState) => {
  if (IS_LOCAL_BACKEND) Object.assign(window, { storeState });
};

export const askedKitSection: typeof Native.askedKitSection = () =>
  IS_LOCAL_BACKEND ? new URLSearchParams(location.search).get('kit') : null;
