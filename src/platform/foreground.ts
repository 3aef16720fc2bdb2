import { AppState } from 'react-native';

/** Runs what takes the user out of the app, and settles when they are back in it. */
export function untilBack(leave: () => Promise<unknown>) {
  return new Promise<void>((resolve, reject) => {
    let wasAway = false;
    const watch = AppState.addEventListener('change', (state) => {
      if (state !== 'active') wasAway = true;
      else if (wasAway) {
        watch.remove();
        resolve();
      }
    });
    leave().catch((error) => {
      watch.remove();
      reject(error);
    });
  });
}
