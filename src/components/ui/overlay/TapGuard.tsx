import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GENERAL_CONSTANTS } from '@/constants';

let lastTap = { x: 0, y: 0 };

export function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  lastTap = { x: pageX, y: pageY };
}

/** Lies over a sheet: the second half of a double tap must not press what has just slid under the finger. */
export function ArrivalGuard({ settles }: { settles: boolean }) {
  const [stage, setStage] = useState<'slides' | 'settles' | 'rests'>('slides');
  useEffect(() => {
    if (stage === 'rests') return;
    let timer: ReturnType<typeof setTimeout>;
    const next = () => setStage(stage === 'slides' ? 'settles' : 'rests');
    // From frame to frame, as the sheet slides: on a busy device both come late, and it must not be touched halfway.
    let frame = requestAnimationFrame(() => {
      timer = setTimeout(() => (frame = requestAnimationFrame(next)), GENERAL_CONSTANTS.DROPDOWN_TIMING);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [stage]);

  if (stage === 'slides') return <View collapsable={false} style={StyleSheet.absoluteFill} />;
  // A slow phone shows the sheet late, and its owner taps again.
  return stage === 'settles' && settles && <LastTapGuard />;
}

/** Lies where the user tapped last. Under a sheet that leaves, other places take taps at once. */
export function LastTapGuard() {
  const [{ x, y }] = useState(lastTap);
  const insets = useSafeAreaInsets();
  return (
    <View collapsable={false} style={[styles.place, { left: x - insets.left - REACH, top: y - insets.top - REACH }]} />
  );
}

/** How far apart the two halves of a double tap can lie. */
const REACH = 40;

const styles = StyleSheet.create({ place: { position: 'absolute', width: 2 * REACH, height: 2 * REACH } });
