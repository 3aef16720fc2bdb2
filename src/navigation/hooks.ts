import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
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

/** For what follows a load: `whileOnTop(goBack)` does nothing once the user has gone elsewhere. */
export function useWhileOnTop() {
  const navigation = useNavigation();
  return (act: () => void) => () => {
    if (navigation.isFocused()) act();
  };
}
