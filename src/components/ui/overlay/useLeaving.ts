import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, use, useEffect } from 'react';
import { guardPlace, leavePlace } from '@/services/leaving';

/** The sheet that holds the component. Outside any sheet it is the screen's. */
export const SheetPlace = createContext<string | undefined>(undefined);

function usePlace() {
  const routeKey = use(NavigationRouteContext)?.key;
  return use(SheetPlace) ?? routeKey;
}

/** While a field holds what can't be given again, its screen or sheet asks before it is left. */
export function useIrreplaceable(isHeld: boolean, question?: string) {
  const place = usePlace();
  useEffect(() => (isHeld ? guardPlace(place, question) : undefined), [isHeld, place, question]);
}

/** For a button of one's own that leaves a sheet or its form: `leaving(close)`. */
export function useLeaving() {
  const place = usePlace();
  return (leave: () => void) => leavePlace(place, leave);
}
