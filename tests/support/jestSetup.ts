import 'react-native-gesture-handler/jestSetup';
import { setUpTests } from 'react-native-reanimated';

setUpTests();

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-notifications', () => ({ dismissAllNotificationsAsync() {} }));
jest.mock('@/platform/network', () => ({ isNetworkConnected: jest.fn(async () => true), onConnected: () => () => {} }));
jest.mock('@/platform/secrets', () => {
  const secrets = new Map<string, string>();
  return {
    getSecret: async (name: string) => secrets.get(name) ?? null,
    setSecret: async (name: string, value: string) => void secrets.set(name, value),
    removeSecret: async (name: string) => void secrets.delete(name),
  };
});
