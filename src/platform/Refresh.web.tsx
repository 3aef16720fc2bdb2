// The browser's own control is empty. This one follows a pulling finger, and has a button for mouse and keyboard.
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { ActivityIndicator, type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { Color, Shadow } from '@/constants/Color';
import type { RefreshProps } from './Refresh';

const PULL_DISTANCE = 80;
const fingerY = (event: GestureResponderEvent) => event.nativeEvent.changedTouches[0].pageY;

/**
 * A touch passes through `startPull`, `followPull` and `endPull`; only the last calls `onRefresh`,
 * so a pull counts when the finger lifts. The button calls it directly.
 */
export function RefreshControl({ refreshing, onRefresh, children }: RefreshProps) {
  // Undefined while the current touch cannot become a pull.
  const pullStart = useRef<number>(undefined);
  const [isPulled, setPulled] = useState(false);
  const [isOffered, setOffered] = useState(false);

  const startPull = (event: GestureResponderEvent) => {
    // Relies on the scroll view being the first element in the frame, so `children` must stay
    // ahead of the button.
    const scroller = (event.currentTarget as unknown as HTMLElement).firstElementChild;
    // A touch that begins in a scrolled list is left to scrolling, even if it reaches the top on
    // its way.
    pullStart.current = scroller?.scrollTop ? undefined : fingerY(event);
  };
  // From a start at 200, the finger has pulled at 281 but not at 280. Moving back up sets this to
  // false again, so the user can still change their mind before letting go.
  const followPull = (event: GestureResponderEvent) =>
    setPulled(pullStart.current !== undefined && fingerY(event) - pullStart.current > PULL_DISTANCE);
  const endPull = () => {
    if (isPulled) onRefresh();
    setPulled(false);
  };

  return (
    <View style={styles.frame} onTouchStart={startPull} onTouchMove={followPull} onTouchEnd={endPull}>
      {children}
      <Pressable
        role="button"
        aria-label="Refresh"
        style={[styles.button, !(refreshing || isPulled || isOffered) && styles.resting]}
        onPress={() => onRefresh()}
        onHoverIn={() => setOffered(true)}
        onHoverOut={() => setOffered(false)}
        onFocus={() => setOffered(true)}
        onBlur={() => setOffered(false)}
      >
        {refreshing ? (
          <ActivityIndicator color={Color.PRIMARY} />
        ) : (
          <MaterialIcons aria-hidden name="refresh" size={22} color={Color.PRIMARY} />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  button: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.CARD,
  },
  // Only a strip along the top edge waits for the mouse, so that no row is covered.
  resting: { height: 8, opacity: 0, overflow: 'hidden' },
});
