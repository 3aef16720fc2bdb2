import AsyncStorage from '@react-native-async-storage/async-storage';

/** The key-value store. Secrets go to `secrets.ts`. */
export const storage = AsyncStorage;
