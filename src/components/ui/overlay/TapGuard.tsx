import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GENERAL_CONSTANTS } from '@/constants';

type Place = { x: number; y: number };

const OUT_OF_REACH = { x: -1000, y: -1000 };

/** The place of the last tap, and the handler for `onStartShouldSetResponderCapture` that notes it. */
export function useLastTap() {
  const insets = useSafeAreaInsets();
  const place = useSharedValue<Place>(OUT_OF_REACH);
  const note = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    place.set({ x: pageX - insets.left, y: pageY - insets.top });
    return false;
  };
  return { place, note };
}

/** Lies over a sheet while it slides in: a double tap must not press what has just come under the finger. */
export function ArrivalGuard() {
  const [isArriving, setArriving] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setArriving(false), GENERAL_CONSTANTS.DROPDOWN_TIMING);
    return () => clearTimeout(timer);
  }, []);
  return isArriving && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

/** Lies where a sheet was tapped last: nor must a double tap press what its leaving has brought to light. */
export function DepartureGuard({ place }: { place: SharedValue<Place> }) {
  const around = useAnimatedStyle(() => ({ left: place.get().x - REACH, top: place.get().y - REACH }));
  return <Animated.View collapsable={false} style={[styles.place, around]} />;
}

/** How far apart the two halves of a double tap can lie. */
const REACH = 40;

const styles = StyleSheet.create({ place: { position: 'absolute', width: 2 * REACH, height: 2 * REACH } });
