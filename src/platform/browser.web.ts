/*
 * Opens addresses in new browser windows; the visiting functions also wait until that window is
 * closed. A blocked window rejects their promise.
 */
import type * as Native from './browser';

function open(address: string, features?: string) {
  // With "noopener" a blocked page could not be told from one that opened.
  const page = window.open(address, '_blank', features);
  if (!page) throw new Error('The browser blocked the page');
  return page;
}

async function untilClosed(page: Window) {
  // Asks every 200 ms, as a page of another origin sends its opener no event on closing.
  while (!page.closed) await new Promise((resolve) => setTimeout(resolve, 200));
}

function openTab(address: string) {
  const page = open(address);
  // Cuts the page's way back to the app, while `page` can still be asked whether it is closed.
  page.opener = null;
  return page;
}

export const openInSystemBrowser: typeof Native.openInSystemBrowser = async (address) => void openTab(address);

export const visitSystemBrowser: typeof Native.visitSystemBrowser = async (address) => untilClosed(openTab(address));

export const openInAppBrowser: typeof Native.openInAppBrowser = async (address) =>
  untilClosed(open(address, 'popup,width=480,height=760'));
