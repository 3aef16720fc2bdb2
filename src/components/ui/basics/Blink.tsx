import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

type Props = { duration: number; style?: StyleProp<ViewStyle>; children: ReactNode };

const ease = Easing.inOut(Easing.ease);

/** Over and over, its content is hidden for `duration` ms and then fades in for as long. */
export function Blink({ duration, style, children }: Props) {
  // Runs from -1 to 1; below 0 the content is hidden.
  const phase = useSharedValue(-1);
  useEffect(() => {
    phase.set(-1);
    phase.set(withRepeat(withTiming(1, { duration: 2 * duration, easing: Easing.linear }), -1));
  }, [duration, phase]);
  const fading = useAnimatedStyle(() => ({ opacity: ease(Math.max(0, phase.get())) }));

  return <Animated.View style={[style, fading]}>{children}</Animated.View>;
}
