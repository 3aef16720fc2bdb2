import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { Color, size, TOUCH_TARGET } from '@/constants';
import { IconButton, type IconName } from '../basics/Icon';
import { Label } from '../basics/Label';

type Props = {
  title?: string;
  color?: string;
  /** The button at the right: a tick named "Done" unless said otherwise. */
  icon?: IconName;
  iconLabel?: string;
  onPress: () => void;
  /** A second line under the title. */
  children?: ReactNode;
};

export function SheetHeading({
  title,
  color = Color.PRIMARY,
  icon = 'done',
  iconLabel = 'Done',
  onPress,
  children,
}: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.titles}>
        <Label role="heading" align="center" color={color} fontFamily="ProductSans-Bold" fontSize={size(17, 28)}>
          {title}
        </Label>
        {children}
      </View>
      <IconButton name={icon} label={iconLabel} color={color} size={size(26, 40)} onPress={onPress} />
    </View>
  );
}

/** For a sheet with a search box: while the keyboard shows, the button hides that first. */
export function TypingHeading(props: Props) {
  const isTyping = useKeyboardState((keyboard) => keyboard.isVisible);
  if (!isTyping) return <SheetHeading {...props} />;
  return <SheetHeading {...props} icon="keyboard-hide" iconLabel="Hide keyboard" onPress={Keyboard.dismiss} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: size(8, 20), paddingHorizontal: size(8, 30) },
  // As wide a margin as the button, so that the title stands in the middle.
  titles: { flex: 1, gap: 2, marginLeft: TOUCH_TARGET },
});
