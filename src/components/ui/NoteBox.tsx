/*
 * Puts its children into a grey label inside a bordered box; they should therefore be text, and
 * `style` reaches the frame but not the lettering.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, size } from '@/constants';
import { Label } from './Label';

/** A framed hint. */
export const NoteBox = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <Label color={Color.GREY} fontSize={size(14, 22)} style={styles.text}>
      {children}
    </Label>
  </View>
);

/**
 * `lineHeight` is larger than the font size, which keeps hints of several lines readable.
 */
const styles = StyleSheet.create({
  box: {
    padding: size(12, 20),
    borderWidth: 1,
    borderColor: Color.LIGHT_COLOR,
    borderRadius: size(10, 14),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  text: { lineHeight: size(20, 31) },
});
