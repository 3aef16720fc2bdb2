import type * as Native from './push';

/** Nothing is delivered to a browser, so there is nothing to allow. */
export const askPermission: typeof Native.askPermission = async () => {};
