import { useEffect } from 'react';
import { Actions, dispatch, useIsHeld, useStore } from '@/store';
import { screenOfNotification } from './notificationScreens';

/** Opens the screen that a tapped push notification names, also while Home is covered. */
export function useTappedNotification() {
  const data = useStore((state) => state.generalReducer.notificationData);
  const isHeld = useIsHeld();
  useEffect(() => {
    if (data === null || isHeld) return;
    screenOfNotification(data)?.open();
    dispatch(Actions.updateNotificationData(null));
  }, [data, isHeld]);
}
