import { getNetworkStateAsync } from 'expo-network';

/** Never rejects: a state that cannot be told counts as offline. */
export const isNetworkConnected = () =>
  getNetworkStateAsync().then(
    (state) => state.isConnected === true,
    () => false,
  );
