import { StyleSheet, View } from 'react-native';
import {
  BackOrderNote,
  Block,
  BlockHeading,
  BlockText,
  isSome,
  lineAmount,
  OrderedShipping,
  orderedText,
} from '@/components/checkout';
import { Hr } from '@/components/ui';
import { Color, size, twoDecimals } from '@/constants';
import { useMoney } from '@/store';
import type { ShopOrderItem, ShopOrderVendor } from '@/store/checkout/orderTypes';

const SMALL = { color: Color.GREY, fontSize: size(13, 20) };

/** One seller's part of an order. */
export function SoldBy({ seller }: { seller: ShopOrderVendor }) {
  const items = seller.items ?? [];
  const contact = items.at(0)?.product?.vendor;
  const small = (text?: string | null) =>
    !!text && (
      <BlockText selectable {...SMALL}>
        {text}
      </BlockText>
    );

  return (
    <Block label={seller.ord_vnd_vnd_name}>
      <View style={styles.lines}>
        {small('Sold by')}
        <BlockHeading color={Color.PRIMARY_SHOP} fontSize={size(17, 27)}>
          {seller.ord_vnd_vnd_name}
        </BlockHeading>
        <View style={styles.contact}>
          {small(contact?.vnd_contact)}
          {small(contact?.vnd_email)}
        </View>
        {small(contact?.additional_data?.operatingHours)}
      </View>
      <Hr />
      {items.length > 0 && (
        <>
          <Columns look={SMALL} texts={['Name', 'Discount', 'Price']} />
          {items.map((item, place) => (
            <Item key={place} item={item} />
          ))}
          <Hr />
        </>
      )}
      <OrderedShipping
        name={seller.ord_vnd_shipping_option_name}
        amount={seller.ord_vnd_shipping_amount}
        day={seller.expected_shipping_day}
      />
    </Block>
  );
}

function Item({ item }: { item: ShopOrderItem }) {
  const money = useMoney();
  const name = orderedText(item.product?.prd_name ?? '', item.ord_itm_qnt);
  const amounts = [item.ord_itm_discount_amount, item.ord_itm_prd_price].map((each) =>
    money(each == null ? each : twoDecimals(lineAmount(each, item.ord_itm_qnt))),
  );
  return (
    <View style={styles.lines}>
      <Columns texts={[isSome(item.ord_itm_refunded_amount) ? `${name} (Refunded)` : name, ...amounts]} />
      <BackOrderNote date={item.back_order_ship_date} />
    </View>
  );
}

const Columns = ({ texts, look }: { texts: string[]; look?: typeof SMALL }) => (
  <View style={styles.columns}>
    {texts.map((text, place) => (
      <BlockText key={place} {...look} style={place === 0 ? styles.name : styles.amount}>
        {text}
      </BlockText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: size(3, 6) },
  contact: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(14, 24) },
  columns: { flexDirection: 'row', gap: size(4, 12) },
  name: { flex: 1 },
  amount: { minWidth: size(68, 130), textAlign: 'right' },
});
