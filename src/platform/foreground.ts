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

export const isInForeground = () => !['background', 'inactive'].includes(AppState.currentState);

/** Tells of each return to the app, until the returned function is called. */
export function onForeground(tell: () => void) {
  let wasAway = !isInForeground();
  const watch = AppState.addEventListener('change', (state) => {
    if (wasAway && state === 'active') tell();
    wasAway = state !== 'active';
  });
  return () => watch.remove();
}
