import { useEffect } from 'react';
import { API } from '@/constants';
import { useIsOnTop } from '@/navigation/hooks';
import { resetRoot } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { onForeground } from '@/platform/foreground';
import { SocketClient, type SocketMessage } from '@/services/SocketClient';
import { Actions, sendChange, store } from '@/store';

/** Another device of the account has ended this one's session. */
function obeyLogoutRequest({ type, device }: SocketMessage) {
  if (type !== 'logout_request' || !device || device !== API.getUserToken()) return;
  const to_id = store.getState().profileReducer.data?.usr_id;
  sendChange(Actions.logoutWatcher, { remote_request: 1 }, () => {
    SocketClient.send({ to_id, type: 'reload_session' });
    resetRoot(Routes.NOT_AUTHENTICATED);
  });
}

/** Home lies under every signed-in screen, so it holds the connection to the event server for all of them. */
export function useLiveEvents(userId?: number) {
  const isOnTop = useIsOnTop();
  useEffect(() => SocketClient.open(), []);
  useEffect(() => onForeground(SocketClient.reopen), []);
  useEffect(() => {
    if (isOnTop) SocketClient.reopen();
  }, [isOnTop]);
  useEffect(() => SocketClient.subscribe(obeyLogoutRequest), []);
  useEffect(() => {
    if (userId !== undefined) SocketClient.announce(userId);
  }, [userId]);
}
