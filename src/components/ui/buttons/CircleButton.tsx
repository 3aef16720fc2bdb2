import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Color, IsDevice } from '@/constants';
import { Icon, type IconName } from '../basics/Icon';

type Props = {
  icon: IconName;
  /** Its name for screen readers. */
  label?: string;
  size?: number;
  borderWidth?: number;
  bordered?: boolean;
  borderedShop?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** A white icon in a see-through ring, for a dark ground. */
export function CircleButton({ icon, label, size = 60, borderWidth, bordered, borderedShop, style, onPress }: Props) {
  const borderColor = bordered ? Color.PRIMARY : borderedShop ? Color.PRIMARY_SHOP : Color.TRANSPARENT;
  const ring = { width: size, height: size, borderRadius: size / 2, borderWidth, borderColor };
  return (
    <Pressable
      role="button"
      aria-label={label ?? icon}
      onPress={() => onPress?.()}
      style={({ pressed }) => [style, styles.button, ring, pressed && styles.pressed]}
    >
      <Icon name={icon} color={Color.WHITE} size={IsDevice() ? 25 : 50} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.TRANSPARENT },
  pressed: { backgroundColor: Color.WHITE },
});
