import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Color } from '@/constants';

/** The picture behind `Login` and `Register`. It fills the view that holds it. */
export function Backdrop() {
  // Both screens are in a browser's page at once, and a hidden screen's gradient paints nothing.
  const gradient = useId();
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 400 800" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0.3" y2="1">
            <Stop offset="0" stopColor={Color.PRIMARY} />
            <Stop offset="1" stopColor={Color.PRIMARY_DARK} />
          </LinearGradient>
        </Defs>
        <Rect width={400} height={800} fill={`url(#${gradient})`} />
        <Path d="M0 0H400V120C300 190 150 40 0 130Z" {...VEIL} />
        <Path d="M0 0H400V50C280 0 140 150 0 60Z" {...VEIL} />
        <Path d="M0 800H400V690C280 640 150 790 0 720Z" {...VEIL} />
        <Path d="M0 800H400V760C260 800 130 700 0 765Z" {...VEIL} />
      </Svg>
    </View>
  );
}

const VEIL = { fill: Color.WHITE, fillOpacity: 0.06 };
