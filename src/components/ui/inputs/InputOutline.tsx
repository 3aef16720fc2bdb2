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
  /** How far the resting label keeps from the field's two ends. */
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
  const transform = isRaised
    ? [{ translateX: CORNER + GAP - insets.left }, { translateY: -restHeight / 2 }, { scale: RAISED_SCALE }]
    : [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }];

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.frame]}>
      <View style={[line, styles.start, { borderLeftWidth: lineWidth }]} />
      {isRaised && !!label && (
        <View style={[line, styles.gap]}>
          <Label singleLine fontFamily={Fonts.Medium} fontSize={fontSize * RAISED_SCALE} style={styles.unseen}>
            {label}
          </Label>
        </View>
      )}
      <View style={[line, styles.end, { borderRightWidth: lineWidth }]} />
      <Animated.View
        style={[
          styles.label,
          { height: restHeight, left: insets.left, right: isRaised ? -restHeight / 2 : insets.right },
          { transform, transformOrigin: 'left', transitionProperty: 'transform', transitionDuration: 120 },
        ]}
      >
        <Label singleLine fontFamily={Fonts.Medium} fontSize={fontSize} color={labelColor}>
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
