import type { ReactNode } from 'react';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { spaceKey } from '@/platform/spaceKey';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';

/** Room for two lines. With rows of one height, a sheet knows its own before anything is drawn. */
export const ROW_HEIGHT = Math.round(size(52, 76) * Math.max(1, PixelRatio.getFontScale()));
export const ROW_INSET = size(16, 28);
const DOT = size(14, 22);

/** How a row's texts are drawn, marked or not. Spread it into a `Label`. */
export const rowText = (isMarked = false, color: string = Color.PRIMARY) => ({
  color: isMarked ? color : Color.DARK_GREY,
  fontFamily: isMarked ? Fonts.Bold : Fonts.Regular,
  fontSize: size(15, 24),
  numberOfLines: 2,
});

export type RowText = ReturnType<typeof rowText>;

type Props = {
  role: 'radio' | 'checkbox';
  isMarked: boolean;
  color?: string;
  onPress: () => void;
  children: ReactNode;
};

export function ChoiceRow({ role, isMarked, color, onPress, children }: Props) {
  return (
    <Pressable
      role={role}
      aria-checked={isMarked}
      onPress={onPress}
      {...spaceKey(onPress)}
      style={[styles.row, styles.ruled]}
    >
      {children}
      {isMarked && <Icon name="fiber-manual-record" size={DOT} color={color} style={styles.dot} />}
    </Pressable>
  );
}

/** A row that cannot be chosen, such as the names of the columns. */
export const PlainRow = ({ children }: { children: ReactNode }) => (
  <View style={[styles.row, styles.ruled]}>{children}</View>
);

export const Subheading = ({ text }: { text: string }) => (
  <View style={styles.subheading}>
    <Label role="heading" align="center" fontFamily="ProductSans-Bold" fontSize={size(17, 28)}>
      {text}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10, 16),
    paddingLeft: ROW_INSET,
    // The dot's place is always kept free, so that marking a row moves nothing.
    paddingRight: ROW_INSET + DOT * 1.5,
  },
  ruled: { borderBottomWidth: 1, borderColor: Color.BORDER_LIGHT_COLOR },
  dot: { position: 'absolute', right: ROW_INSET },
  subheading: { height: ROW_HEIGHT, justifyContent: 'center' },
});
