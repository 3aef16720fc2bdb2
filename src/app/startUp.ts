// Runs before the rest of the app's code is loaded, so that the loading falls into the splash's time.
import { readStoredUser } from '@/services/session';

const SPLASH_TIME = 2000;

/** `USER` as it was when the app started. */
export const storedUser = readStoredUser();

export const splashOver = storedUser.then(() => new Promise((resolve) => setTimeout(resolve, SPLASH_TIME)));
