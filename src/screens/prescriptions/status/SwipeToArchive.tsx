import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon } from '@/components/ui';
import { CommonStyle, size } from '@/constants';
import { dropClick } from '@/platform/dropClick';

type Props = { label: string; onArchive: () => void; children: ReactNode };

const REACH = size(56, 80);

/** A row that slides to the left, off its archive button. Keys and screen readers reach the button without that. */
export function SwipeToArchive({ label, onArchive, children }: Props) {
  const offset = useSharedValue(0);
  const slide = (isOpen: boolean) => offset.set(withTiming(isOpen ? -REACH : 0));
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onChange(({ changeX }) => offset.set(Math.min(0, Math.max(-REACH, offset.get() + changeX))))
    .onEnd(() => {
      dropClick();
      slide(offset.get() < -REACH / 2);
    });

  function archive() {
    slide(false);
    onArchive();
  }

  return (
    <View>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={[styles.row, sliding]}>{children}</Animated.View>
      </GestureDetector>
      <Pressable
        role="button"
        aria-label={label}
        onPress={archive}
        onFocus={() => slide(true)}
        onBlur={() => slide(false)}
        style={[CommonStyle.contentCenter, styles.button]}
      >
        <Icon name="archive" size={size(26, 38)} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { zIndex: 1 },
  button: { position: 'absolute', top: '25%', bottom: '25%', right: size(12, 20), width: REACH },
});
