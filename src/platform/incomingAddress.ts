import { Linking } from 'react-native';

/** Tells of each address of the app's own scheme that reaches it, until the returned function is called. */
export function onIncomingAddress(tell: (address: string) => void) {
  const watch = Linking.addEventListener('url', ({ url }) => tell(url));
  return () => watch.remove();
}
