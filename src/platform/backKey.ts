import { BackHandler } from 'react-native';

/** Hears the back key until the returned function is called. Only the latest listener hears it. */
export function onBackKey(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}

/**
 * Says what the key does while nobody listens. On Android the navigator sees to that itself, unless `takesOver` says
 * otherwise: call it once the navigator is listening, as the latest listener is asked first.
 */
export function setBackKeyDefault(goBack: () => void, takesOver: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (!takesOver()) return false;
    goBack();
    return true;
  });
  return () => subscription.remove();
}
