import { AppState } from 'react-native';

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

const nextReturn = () =>
  new Promise<void>((resolve) => {
    const stop = onForeground(() => {
      stop();
      resolve();
    });
  });

/** Runs what takes the user out of the app, and settles when they are back in it. */
export async function untilBack(leave: () => Promise<unknown>) {
  // Android opens no page from the background.
  if (!isInForeground()) await nextReturn();
  const isBack = nextReturn();
  await leave();
  await isBack;
}
