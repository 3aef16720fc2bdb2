// Runs before the rest of the app's code is loaded, so that the loading falls into the splash's time.
const SPLASH_TIME = 2000;

export const splashOver = new Promise((resolve) => setTimeout(resolve, SPLASH_TIME));
