import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { Label } from '../basics/Label';

type Props = {
  label: string;
  /** A small explanation under the label. */
  hint?: string;
  value?: string | number | null;
  /** Makes the value a link. */
  onPress?: () => void;
  /** In place of a value: thumbnails, stars. */
  children?: ReactNode;
};

/** A label with its value beside it. */
export function DetailRow({ label, hint, value, onPress, children }: Props) {
  return (
    <View role="group" aria-label={label.replace(/[\s:]+$/, '')} style={styles.row}>
      <View style={styles.label}>
        <Label color={Color.GREY} fontSize={size(15, 24)}>
          {label}
        </Label>
        {!!hint && (
          <Label color={Color.GREY} fontSize={size(12, 18)}>
            {hint}
          </Label>
        )}
      </View>
      <View style={styles.value}>
        {children ?? (
          <Label
            bolder
            align="right"
            color={onPress ? Color.PRIMARY : Color.DARK_GREY}
            fontSize={size(15, 24)}
            onPress={onPress}
            style={[styles.text, onPress && styles.link]}
          >
            {value}
          </Label>
        )}
      </View>
    </View>
  );
}

const PADDING = size(11, 16);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: size(12, 20),
    paddingVertical: PADDING,
    borderBottomWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  label: { maxWidth: '60%', gap: 2 },
  value: { flex: 1, alignItems: 'flex-end' },
  text: { alignSelf: 'stretch' },
  // It takes taps over the row's whole height.
  link: { marginVertical: -PADDING, paddingVertical: PADDING },
});
