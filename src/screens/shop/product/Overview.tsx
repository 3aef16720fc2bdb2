import { StyleSheet, View } from 'react-native';
import { Stars } from '@/components/reviews';
import { QuantityStepper } from '@/components/shop';
import { Label } from '@/components/ui';
import { Color, isOn, size } from '@/constants';
import { openPage } from '@/services/links';
import { useMoney, useUser } from '@/store';
import type { ProductDetailData } from '@/store/shop/types';
import { openListing } from '../destinations';

type Props = {
  page: ProductDetailData;
  quantity: number;
  onQuantity: (quantity: number) => void;
  onReport: () => void;
};

/** The product's name, seller, rating and links, beside its quantity and price. */
export function Overview({ page, quantity, onQuantity, onReport }: Props) {
  const { product, review_details, terms_condition_link, refund_policy_link } = page;
  const { vendor, price_with_markup, back_order_ship_date } = product;
  const money = useMoney();
  const showsPrice = isOn(useUser()?.allow_add_to_cart) && price_with_markup != null;

  return (
    <View>
      <View style={styles.columns}>
        <View style={styles.left}>
          <Label role="heading" bolder color={Color.DARK_GREY} fontSize={size(21, 32)}>
            {product.prd_name}
          </Label>
          {vendor && (
            <Label
              color={Color.PRIMARY_SHOP}
              fontSize={size(15, 24)}
              onPress={() => openListing({ currentVendor: vendor })}
              style={styles.seller}
            >
              {vendor.vnd_name}
            </Label>
          )}
          <View style={styles.line}>
            <Stars rating={review_details?.average} />
            <Label color={Color.GREY} fontSize={size(13, 20)}>{` ( ${review_details?.total_count ?? 0} )`}</Label>
          </View>
        </View>
        <View style={styles.right}>
          <QuantityStepper quantity={quantity} onChange={onQuantity} />
          {showsPrice && (
            <Label bolder color={Color.PRIMARY_SHOP} fontSize={size(23, 36)}>
              {money(price_with_markup)}
            </Label>
          )}
        </View>
      </View>
      <View style={[styles.line, styles.links]}>
        {!!terms_condition_link && <Link text="T&C" onPress={() => openPage(terms_condition_link)} />}
        {!!refund_policy_link && <Link text="Refund Policy" onPress={() => openPage(refund_policy_link)} />}
        <Link text="Report Product" onPress={onReport} />
      </View>
      {!!back_order_ship_date && (
        <Label color={Color.COLOR2} fontSize={size(14, 22)} mb={4}>
          {`This product is currently out of stock, however you can order it on back order and it will be delivered on ${back_order_ship_date}`}
        </Label>
      )}
    </View>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Label color={Color.GREY} fontSize={size(13, 20)} onPress={onPress} style={styles.link}>
    {text}
  </Label>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: size(12, 24) },
  left: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end', gap: size(8, 14) },
  seller: { paddingVertical: size(8, 12) },
  line: { flexDirection: 'row', alignItems: 'center' },
  links: { flexWrap: 'wrap', columnGap: size(20, 32) },
  link: { paddingVertical: size(13, 16) },
});
