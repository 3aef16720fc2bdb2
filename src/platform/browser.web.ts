import type * as Native from './browser';

export const openInSystemBrowser: typeof Native.openInSystemBrowser = async (address) => {
  // With "noopener" a blocked page could not be told from one that opened.
  const page = window.open(address, '_blank');
  if (!page) throw new Error('The browser blocked the page');
  page.opener = null;
};

export const openInAppBrowser: typeof Native.openInAppBrowser = async (address) => {
  const page = window.open(address, '_blank', 'popup,width=480,height=760');
  if (!page) throw new Error('The browser blocked the page');
  while (!page.closed) await new Promise((resolve) => setTimeout(resolve, 200));
};
