import { Text, type TextProps, type TextStyle } from 'react-native';
import { Color, type FontFamily, Fonts } from '@/constants';

export type LabelProps = Omit<TextProps, 'onPress'> & {
  color?: string;
  secondary?: boolean;
  fontSize?: number;
  fontFamily?: FontFamily;
  align?: TextStyle['textAlign'];
  mt?: number;
  mb?: number;
  ml?: number;
  mr?: number;
  /** Keeps the weight of the surrounding text; it is `bolder` that emboldens. */
  bold?: boolean;
  bolder?: boolean;
  light?: boolean;
  lighter?: boolean;
  singleLine?: boolean;
  doubleLine?: boolean;
  uppercase?: boolean;
  lowercase?: boolean;
  onPress?: () => void;
};

const UNDERLINED: TextStyle = { textDecorationLine: 'underline' };

/** Each font file holds one weight, and Android falls back to its own font when asked for another. */
const boldFace = (family: FontFamily): FontFamily =>
  family.startsWith('montserrat') ? Fonts.Bold : 'ProductSans-Bold';

export function Label({
  color = Color.PRIMARY,
  secondary,
  fontSize = 14,
  fontFamily = 'ProductSans-Regular',
  align = 'left',
  mt,
  mb,
  ml,
  mr,
  bold,
  bolder,
  light,
  lighter,
  singleLine,
  doubleLine,
  numberOfLines,
  uppercase,
  lowercase,
  onPress,
  role = onPress && 'link',
  'aria-live': live,
  style,
  children,
  ...rest
}: LabelProps) {
  const weight = light ? '400' : lighter ? '200' : 'normal';
  const look: TextStyle = {
    fontWeight: bold ? undefined : bolder ? 'normal' : weight,
    fontFamily: bolder && !bold ? boldFace(fontFamily) : fontFamily,
    color: secondary ? Color.LIGHT_GREY : color,
    fontSize,
    textAlign: align,
    marginTop: mt,
    marginBottom: mb,
    marginLeft: ml,
    marginRight: mr,
  };
  const cased = (text: string) => (uppercase ? text.toUpperCase() : lowercase ? text.toLowerCase() : text);

  return (
    <Text
      {...rest}
      role={role}
      aria-live={live}
      // React Native's `Text`, unlike its `View`, does not pass `aria-live` on to Android.
      accessibilityLiveRegion={live === 'off' ? 'none' : live}
      numberOfLines={singleLine ? 1 : doubleLine ? 2 : numberOfLines}
      onPress={onPress && (() => onPress())}
      style={[look, role === 'link' && UNDERLINED, style]}
    >
      {typeof children === 'string' ? cased(children) : children}
    </Text>
  );
}
