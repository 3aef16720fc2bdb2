import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Fonts, size, TOUCH_TARGET } from '@/constants';
import { Label } from './Label';

/** How far a control stands under its caption. An `InputText` has this room above it already. */
export const CAPTION_GAP = size(8, 12);

type Props = {
  children: string;
  /** An `InputText` follows, or what leaves the same room above. Not when it has a floating label, which needs more. */
  aboveInput?: boolean;
  /** Else screen readers would hear a name twice that the control itself has. */
  'aria-hidden'?: boolean;
  /** An `IconButton` at its right. */
  beside?: ReactNode;
};

/** Names a control from above. */
export const Caption = ({ children, aboveInput, beside, ...naming }: Props) => (
  <View style={[styles.row, !aboveInput && styles.gap]}>
    <Label {...naming} color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={size(14, 24)} style={styles.text}>
      {children}
    </Label>
    {!!beside && <View style={styles.beside}>{beside}</View>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  gap: { marginBottom: CAPTION_GAP },
  text: { flexShrink: 1 },
  // It may reach over the text's line, which keeps its distance.
  beside: { marginVertical: -TOUCH_TARGET / 2 },
});
