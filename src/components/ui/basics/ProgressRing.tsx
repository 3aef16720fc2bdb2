import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Color, pennies } from '@/constants';
import { Label } from './Label';

type Props = {
  /** Its name for screen readers. */
  label: string;
  current?: number | string | null;
  goal?: number | string | null;
  /** Stands inside the ring. */
  text?: string;
  size?: number;
};

const STROKE = 10;

export function ProgressRing({ label, current, goal, text, size = 100 }: Props) {
  const quotient = pennies(current) / pennies(goal);
  const progress = Number.isFinite(quotient) ? Math.max(0, Math.min(quotient, 1)) : 0;
  const middle = size / 2;
  const ring = { cx: middle, cy: middle, r: middle - STROKE / 2, strokeWidth: STROKE, fill: 'none' };
  const round = 2 * Math.PI * ring.r;

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      aria-valuetext={text}
      style={[styles.ring, { width: size, height: size, padding: STROKE + size * 0.07 }]}
    >
      <Svg width={size} height={size} style={styles.drawing}>
        <Circle {...ring} stroke={Color.WHITE_GREY} />
        {progress > 0 && (
          <Circle
            {...ring}
            stroke={Color.PRIMARY_SHOP}
            strokeLinecap="round"
            strokeDasharray={[progress * round, round]}
          />
        )}
      </Svg>
      {/* The ring does not grow with large text, which would run over it. */}
      <Label bolder allowFontScaling={false} align="center" color={Color.PRIMARY_SHOP} fontSize={size * 0.12}>
        {text}
      </Label>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { justifyContent: 'center' },
  // A circle's line starts at three o'clock.
  drawing: { position: 'absolute', top: 0, left: 0, transform: [{ rotate: '-90deg' }] },
});
