import type { ReactNode } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Color, Dimension, TOUCH_TARGET } from '@/constants';
import { Label } from '../basics/Label';
import { Ripple } from './Ripple';

type Props = {
  children?: ReactNode;
  click?: () => void;
  /** Its name for screen readers, where that says more than its text. */
  label?: string;
  backgroundColor?: string;
  borderColor?: string;
  border_radius?: number;
  textColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  btn_sm?: boolean;
  btn_block?: boolean;
  center?: boolean;
  /** It grows with large text. */
  height?: number;
  margin?: number;
  mt?: number;
  mb?: number;
  ml?: number;
  mr?: number;
  style?: StyleProp<ViewStyle>;
};

export function RoundButton({
  children,
  click,
  label,
  backgroundColor = Color.PRIMARY,
  borderColor = Color.PRIMARY,
  border_radius = 30,
  textColor = Color.WHITE,
  labelStyle,
  btn_sm,
  btn_block,
  center,
  height,
  margin,
  mt,
  mb,
  ml,
  mr,
  style,
}: Props) {
  const press = () => {
    Keyboard.dismiss();
    click?.();
  };
  const margins = { marginTop: mt, marginBottom: mb, marginLeft: ml, marginRight: mr };
  const face = { backgroundColor, borderColor, borderRadius: border_radius, paddingVertical: btn_sm ? 7 : 10, margin };

  return (
    <View style={[style, margins, btn_sm && styles.small, btn_block && styles.block, center && styles.half]}>
      <Ripple
        aria-label={label}
        onPress={press}
        style={[styles.face, face, height ? { minHeight: height, paddingVertical: 2 } : styles.tappable]}
      >
        <Label fontSize={btn_sm ? 14 : 16} color={textColor} align="center" style={labelStyle}>
          {children}
        </Label>
      </Ripple>
    </View>
  );
}

export const SquareButton = ({ labelStyle, ...rest }: Omit<Props, 'border_radius' | 'height' | 'margin'>) => (
  <RoundButton {...rest} border_radius={0} labelStyle={[styles.bold, labelStyle]} />
);

const styles = StyleSheet.create({
  small: { alignSelf: 'center' },
  block: { alignSelf: 'stretch' },
  half: { alignSelf: 'center', width: Dimension.relativeWidth(50) },
  face: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20, borderWidth: 1 },
  tappable: { minHeight: TOUCH_TARGET },
  bold: { fontFamily: 'ProductSans-Bold' },
});
