import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Stars } from '@/components/reviews';
import { askBasketCount, ShopPicture } from '@/components/shop';
import { Icon, IconButton, type IconName, Label, Ripple } from '@/components/ui';
import { Color, isOn, joined, Shadow, size } from '@/constants';
import { useMoney } from '@/store';
import type { ShopProductRecord } from '@/store/shop/types';
import { openProduct } from '../destinations';
import { Heart } from '../Heart';
import type { ProductActions } from '../useProductActions';
import { offersBasket, shortName } from './tileRules';

type Props = { product: ShopProductRecord; actions: ProductActions };

/** A product across the whole width of its list. */
export function ProductRow(props: Props) {
  const { product } = props;
  return (
    <Tile {...props} style={styles.row}>
      <ShopPicture uri={product.image_url} style={styles.square} />
      <View style={styles.facts}>
        <Label bolder doubleLine color={Color.DARK_GREY} fontSize={size(16, 25)} mr={BUTTON - 6}>
          {product.prd_name}
        </Label>
        <Fact icon="person-outline" text={product.vendor_name} />
        <Fact icon="category" text={product.category_names?.[0] ?? 'N/A'} />
        <Stars rating={product.ratings} starSize={size(16, 26)} />
        <Price product={product} />
        {isOn(product.is_sold_out) && (
          <Label bolder color={Color.RED} fontSize={size(13, 20)}>
            SOLD OUT
          </Label>
        )}
      </View>
    </Tile>
  );
}

/** A product in a grid of two. */
export function ProductCard(props: Props) {
  const { product } = props;
  return (
    <Tile {...props} isCard>
      <ShopPicture uri={product.image_url} style={styles.wide} />
      {isOn(product.best_seller) && (
        <Label bolder color={Color.WHITE} fontSize={size(11, 18)} style={styles.badge}>
          Best Seller
        </Label>
      )}
      <View style={styles.cardFacts}>
        <Label bolder singleLine color={Color.DARK_GREY} fontSize={size(15, 24)}>
          {shortName(product.prd_name)}
        </Label>
        <Stars rating={product.ratings} starSize={size(16, 26)} />
        <Price product={product} />
      </View>
    </Tile>
  );
}

type TileProps = Props & { isCard?: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The two buttons lie beside the tappable tile, not in it, so that screen readers reach all three. */
function Tile({ product, actions, isCard, style, children }: TileProps) {
  const { prd_id, prd_name } = product;
  const isFavourite = isOn(product.wishlist);
  return (
    <View role="article" aria-label={prd_name} style={styles.tile}>
      <Ripple onPress={() => openProduct(prd_id)} style={[styles.rounded, style]}>
        {children}
      </Ripple>
      <Heart
        name={prd_name}
        isFavourite={isFavourite}
        hasDisc={isCard}
        onPress={() => actions.toggleFavourite(prd_id, isFavourite)}
      />
      {offersBasket(product) && (
        <IconButton
          name="add-shopping-cart"
          label={joined(' ', 'Add', prd_name, 'to basket')}
          color={Color.WHITE}
          size={size(20, 30)}
          onPress={() => actions.addToBasket(prd_id, 1, askBasketCount)}
          style={styles.basket}
        />
      )}
    </View>
  );
}

const Fact = ({ icon, text }: { icon: IconName; text?: string | null }) => (
  <View style={styles.fact}>
    <Icon name={icon} color={Color.LIGHT_GREY} size={size(15, 24)} />
    <Label singleLine color={Color.GREY} fontSize={size(13, 20)} style={styles.fill}>
      {text}
    </Label>
  </View>
);

function Price({ product: { price_with_markup } }: { product: ShopProductRecord }) {
  const money = useMoney(' ');
  return (
    <Label bolder color={Color.PRIMARY_SHOP} fontSize={size(17, 27)} mt={2}>
      {price_with_markup != null && money(price_with_markup)}
    </Label>
  );
}

export const TILE_GAP = size(6, 12);
const PADDING = size(10, 16);
const BUTTON = size(44, 58);
const borderRadius = size(14, 20);

const styles = StyleSheet.create({
  tile: { margin: TILE_GAP, borderRadius, backgroundColor: Color.WHITE, boxShadow: Shadow.CARD },
  rounded: { borderRadius },
  row: { flexDirection: 'row', gap: size(12, 22), padding: PADDING },
  square: { width: size(112, 180), height: size(112, 180), borderRadius: size(10, 14) },
  facts: { flex: 1, justifyContent: 'center', gap: size(3, 6) },
  fact: { flexDirection: 'row', alignItems: 'center', gap: size(4, 8) },
  fill: { flex: 1 },
  wide: { height: size(150, 280) },
  cardFacts: { gap: size(6, 10), padding: PADDING },
  badge: {
    position: 'absolute',
    top: size(14, 24),
    paddingHorizontal: size(8, 14),
    paddingVertical: size(4, 6),
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Color.PRIMARY_SHOP,
  },
  basket: {
    position: 'absolute',
    right: size(8, 14),
    bottom: size(8, 14),
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    backgroundColor: Color.PRIMARY_SHOP,
  },
});
