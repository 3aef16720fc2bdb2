import { openBrowserAsync } from 'expo-web-browser';
import { AppState, Linking } from 'react-native';

export const openInSystemBrowser = (address: string): Promise<void> => Linking.openURL(address);

/** Settles when the user is back in the app. */
export function openInAppBrowser(address: string) {
  return new Promise<void>((resolve, reject) => {
    let wasAway = false;
    const watch = AppState.addEventListener('change', (state) => {
      if (state !== 'active') wasAway = true;
      else if (wasAway) {
        watch.remove();
        resolve();
      }
    });
    // In the app's own task, "active again" means that the page is gone.
    openBrowserAsync(address, { createTask: false }).catch((error) => {
      watch.remove();
      reject(error);
    });
  });
}
