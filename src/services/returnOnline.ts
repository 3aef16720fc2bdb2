import { onForeground } from '@/platform/foreground';
import { isNetworkConnected, onConnected } from '@/platform/network';

/** Tells of each return to the app, and again when a connection that was away then is back. */
export function onReturnOnline(tell: () => void) {
  let wasOffline = false;
  const stopWatching = onForeground(async () => {
    tell();
    wasOffline = !(await isNetworkConnected());
  });
  const stopListening = onConnected(() => {
    if (wasOffline) tell();
    wasOffline = false;
  });
  return () => [stopWatching, stopListening].forEach((stop) => stop());
}
