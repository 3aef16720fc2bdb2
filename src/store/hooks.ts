import { useEffect, useId, useRef, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { heldWork } from '@/services/hold';
import { sendChange } from './changes';
import type { ChangeCreator, RequestAction } from './creators';
import { dispatch, type RootState } from './store';

export const useStore = useSelector.withTypes<RootState>();

/** The signed-in user; null until the profile has been loaded. */
export const useUser = () => useStore((state) => state.profileReducer.data);

/** The sign that stands before the user's amounts. */
export const useCurrency = () => useStore((state) => state.profileReducer.defaultCurrency);

export const useIsLoading = () => useStore((state) => state.screenLoaderReducer.screenLoaderCount > 0);

/** Whether something runs that must not be left: the whole window is covered. */
export const useIsHeld = () => useSyncExternalStore(heldWork.subscribe, () => heldWork.get().length > 0);

/** A request that changes something, for `sendChange`. */
export const useSave =
  <Payload, Result>(request: ChangeCreator<Payload, Result>) =>
  (...parts: Parameters<typeof request>) =>
    sendChange<Payload, Result>(request, ...parts);

/** `dispatch` for the loads of one list or record: they replace only each other, and end as the screen closes. */
export function useAsker() {
  const asker = useId();
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => void (isClosed.current = true);
  }, []);
  return <Payload, Result>(load: RequestAction<Payload, Result, undefined>) => {
    const own: typeof load = { ...load, asker };
    if (!isClosed.current) dispatch(own);
  };
}
