import { NavigationContext, useNavigation, useRoute } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import type { ParamsOf, RouteName } from './types';

/** The parameters of the screen's route. The name only tells their type. */
export const useParams = <Name extends RouteName>(_name: Name) => (useRoute().params ?? {}) as ParamsOf<Name>;

/** Gives a header button its handler: the route's row in `routes.ts` calls it from the parameter of that name. */
export function useHeaderAction(parameter: string, handler: () => void) {
  const navigation = useNavigation();
  const latest = useRef(handler);
  useLayoutEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    navigation.setParams({ [parameter]: () => latest.current() } as never);
  }, [navigation, parameter]);
}

/** A sheet's content is drawn at the root, outside its screen, so the sheet passes the answer on. */
export const SheetIsOnTop = createContext(true);

/** Whether the screen that holds the component is the one shown. True outside any screen. */
export function useIsOnTop() {
  const isSheetOnTop = use(SheetIsOnTop);
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true) && isSheetOnTop;
}

/** Runs at each return to the screen: what it has loaded may have changed meanwhile. */
export function useOnReturn(renew: () => void) {
  const isOnTop = useIsOnTop();
  const wasCovered = useRef(false);
  const onReturn = useEffectEvent(renew);
  useEffect(() => {
    if (isOnTop && wasCovered.current) onReturn();
    wasCovered.current = !isOnTop;
  }, [isOnTop]);
}

/** For what follows a load: `whileOnTop(goBack)` does nothing once the user has gone elsewhere. */
export function useWhileOnTop() {
  const navigation = useNavigation();
  return (act: () => void) => () => {
    if (navigation.isFocused()) act();
  };
}
