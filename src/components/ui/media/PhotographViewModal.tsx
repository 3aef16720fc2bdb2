import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { byWidth, Color, Shadow, size, TOUCH_TARGET } from '@/constants';
import { IconButton } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Sheet } from '../overlay/Sheet';
import { Photo } from './Photo';

type Props = {
  /** The photograph's address: a web address or a "data:" text. */
  title?: string | null;
  dateAdded?: string | null;
  visible: boolean;
  /** The owner turns `visible` off here. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
};

export function PhotographViewModal({ title, dateAdded, visible, onClose, style }: Props) {
  return (
    <Sheet label="Photograph" placement="full" visible={visible} onClose={onClose} style={style}>
      <View style={styles.top}>
        <Label align="center" fontSize={size(15, 24)} style={styles.date}>
          {dateAdded ? `Added on: ${dateAdded}` : ''}
        </Label>
        <IconButton name="cancel" label="Close" color={Color.PRIMARY_SHOP} size={size(30, 40)} onPress={onClose} />
      </View>
      {!!title && (
        <View style={styles.frame}>
          <Photo label="Photograph" source={{ uri: title }} resizeMode="cover" style={styles.photo} />
        </View>
      )}
    </Sheet>
  );
}

const borderRadius = byWidth(10, 15);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', padding: size(8, 16) },
  date: { flex: 1, marginLeft: TOUCH_TARGET },
  frame: {
    flex: 1,
    margin: size(15, 24),
    marginTop: 0,
    borderRadius,
    backgroundColor: Color.BACKGROUND_GREY,
    boxShadow: Shadow.CARD,
  },
  photo: { flex: 1, borderRadius },
});
