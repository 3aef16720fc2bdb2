// Aids for development. Only the browser build has them, and only against the local back end.

type Opener = (route: never, params: never) => void;

/** Lets the flow tests open any route, and ask which one is on top. */
export function offerRoutesToTests(_open: Opener, _currentRoute: () => object | undefined) {}

/** Lets the flow tests read the store. */
export function offerStateToTests(_storeState: () => object) {}

/** For the address "/?kit" the empty text, for "/?kit=name" that name, else null. */
export const askedKitSection = (): string | null => null;
