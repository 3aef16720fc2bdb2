import { useEffect, useEffectEvent } from 'react';
import { useIsOnTop } from '@/navigation/hooks';
import { observable } from '@/services/observable';

/**
 * Tells of each change that was refused or is in doubt: what it was about may be gone, or made, already. It counts
 * those in doubt, after which a covered list loads again too.
 */
export const failedChanges = observable({ inDoubt: 0 });

/** Loads again what is on show, after a change that failed. Else a row that is gone could be "deleted" for ever. */
export function useReloadAfterFailure(reload: () => void) {
  const isOnTop = useIsOnTop();
  const onFailure = useEffectEvent(() => {
    if (isOnTop) reload();
  });
  useEffect(() => failedChanges.subscribe(() => onFailure()), []);
}
