import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RequestCreator } from './creators';
import { dispatch, type RootState } from './store';

export const useStore = useSelector.withTypes<RootState>();

/** The signed-in user; null until the profile has been loaded. */
export const useUser = () => useStore((state) => state.profileReducer.data);

export const useIsLoading = () => useStore((state) => state.screenLoaderReducer.screenLoaderCount > 0);

/** A request that changes something. It starts once, however often it is tapped, until its outcome is known. */
export function useSave<Payload, Result>(request: RequestCreator<Payload, Result>) {
  const isSaving = useRef(false);
  return (...[payload, resolve, reject]: Parameters<typeof request>) => {
    if (isSaving.current) return;
    isSaving.current = true;
    const settle =
      <Outcome>(callback?: (outcome: Outcome) => void) =>
      (outcome: Outcome) => {
        isSaving.current = false;
        callback?.(outcome);
      };
    dispatch(request(payload, settle(resolve), settle(reject)));
  };
}
