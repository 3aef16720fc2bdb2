import { useEffect } from 'react';
import { Actions, dispatch, useStore } from '@/store';
import { screenOfNotification } from './notificationScreens';

/** Opens the screen that a tapped push notification names, also while Home is covered. */
export function useTappedNotification() {
  const data = useStore((state) => state.generalReducer.notificationData);
  useEffect(() => {
    if (data === null) return;
    screenOfNotification(data)?.open();
    dispatch(Actions.updateNotificationData(null));
  }, [data]);
}
