/*
 * A card for one order, with two columns of text that open the order and, beside them, a button
 * that opens its invoice as a PDF. The caller gives the total apart from the order and decides
 * what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { Card, CARD_RADIUS, IconButton, Ripple } from '@/components/ui';
import { type Amount, Color, joined, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { useMoney } from '@/store';
import type { OrderSummary } from '@/store/checkout/orderTypes';
import { BlockText } from './Block';

type Props = { order: OrderSummary; total: Amount; onPress: () => void };

/** An order in a list, with its invoice once there is one. */
export function OrderRow({ order, total, onPress }: Props) {
  const money = useMoney();
  const { readable_order_id: number, readable_date: date, client_invoice_url: pdf } = order;
  const small = { color: Color.GREY, fontSize: size(13, 20) };

  // The third line is what follows the date in the longer text: '4 May 2030' taken off '4 May 2030
  // 10:15' leaves '10:15'. This counts characters, so the longer text must begin with the date.
  // Without a date nothing is cut off.
  return (
    <Card>
      <Ripple onPress={onPress} style={styles.row}>
        <View style={styles.column}>
          <BlockText bolder>{number}</BlockText>
          <BlockText {...small}>{date}</BlockText>
          <BlockText {...small}>{order.readable_date_time?.slice(date?.length).trim()}</BlockText>
        </View>
        <View style={styles.column}>
          <BlockText bolder color={Color.PRIMARY_SHOP}>
            {money(total)}
          </BlockText>
          <BlockText {...small}>{order.order_status_readable}</BlockText>
        </View>
      </Ripple>
      {!!pdf && (
        <IconButton
          name="file-download"
          label={joined(' ', 'Invoice of', number)}
          color={Color.PRIMARY_SHOP}
          size={size(26, 40)}
          onPress={() => openRoute(Routes.PDF_VIEWER, { pdf })}
          style={styles.invoice}
        />
      )}
    </Card>
  );
}

/**
 * Both the width of the button and the right padding of the row, so the text never runs under the
 * button. The padding stays without an invoice, which keeps the columns of all rows in line.
 */
const INVOICE_WIDTH = size(60, 96);

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    gap: 8,
    padding: size(14, 24),
    paddingRight: INVOICE_WIDTH,
    borderRadius: CARD_RADIUS,
  },
  column: { flex: 1, gap: size(2, 4) },
  invoice: { position: 'absolute', top: 0, right: 0, bottom: 0, width: INVOICE_WIDTH },
});
