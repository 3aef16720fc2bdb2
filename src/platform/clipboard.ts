import { setStringAsync } from 'expo-clipboard';

/** False when the device refused. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
