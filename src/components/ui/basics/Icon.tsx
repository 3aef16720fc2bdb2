import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Color, TOUCH_TARGET } from '@/constants';

export type IconName = keyof typeof MaterialIcons.glyphMap;

type Look = { name: IconName; size?: number; color?: string };

/** A glyph of the icon font. It is decoration: screen readers pass over it. */
export const Icon = ({ size = 24, color = Color.PRIMARY, ...rest }: Look & { style?: StyleProp<TextStyle> }) => (
  <MaterialIcons aria-hidden size={size} color={color} {...rest} />
);

type ButtonProps = Look & { label: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

export function IconButton({ label, onPress, style, ...look }: ButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
    >
      <Icon {...look} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: TOUCH_TARGET, minHeight: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
