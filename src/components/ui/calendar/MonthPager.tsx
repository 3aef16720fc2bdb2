import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { covered } from '../overlay/Overlay';
import { PAGE_WEEK_HEIGHT } from './DayCell';
import { type DayPress, firstDayOf, weeksOf } from './days';
import { type MarkedDays, Weeks } from './Weeks';

type Props = MarkedDays & { month: number; onTurn: (month: number) => void };

const TURNING_SWIPE = { distance: 60, speed: 600 };

/** Months side by side, without an end. Only the one in view and its two neighbours are drawn. */
export function MonthPager({ month, onTurn, data, onDayPress }: Props) {
  const [width, setWidth] = useState(0);
  // The month in view, with fractions while it slides.
  const position = useSharedValue(month);
  const isSwiping = useSharedValue(false);

  useEffect(() => position.set(withTiming(month)), [month, position]);

  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-12, 12])
    .failOffsetY([-16, 16])
    .onStart(() => isSwiping.set(true))
    .onUpdate(({ translationX }) => position.set(month - translationX / width))
    .onEnd(({ translationX, velocityX }, isCompleted) => {
      const turns = Math.abs(translationX) > TURNING_SWIPE.distance || Math.abs(velocityX) > TURNING_SWIPE.speed;
      const next = isCompleted && turns ? month - Math.sign(translationX) : month;
      position.set(withTiming(next));
      if (next !== month) onTurn(next);
      // A browser still has to send its click to the day under the pointer.
      setTimeout(() => isSwiping.set(false));
    });

  const press = (day: DayPress) => {
    if (!isSwiping.get()) onDayPress?.(day);
  };

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.window}
      >
        {(width ? [month - 1, month, month + 1] : [month]).map((page) => (
          <Page
            key={page}
            month={page}
            isInView={page === month}
            position={position}
            width={width}
            data={data}
            onDayPress={press}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

type PageProps = MarkedDays & { month: number; isInView: boolean; position: SharedValue<number>; width: number };

function Page({ month, isInView, position, width, ...marked }: PageProps) {
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: (month - position.get()) * width }] }));
  return (
    <Animated.View {...covered(!isInView)} style={[StyleSheet.absoluteFill, place]}>
      <Weeks {...marked} look="page" weeks={weeksOf(firstDayOf(month))} month={(month % 12) + 1} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ window: { height: 6 * PAGE_WEEK_HEIGHT, overflow: 'hidden' } });
