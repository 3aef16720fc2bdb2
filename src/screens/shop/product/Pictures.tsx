import { StyleSheet, View } from 'react-native';
import { ShopPicture } from '@/components/shop';
import { Carousel } from '@/components/ui';
import { Color, Dimension, isOn, size } from '@/constants';
import type { ProductDetailData, ShopProductRecord } from '@/store/shop/types';
import { Heart } from '../Heart';
import { useProductActions } from '../useProductActions';

const HEIGHT = Dimension.relativeHeight(25);

const picturesOf = (product: ShopProductRecord) => [
  ...new Set([product, ...(product.images ?? [])].flatMap(({ image_url }) => image_url || [])),
];

export function Pictures({ page }: { page?: ProductDetailData }) {
  const { toggleFavourite } = useProductActions();
  const pictures = page ? picturesOf(page.product) : [];
  const isFavourite = isOn(page?.wishlist);

  return (
    <View style={styles.frame}>
      {pictures.length > 0 ? (
        <Carousel label="Picture" pictures={pictures} height={HEIGHT} resizeMode="contain" />
      ) : (
        <ShopPicture style={{ height: HEIGHT }} />
      )}
      {page && (
        <Heart
          hasDisc
          name={page.product.prd_name}
          isFavourite={isFavourite}
          onPress={() => toggleFavourite(page.product.prd_id, isFavourite)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: size(16, 32),
    marginTop: 4,
    borderRadius: size(14, 20),
    overflow: 'hidden',
    backgroundColor: Color.BACKGROUND_GREY,
  },
});
