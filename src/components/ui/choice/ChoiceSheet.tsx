import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Color, Dimension, size } from '@/constants';
import { Label } from '../basics/Label';
import { Sheet } from '../overlay/Sheet';
import { SheetHeading } from '../overlay/SheetHeading';
import { ChoiceList, type ChoiceListProps } from './ChoiceList';

type Props<Item> = ChoiceListProps<Item> & {
  visible: boolean;
  title?: string;
  /** A second line under the title. */
  info?: string;
  infoColor?: string;
  /** In place of the title with its tick. */
  heading?: ReactNode;
  onClose: () => void;
  onHidden?: () => void;
  /** For very long lists: nearly as high as the window. */
  isTall?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The core of every list to choose from. What is marked, and what closing means, is its owner's matter. */
export function ChoiceSheet<Item>({
  visible,
  title = '',
  info,
  infoColor = Color.BLACK,
  heading,
  onClose,
  onHidden,
  isTall,
  style,
  ...list
}: Props<Item>) {
  const { search, color = Color.PRIMARY } = list;
  return (
    <Sheet
      label={title}
      visible={visible}
      onClose={onClose}
      onHidden={onHidden}
      style={[isTall ? styles.tall : search ? styles.searchable : styles.fitted, style]}
      heading={
        heading ?? (
          <SheetHeading title={title} color={color} onPress={onClose}>
            {!!info && (
              <Label align="center" fontFamily="ProductSans" fontSize={size(13, 20)} color={infoColor}>
                {info}
              </Label>
            )}
          </SheetHeading>
        )
      }
    >
      <ChoiceList {...list} color={color} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  tall: { height: Dimension.relativeHeight(90) },
  searchable: { height: Dimension.relativeHeight(60) },
  fitted: { maxHeight: Dimension.relativeHeight(70) },
});
