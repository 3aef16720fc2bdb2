/*
 * Lays out the loaded shop home as one vertical scroll. Banners go wherever their record points,
 * category tiles open subcategories, and products start a search by name. It fetches nothing
 * itself, and it reports the vertical offset to the caller through onScroll.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ShopPicture, TAB_BAR_ROOM } from '@/components/shop';
import { Carousel, Label, Ripple } from '@/components/ui';
import { Color, Dimension, IsDevice, size } from '@/constants';
import type { ProductTeaser, ShopHomeData } from '@/store/shop/types';
import { openBanner, openResults, openSubCategories } from '../destinations';

/** The shop home's content: banners, main categories, and two rows of products. */
export function Shelves({ home, onScroll }: { home: ShopHomeData; onScroll: (offset: number) => void }) {
  // Missing banners become an empty list. The carousel reports only an index, so its pictures must
  // keep the order and length of this array for a tap to open the right banner.
  const banners = home.banners ?? [];
  return (
    <ScrollView
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      scrollEventThrottle={16}
      contentContainerStyle={styles.page}
    >
      <View style={styles.banners}>
        <Carousel
          label="Banner"
          pictures={banners.map((banner) => banner.image_url)}
          height={Dimension.relativeHeight(100) / (IsDevice() ? 4.8 : 5)}
          resizeMode="stretch"
          onPress={(index) => openBanner(banners[index])}
        />
      </View>
      <View style={styles.categories}>
        {home.categories?.map(({ cat_id, cat_name, image_url }) => (
          <Ripple
            key={cat_id}
            aria-label={cat_name}
            onPress={() => openSubCategories(cat_id, cat_name)}
            style={styles.category}
          >
            <ShopPicture uri={image_url} style={styles.categoryPicture} />
          </Ripple>
        ))}
      </View>
      <Shelf title="Best Sellers" products={home.best_sellers} />
      <Shelf title="Recently Purchased" products={home.recent} />
    </ScrollView>
  );
}

/**
 * A shelf without products still shows its heading above an empty row. A tap searches for the
 * product's name because it passes no id.
 */
const Shelf = ({ title, products }: { title: string; products?: ProductTeaser[] | null }) => (
  <View role="group" aria-label={title}>
    <Label role="heading" bolder color={Color.DARK_GREY} fontSize={size(18, 28)} ml={SIDE} mt={size(6, 12)} mb={GAP}>
      {title}
    </Label>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.shelf}>
      {products?.map(({ prd_name, image_url }, index) => (
        <Ripple
          key={index}
          aria-label={prd_name}
          onPress={() => openResults({ searchValue: prd_name })}
          style={styles.rounded}
        >
          <ShopPicture uri={image_url} style={styles.productPicture} />
        </Ripple>
      ))}
    </ScrollView>
  </View>
);

/**
 * The components above can use these constants because they run after the module has loaded. The
 * style sheet below is built during loading, so the constants must stay ahead of it.
 */
const SIDE = size(14, 28);
const GAP = size(10, 18);
const borderRadius = size(12, 18);

/**
 * A category tile starts at 40% width and grows. Two fit in a row, while a third would need 120%
 * and wraps, so with five categories the last fills its row alone. The page's bottom padding
 * leaves room for the tab bar below the last shelf.
 */
const styles = StyleSheet.create({
  page: { gap: GAP, paddingTop: 4, paddingBottom: TAB_BAR_ROOM },
  rounded: { borderRadius },
  banners: { marginHorizontal: SIDE, borderRadius, overflow: 'hidden' },
  categories: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginHorizontal: SIDE },
  category: { flexGrow: 1, flexBasis: '40%', borderRadius },
  categoryPicture: { height: size(85, 130) },
  shelf: { gap: GAP, paddingHorizontal: SIDE },
  productPicture: { width: size(120, 200), height: size(100, 170) },
});
