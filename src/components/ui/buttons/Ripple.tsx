import { Platform, Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Tint } from '@/constants';

type Props = Omit<PressableProps, 'style' | 'onPress'> & { style?: StyleProp<ViewStyle>; onPress?: () => void };

/** A touchable that answers the finger: with a ripple on Android, by dimming in a browser. */
export function Ripple({ style, onPress, ...rest }: Props) {
  return (
    <Pressable
      role="button"
      android_ripple={{ color: Tint.RIPPLE, foreground: true }}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.clipped, style, pressed && Platform.OS === 'web' && styles.dimmed]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, dimmed: { opacity: 0.75 } });
