import { Pressable, StyleSheet, View } from 'react-native';
import { ShopPicture } from '@/components/shop';
import { Icon, Label } from '@/components/ui';
import { Color, normalize, size } from '@/constants';
import { spaceKey } from '@/platform/spaceKey';
import { useMoney } from '@/store';
import type { ProductPickerItem } from './products';

type Props = { product: ProductPickerItem; role: 'radio' | 'checkbox'; isMarked: boolean; onPress: () => void };

export function ProductRow({ product, role, isMarked, onPress }: Props) {
  const money = useMoney(' ');
  return (
    <Pressable role={role} aria-checked={isMarked} onPress={onPress} {...spaceKey(onPress)} style={styles.row}>
      <ShopPicture uri={product.prd_image} style={styles.picture} />
      <View style={styles.texts}>
        <Label bolder doubleLine color={isMarked ? Color.PRIMARY : Color.DARK_GREY} fontSize={size(16, 24)}>
          {product.title}
        </Label>
        <Label color={Color.GREY} fontSize={size(13, 20)}>
          {product.vendor_name}
        </Label>
        <Label color={Color.DARK_GREY} fontSize={size(14, 22)}>
          {money(product.price)}
        </Label>
      </View>
      <Icon name="fiber-manual-record" size={size(16, 24)} color={isMarked ? Color.PRIMARY : Color.TRANSPARENT} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 20),
    marginLeft: size(16, 28),
    paddingVertical: size(10, 14),
    paddingRight: size(6, 12),
    borderBottomWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  picture: { width: normalize(63), height: normalize(63), borderRadius: size(10, 12) },
  texts: { flex: 1, gap: 2 },
});
