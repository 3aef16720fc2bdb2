import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, size } from '@/constants';
import { Label } from '../basics/Label';

type Props = { children: ReactNode; isWarning?: boolean; isSelectable?: boolean; style?: StyleProp<ViewStyle> };

/** A framed hint. */
export const NoteBox = ({ children, isWarning, isSelectable, style }: Props) => (
  <View style={[styles.box, isWarning && styles.warning, style]}>
    <Label
      selectable={isSelectable}
      color={isWarning ? Color.RED : Color.GREY}
      fontSize={size(14, 22)}
      style={styles.text}
    >
      {children}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  box: {
    padding: size(12, 20),
    borderWidth: 1,
    borderColor: Color.LIGHT_COLOR,
    borderRadius: size(10, 14),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  warning: { borderColor: Color.RED, backgroundColor: Color.WHITE },
  text: { lineHeight: size(20, 31) },
});
