import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOnTop } from '@/navigation/hooks';
import { onReturnOnline } from '@/services/returnOnline';
import { useIsCovered } from '../overlay/Overlay';

/**
 * For what others change, such as a list: `useRenewal(list.renew)` runs after each return to the app. Under another
 * screen, a sheet, a question or a save it waits until that has gone.
 */
export function useRenewal(renew: () => void) {
  const isOnTop = useIsOnTop();
  const isInSight = !useIsCovered() && isOnTop;
  const isDue = useRef(false);
  const renewIfDue = useEffectEvent(() => {
    if (!isDue.current || !isInSight) return;
    isDue.current = false;
    renew();
  });

  useEffect(() => {
    const onReturn = () => {
      isDue.current = true;
      renewIfDue();
    };
    return onReturnOnline(onReturn);
  }, []);
  useEffect(() => renewIfDue(), [isInSight]);
}
