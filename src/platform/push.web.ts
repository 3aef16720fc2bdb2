// Nothing is delivered to a browser. Against the local back end it takes made-up notifications: one that starts the
// app as JSON in the address ("/?push=…"), and later ones as "push-opened" events.
import { IS_LOCAL_BACKEND } from '@/constants/config';
import type * as Native from './push';

export const askPermission: typeof Native.askPermission = async () => {};

export const deviceToken: typeof Native.deviceToken = async () => '';

export const firstPush: typeof Native.firstPush = () =>
  IS_LOCAL_BACKEND ? JSON.parse(new URLSearchParams(location.search).get('push') ?? 'null') : null;

export const onPushOpened: typeof Native.onPushOpened = (tell) => {
  const listener = (event: Event) => tell((event as CustomEvent<Native.Push>).detail);
  if (IS_LOCAL_BACKEND) addEventListener('push-opened', listener);
  return () => removeEventListener('push-opened', listener);
};

export const removeFromTray: typeof Native.removeFromTray = async () => {};

export const emptyTray: typeof Native.emptyTray = async () => {};

export const createChannel: typeof Native.createChannel = async () => {};

export const showInForeground: typeof Native.showInForeground = () => () => {};
