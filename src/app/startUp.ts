// Runs before the rest of the app's code is loaded, so that the loading falls into the splash's time.
import { readStoredUser } from '@/services/session';

const SPLASH_TIME = 2000;

/** Not the user's record, which would stay in memory after a sign-out. */
export const startedSignedIn = readStoredUser().then(Boolean);

export const splashOver = startedSignedIn.then(() => new Promise((resolve) => setTimeout(resolve, SPLASH_TIME)));
