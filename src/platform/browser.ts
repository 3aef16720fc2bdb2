import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { untilBack } from './foreground';

export const openInSystemBrowser = (address: string): Promise<void> => Linking.openURL(address);

/** Settles when the user is back in the app. */
export const visitSystemBrowser = (address: string) => untilBack(() => openInSystemBrowser(address));

/**
 * The same. In the app's own task, that means that the page is gone: a tap on the
 * app's icon returns to an open page (see `experimentalLauncherActivity` in app.json).
 */
export const openInAppBrowser = (address: string) => untilBack(() => openBrowserAsync(address, { createTask: false }));
