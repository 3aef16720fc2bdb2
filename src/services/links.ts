import { openInAppBrowser, openInSystemBrowser, visitSystemBrowser } from '@/platform/browser';

type Address = string | null | undefined;

/** Addresses come from the server, and other schemes ("javascript:", "intent:", "file:") do more than show a page. */
export const isWebAddress = (address: Address): address is string => /^https?:\/\/\S/i.test(address ?? '');

const opener = (open: (address: string) => Promise<void>) => async (address: Address) =>
  isWebAddress(address) &&
  open(address).then(
    () => true,
    () => false,
  );

/** Opens a page outside the app. False when nothing opened. */
export const openOutside = opener(openInSystemBrowser);

/** Opens a page in the in-app browser and settles when the user is back. False when nothing opened. */
export const openPage = opener(openInAppBrowser);

/** Like `openOutside`, but settles when the user is back. */
export const openOutsideUntilBack = opener(visitSystemBrowser);

/** The file name at the end of an address. */
export function fileNameIn(address: Address) {
  const name = /([^/?#]*)(?:[?#].*)?$/.exec(address ?? '')?.[1] ?? '';
  try {
    return decodeURIComponent(name);
  } catch {
    // A "%" that stands for itself.
    return name;
  }
}
