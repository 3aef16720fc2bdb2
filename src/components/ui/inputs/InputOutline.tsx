import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Fonts, size } from '@/constants';
import { Label } from '../basics/Label';

type Props = {
  label?: string;
  labelColor: string;
  fontSize: number;
  /** The label stands in the top line, not in the field. */
  isRaised: boolean;
  lineColor: string;
  lineWidth: number;
  /** The height of the field's first line of text, in whose middle the label rests. */
  restHeight: number;
  /** How far the resting label, of up to two lines, keeps from the field's two ends. */
  insets: { left: number; right: number };
};

const RAISED_SCALE = 0.85;
export const FIELD_RADIUS = Math.round(size(6, 10));
const CORNER = FIELD_RADIUS + 2;
const GAP = Math.round(size(4, 6));

/** A field's frame and floating label. The frame is three pieces, so that the label's gap suits any background. */
export function InputOutline({
  label,
  labelColor,
  fontSize,
  isRaised,
  lineColor,
  lineWidth,
  restHeight,
  insets,
}: Props) {
  const line = { borderColor: lineColor, borderTopWidth: lineWidth, borderBottomWidth: lineWidth };
  // The raised label has its final size at once: scaled down, it would not fit its gap to the point.
  const font = { fontFamily: Fonts.Medium, fontSize: isRaised ? fontSize * RAISED_SCALE : fontSize };
  const ends = isRaised ? { left: CORNER + GAP, right: CORNER + GAP } : insets;

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.frame]}>
      <View style={[line, styles.start, { borderLeftWidth: lineWidth }]} />
      {isRaised && !!label && (
        <View style={[line, styles.gap]}>
          <Label singleLine {...font} style={styles.unseen}>
            {label}
          </Label>
        </View>
      )}
      <View style={[line, styles.end, { borderRightWidth: lineWidth }]} />
      <Animated.View
        style={[
          styles.label,
          { height: restHeight, ...ends, transform: [{ translateY: isRaised ? -restHeight / 2 : 0 }] },
          { transitionProperty: 'transform', transitionDuration: 120 },
        ]}
      >
        <Label {...font} numberOfLines={isRaised ? 1 : 2} color={labelColor}>
          {label}
        </Label>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', pointerEvents: 'none' },
  start: { width: CORNER, borderTopLeftRadius: FIELD_RADIUS, borderBottomLeftRadius: FIELD_RADIUS },
  gap: { flexShrink: 1, paddingHorizontal: GAP, borderTopWidth: 0, borderTopColor: 'transparent' },
  unseen: { opacity: 0 },
  end: { flexGrow: 1, minWidth: CORNER, borderTopRightRadius: FIELD_RADIUS, borderBottomRightRadius: FIELD_RADIUS },
  label: { position: 'absolute', justifyContent: 'center' },
});
