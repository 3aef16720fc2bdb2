import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useId, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { GENERAL_CONSTANTS } from '@/constants';
import { noteSheet } from '@/navigation/openRoute';
import { leavePlace } from '@/services/leaving';
import { covered, Layer, Overlay } from './Overlay';
import { SheetHeading } from './SheetHeading';
import { SheetPanel, type SheetPanelProps } from './SheetPanel';
import { ArrivalGuard, LastTapGuard } from './TapGuard';
import { useBack } from './useBack';
import { SheetIsOnTop, useIsOnTop } from '@/navigation/hooks';
import { SheetPlace } from './useLeaving';

/** A `title` is the usual `label` and `heading` in one: it stands beside a "Close" button. */
type Named = { title: string; label?: never } | { label: string; title?: never };

type Props = Omit<SheetPanelProps, 'label'> &
  Named & {
    /** The sheet has slid out of sight. */
    onHidden?: () => void;
    /** It is drawn on: a stroke may begin where the user has just tapped. */
    takesStrokes?: boolean;
  };

/** In ms: by then a sheet that was closed has slid away, and the next thing may show. */
export const SHEET_GONE = GENERAL_CONSTANTS.DROPDOWN_TIMING + 100;

/**
 * Everything that slides in over a screen. It never hides itself: its owner turns `visible` off in `onClose`.
 * The content is dropped when it is hidden, so what must last belongs to the owner.
 */
export function Sheet({ title, label, onHidden, takesStrokes, ...panel }: Props) {
  const { visible } = panel;
  const place = useId();
  const onClose = panel.onClose && (() => leavePlace(place, panel.onClose!));
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);
  // Opened again while it leaves, it starts afresh all the same.
  const [wasVisible, setWasVisible] = useState(visible);
  const [opening, setOpening] = useState(0);
  if (wasVisible !== visible) {
    setWasVisible(visible);
    if (visible) setOpening(opening + 1);
  }
  // While another route lies over its screen, the sheet waits out of sight, and keeps what was entered.
  const isOnTop = useIsOnTop();
  // One that is leaving lets taps through, unless something is still to come of it.
  const holdsTaps = visible || !!onHidden;
  // One that is leaving still takes the back key, which was meant for it and would leave the screen.
  useBack(isDrawn && isOnTop, visible ? onClose : undefined);
  const routeKey = use(NavigationRouteContext)?.key;
  useEffect(() => (visible && routeKey ? noteSheet(routeKey) : undefined), [visible, routeKey]);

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

  if (!isDrawn) return null;
  const heading = title !== undefined && (
    <SheetHeading title={title} icon="close" iconLabel="Close" onPress={() => onClose?.()} />
  );
  return (
    <Overlay layer={Layer.sheet} covers={isOnTop && holdsTaps}>
      <SheetIsOnTop value={isOnTop}>
        <SheetPlace value={place}>
          <View
            collapsable={false}
            style={[StyleSheet.absoluteFill, !holdsTaps && styles.passed, !isOnTop && styles.waiting]}
            {...covered(!isOnTop || !holdsTaps)}
          >
            <SheetPanel key={opening} label={title ?? label} heading={heading} {...panel} onClose={onClose} />
          </View>
        </SheetPlace>
        {isOnTop && (visible ? <ArrivalGuard settles={!takesStrokes} /> : <LastTapGuard />)}
      </SheetIsOnTop>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  passed: { pointerEvents: 'none' },
  // Not `display: 'none'`, which would cost the scroll position and a drawing.
  waiting: { opacity: 0, pointerEvents: 'none', ...Platform.select<object>({ web: { visibility: 'hidden' } }) },
});
