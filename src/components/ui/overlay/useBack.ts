import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';

/** Takes the back key (Escape in a browser) while active. The layer that became active last gets it. */
export function useBack(isActive: boolean, handler?: () => void) {
  const onBack = useEffectEvent(() => handler?.());
  useEffect(() => (isActive ? onBackKey(() => onBack()) : undefined), [isActive]);
}
