import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, normalize, Shadow } from '@/constants';
import { IconButton } from '../basics/Icon';

type Props = {
  onAddClick?: () => void;
  align?: 'center' | 'right';
  /** Its name for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** Floats over the bottom of its parent. A list under it needs room at its end. */
export function FloatingAdd({ onAddClick, align, label = 'Add', style }: Props) {
  return (
    <View style={[styles.area, align === 'center' ? styles.center : styles.right, style]}>
      <IconButton
        name="add"
        label={label}
        color={Color.WHITE}
        size={normalize(34)}
        onPress={onAddClick}
        style={styles.button}
      />
    </View>
  );
}

const SIDE = normalize(60);
const INSET = normalize(15);

const styles = StyleSheet.create({
  area: { position: 'absolute', bottom: INSET, width: '20%', pointerEvents: 'box-none' },
  center: { alignSelf: 'center', alignItems: 'center' },
  right: { alignSelf: 'flex-end', alignItems: 'flex-end', paddingRight: INSET },
  button: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    backgroundColor: Color.PRIMARY,
    boxShadow: Shadow.RAISED,
  },
});
