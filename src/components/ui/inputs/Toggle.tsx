import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Color, Shadow, size, TOUCH_TARGET } from '@/constants';
import { spaceKey } from '@/platform/spaceKey';
import { Label } from '../basics/Label';

type Props = {
  /** Stands at the left of the switch, and names it for screen readers. */
  label: string;
  /** Draws the switch alone, where its row says what it is for. */
  hidesLabel?: boolean;
  value: boolean;
  onValueChange: (isOn: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

const THUMB = Math.round(size(22, 30));
const TRAVEL = THUMB - 2;

/** An on/off switch. Its label is part of what can be tapped. */
export function Toggle({ label, hidesLabel, value, onValueChange, disabled, style, labelStyle }: Props) {
  const toggle = () => onValueChange(!value);
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(value ? TRAVEL : 0, { duration: 150 }) }],
  }));

  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      onPress={toggle}
      {...spaceKey(disabled ? undefined : toggle)}
      style={[styles.row, style]}
    >
      {!hidesLabel && (
        <Label color={Color.DARK_GREY} fontSize={size(15, 24)} style={[styles.label, labelStyle]}>
          {label}
        </Label>
      )}
      <View style={[styles.track, value && styles.on, disabled && styles.disabled]}>
        <Animated.View style={[styles.thumb, sliding]} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: TOUCH_TARGET },
  label: { flexGrow: 1, flexShrink: 1 },
  track: { width: THUMB + TRAVEL + 6, padding: 3, borderRadius: THUMB, backgroundColor: Color.LIGHT_GREY },
  on: { backgroundColor: Color.SWITCH_SELECTED },
  disabled: { opacity: 0.45 },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: Color.WHITE, boxShadow: Shadow.THIN },
});
