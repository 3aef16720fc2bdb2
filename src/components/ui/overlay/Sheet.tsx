import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { GENERAL_CONSTANTS } from '@/constants';
import { Layer, Overlay } from './Overlay';
import { SheetPanel, type SheetPanelProps } from './SheetPanel';
import { useBack } from './useBack';
import { useIsOnTop } from './useIsOnTop';

type Props = SheetPanelProps & {
  /** The sheet has slid out of sight. */
  onHidden?: () => void;
};

/**
 * Everything that slides in over a screen. It never hides itself: its owner turns `visible` off in `onClose`.
 * The content is dropped when it is hidden, so what must last belongs to the owner.
 */
export function Sheet({ onHidden, ...panel }: Props) {
  const { visible, onClose } = panel;
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);
  // While another route lies over its screen, the sheet waits out of sight.
  const isOnTop = useIsOnTop();
  useBack(visible && isOnTop, onClose);

  const finishHiding = useEffectEvent(() => {
    setDrawn(false);
    onHidden?.();
  });
  useEffect(() => {
    if (!isDrawn) return;
    Keyboard.dismiss();
    if (visible) return;
    const timer = setTimeout(() => finishHiding(), GENERAL_CONSTANTS.DROPDOWN_TIMING);
    return () => clearTimeout(timer);
  }, [visible, isDrawn]);

  if (!isDrawn || !isOnTop) return null;
  return (
    <Overlay layer={Layer.sheet}>
      <SheetPanel {...panel} />
    </Overlay>
  );
}
