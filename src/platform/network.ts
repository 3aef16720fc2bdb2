import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** Never rejects: a state that cannot be told counts as offline. */
export const isNetworkConnected = () =>
  getNetworkStateAsync().then(
    (state) => state.isConnected === true,
    () => false,
  );

/** Tells each time the connection is there, until the returned function is called. */
export function onConnected(tell: () => void) {
  const watch = addNetworkStateListener((state) => state.isConnected && tell());
  return () => watch.remove();
}
