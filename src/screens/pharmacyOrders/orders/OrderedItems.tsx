import { StyleSheet, View } from 'react-native';
import { BackOrderNote, Block, BlockHeading, BlockText, orderedText } from '@/components/checkout';
import { Color, isOn, joined, known, size } from '@/constants';
import { useMoney } from '@/store';
import type { OrderedPrescription, PrescriptionOrderItem } from '@/store/pharmacyOrders/types';

/** The items of one prescription in an order. */
export const OrderedItems = ({ multiple, prescription, items }: OrderedPrescription) => (
  <Block>
    {!isOn(multiple) && prescription && (
      <BlockHeading color={Color.PRIMARY}>
        {joined('', prescription.readable_id, known`(${prescription.pharmacy_name})`)}
      </BlockHeading>
    )}
    <BlockText bolder align="right">
      Price
    </BlockText>
    {items?.map((item, place) => (
      <Item key={place} {...item} />
    ))}
  </Block>
);

function Item({ type_label, quantity, back_order_ship_date, poi_item_type, poi_price }: PrescriptionOrderItem) {
  const money = useMoney();
  const isHighlighted = Number(poi_item_type) === 1;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <BlockText color={isHighlighted ? Color.PRIMARY : Color.BLACK}>
          {isOn(quantity) ? orderedText(type_label, quantity) : type_label}
        </BlockText>
        <BackOrderNote date={back_order_ship_date} />
      </View>
      {!isHighlighted && <BlockText>{money(poi_price)}</BlockText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(12, 20) },
  texts: { flex: 1, gap: 2 },
});
