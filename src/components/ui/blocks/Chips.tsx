import { StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { IconButton } from '../basics/Icon';
import { Label } from '../basics/Label';

type Props<Item> = {
  items: Item[];
  /** Not needed where the items are texts. */
  textOf?: (item: Item) => string;
  onRemove: (item: Item) => void;
};

/** What has been collected so far, each with a button that takes it out again. */
export function Chips<Item>({ items, textOf = String, onRemove }: Props<Item>) {
  if (items.length === 0) return null;
  return (
    <View role="list" style={styles.chips}>
      {items.map((item, index) => (
        <View key={index} role="listitem" style={styles.chip}>
          <Label singleLine color={Color.PRIMARY_DARK} fontSize={size(14, 22)} style={styles.text}>
            {textOf(item)}
          </Label>
          <IconButton
            name="cancel"
            label={`Remove ${textOf(item)}`}
            size={size(20, 30)}
            onPress={() => onRemove(item)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8, 12) },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: size(16, 20),
    borderRadius: 30,
    backgroundColor: Color.LIGHT_COLOR,
  },
  text: { flexShrink: 1 },
});
