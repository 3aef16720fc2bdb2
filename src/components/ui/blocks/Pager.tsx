import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { covered } from '../overlay/Overlay';

type Props = {
  page: number;
  onTurn: (page: number) => void;
  /** Gives the height, which does not follow from the pages. */
  style: ViewStyle;
  /** Draws one page. A press on it counts only when `isTap` says so: a swipe ends in a press too. */
  children: (page: number, isTap: () => boolean) => ReactNode;
};

const TURNING_SWIPE = { distance: 60, speed: 600 };

/** Pages side by side, without an end. Only the one in view and its two neighbours are drawn. */
export function Pager({ page, onTurn, style, children }: Props) {
  const [width, setWidth] = useState(0);
  // The page in view, with fractions while it slides.
  const position = useSharedValue(page);
  const isSwiping = useSharedValue(false);

  useEffect(() => position.set(withTiming(page)), [page, position]);

  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-12, 12])
    .failOffsetY([-16, 16])
    .onStart(() => isSwiping.set(true))
    .onUpdate(({ translationX }) => position.set(page - translationX / width))
    .onEnd(({ translationX, velocityX }, isCompleted) => {
      const turns = Math.abs(translationX) > TURNING_SWIPE.distance || Math.abs(velocityX) > TURNING_SWIPE.speed;
      const next = isCompleted && turns ? page - Math.sign(translationX) : page;
      position.set(withTiming(next));
      if (next !== page) onTurn(next);
      // A browser still has to send its click to what is under the pointer.
      setTimeout(() => isSwiping.set(false));
    });

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.window, style]}
      >
        {(width ? [page - 1, page, page + 1] : [page]).map((drawn) => (
          <Page key={drawn} page={drawn} isInView={drawn === page} position={position} width={width}>
            {children(drawn, () => !isSwiping.get())}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
}

type PageProps = { page: number; isInView: boolean; position: SharedValue<number>; width: number; children: ReactNode };

function Page({ page, isInView, position, width, children }: PageProps) {
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: (page - position.get()) * width }] }));
  return (
    <Animated.View {...covered(!isInView)} style={[StyleSheet.absoluteFill, place]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
