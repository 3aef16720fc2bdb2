import { useEffect } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Color, size } from '@/constants';
import { arrowKeys } from '@/platform/arrowKeys';
import { Label } from '../basics/Label';

type Props = {
  label: string;
  values: number[];
  value: number;
  textOf: (value: number) => string;
  /** The wheel comes to rest on `value`, so a change that is not taken springs back. */
  onChange: (value: number) => void;
};

const FONT_SCALE = PixelRatio.getFontScale();
/** It grows with the device's text size, as the rows of lists do. */
export const WHEEL_ROW = Math.round(size(44, 60) * Math.max(1, FONT_SCALE));
export const ROWS_ABOVE = 2;
/** How many seconds of its speed a flick runs on. */
const GLIDE = 0.2;

/** One column of a picker. It is turned by a drag, a tap on a row, the arrow keys or a screen reader. */
export function Wheel({ label, values, value, textOf, onChange }: Props) {
  const index = values.indexOf(value);
  const position = useSharedValue(index);
  useEffect(() => position.set(withTiming(index)), [index, position]);

  const turnBy = (rows: number) => onChange(values[Math.min(values.length - 1, Math.max(0, index + Math.round(rows)))]);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetY([-4, 4])
    .onUpdate(({ translationY }) => position.set(index - translationY / WHEEL_ROW))
    .onEnd(({ translationY, velocityY }) => {
      position.set(withTiming(index));
      turnBy(-(translationY + velocityY * GLIDE) / WHEEL_ROW);
    });
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onEnd(({ y }) => turnBy(Math.floor(y / WHEEL_ROW) - ROWS_ABOVE));
  const turning = useAnimatedStyle(() => ({ transform: [{ translateY: (ROWS_ABOVE - position.get()) * WHEEL_ROW }] }));

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)}>
      <View
        accessible
        collapsable={false}
        role="slider"
        tabIndex={0}
        aria-label={label}
        aria-valuemin={values[0]}
        aria-valuemax={values.at(-1)}
        aria-valuenow={value}
        aria-valuetext={textOf(value)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...arrowKeys(turnBy)}
        style={styles.window}
      >
        <Animated.View aria-hidden style={turning}>
          {values.map((row) => (
            <Label
              key={row}
              align="center"
              bolder={row === value}
              color={row === value ? Color.PRIMARY : Color.GREY}
              style={styles.row}
            >
              {textOf(row)}
            </Label>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, height: (2 * ROWS_ABOVE + 1) * WHEEL_ROW, overflow: 'hidden' },
  // The device scales a line's height together with the text.
  row: { height: WHEEL_ROW, lineHeight: WHEEL_ROW / FONT_SCALE, fontSize: size(19, 28), userSelect: 'none' },
});
