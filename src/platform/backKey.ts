import { BackHandler } from 'react-native';

/** Hears the back key until the returned function is called. Only the latest listener hears it. */
export function onBackKey(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}

/** Says what the key does while nobody listens. On Android the navigator sees to that itself. */
export function setBackKeyDefault(_goBack: () => void) {}
