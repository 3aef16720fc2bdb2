import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { observable } from '@/services/observable';
import { lateChanges, sendChange } from './changes';
import type { RequestCreator } from './creators';
import { dispatch, type RootState } from './store';

export const useStore = useSelector.withTypes<RootState>();

/** The signed-in user; null until the profile has been loaded. */
export const useUser = () => useStore((state) => state.profileReducer.data);

/** The sign that stands before the user's amounts. */
export const useCurrency = () => useStore((state) => state.profileReducer.defaultCurrency);

export const useIsLoading = () => useStore((state) => state.screenLoaderReducer.screenLoaderCount > 0);

/** A request that changes something. It outlives the screen, and a repeat is ignored until its outcome shows. */
export function useSave<Payload, Result>(request: RequestCreator<Payload, Result>) {
  // React draws a store's news at once, and what the callback has set along with it. Left to be drawn later,
  // a saved form would stay open to one more tap.
  const [outcomes] = useState(() => observable(0));
  useSyncExternalStore(outcomes.subscribe, outcomes.get);
  const drawnAtOnce =
    <Outcome>(callback?: (outcome: Outcome) => void) =>
    (outcome: Outcome) => {
      outcomes.set(outcomes.get() + 1);
      callback?.(outcome);
    };
  return (...[payload, resolve, reject]: Parameters<typeof request>) =>
    sendChange<Payload, Result>(request, payload, drawnAtOnce(resolve), drawnAtOnce(reject));
}

/** `dispatch`, until the screen closes: a reload after its last change would replace the request of the screen on top. */
export function useDispatchWhileOpen() {
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => void (isClosed.current = true);
  }, []);
  return (action: Parameters<typeof dispatch>[0]) => void (isClosed.current || dispatch(action));
}

/** Reloads the screen on top when a change succeeds whose own screen was left: it may have loaded too early. */
export function useLateChanges(reload: () => void) {
  const navigation = use(NavigationContext);
  const onChange = useEffectEvent(() => navigation?.isFocused() && reload());
  useEffect(() => lateChanges.subscribe(() => onChange()), []);
}
