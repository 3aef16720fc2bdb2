import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useSyncExternalStore } from 'react';

/** A sheet's content is drawn at the root, outside its screen, so the sheet passes the answer on. */
export const SheetIsOnTop = createContext(true);

/** Whether the screen that holds the component is the one shown. True outside any screen. */
export function useIsOnTop() {
  const navigation = use(NavigationContext);
  const isSheetOnTop = use(SheetIsOnTop);
  const subscribe = (onChange: () => void) => {
    const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true) && isSheetOnTop;
}
