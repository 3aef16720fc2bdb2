import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GENERAL_CONSTANTS } from '@/constants';

let lastTap = { x: 0, y: 0 };

export function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  lastTap = { x: pageX, y: pageY };
}

type Props = {
  /** False for what appears at once. */
  slides?: boolean;
  /** False where the next touch may begin at the place of the last. */
  settles?: boolean;
};

/** Lies over a sheet or an alert: the second half of a double tap must not press what has just come under the finger. */
export function ArrivalGuard({ slides = true, settles = true }: Props) {
  const [stage, setStage] = useState<'slides' | 'settles' | 'rests'>(slides ? 'slides' : 'settles');
  const [isTappedAgain, setTappedAgain] = useState(false);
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
  }, [stage, isTappedAgain]);

  if (stage === 'slides') return <View collapsable={false} style={StyleSheet.absoluteFill} />;
  // A slow phone shows it late, and its owner taps again. One such tap begins the wait anew: more would never end it.
  return stage === 'settles' && settles && <LastTapGuard onTap={() => setTappedAgain(true)} />;
}

/** Lies where the user tapped last. Under a sheet that leaves, other places take taps at once. */
export function LastTapGuard({ onTap }: { onTap?: () => void }) {
  const [{ x, y }] = useState(lastTap);
  const insets = useSafeAreaInsets();
  return (
    <View
      collapsable={false}
      onStartShouldSetResponder={() => {
        onTap?.();
        return true;
      }}
      style={[styles.place, { left: x - insets.left - REACH, top: y - insets.top - REACH }]}
    />
  );
}

/** How far apart the two halves of a double tap can lie. */
const REACH = 40;

const styles = StyleSheet.create({ place: { position: 'absolute', width: 2 * REACH, height: 2 * REACH } });
