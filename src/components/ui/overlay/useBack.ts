import { useEffect, useEffectEvent } from 'react';
import { onBackKey } from '@/platform/backKey';
import { alerts, isQuestion, passAlert } from '@/services/alerts';
import { heldWork } from '@/services/hold';

/** Takes the back key (Escape in a browser) while active. The layer that became active last gets it. */
export function useBack(isActive: boolean, handler?: () => void) {
  const onBack = useEffectEvent(() => {
    // An alert lies above every layer, also above one that opened after it.
    const alert = alerts.get().at(0);
    if (alert && isQuestion(alert) && heldWork.get().length > 0) return;
    if (alert) passAlert(alert);
    else handler?.();
  });
  useEffect(() => (isActive ? onBackKey(() => onBack()) : undefined), [isActive]);
}
