import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, CommonStyle, Fonts, IsDevice, size } from '@/constants';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';

type Props = {
  onPress?: () => void;
  /** Stands in place of "Choose File". */
  fileName?: string | null;
  /** What the file is for, so that screen readers can tell two rows apart. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** Looks like a file field. Its owner opens the picker. */
export function FileChooserView({ onPress, fileName, label, style }: Props) {
  const text = fileName || 'Choose File';
  const font = { fontFamily: Fonts.Medium, fontSize: size(12, 22), singleLine: true };
  return (
    <Ripple aria-label={label ? `${label}, ${text}` : text} onPress={onPress} style={[style, styles.row]}>
      <View style={styles.name}>
        <Label {...font} color={Color.BLACK} ml={size(12, 18)} mr={size(12, 18)}>
          {text}
        </Label>
      </View>
      <View style={[CommonStyle.contentCenter, styles.upload]}>
        <Label {...font} color={Color.WHITE}>
          Upload
        </Label>
      </View>
    </Ripple>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: IsDevice() ? 45 : 60,
    borderWidth: 1,
    borderColor: Color.BORDER_COLOR,
    borderRadius: size(5, 10),
    backgroundColor: Color.WHITE,
  },
  name: { flex: 2, justifyContent: 'center' },
  upload: { flex: 0.6, backgroundColor: Color.PRIMARY },
});
