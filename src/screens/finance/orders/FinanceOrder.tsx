/*
 * Lists finance orders of the status given by the route, so that one screen serves several tiles
 * of the finance menu. The status goes into the query, chooses the text for an empty list and
 * decides whether the note about codes is shown. A tap on a row opens that order's detail screen.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Label, NoteBox, PagedList, Ripple, Screen } from '@/components/ui';
import { Color, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, useMoney, usePagedList } from '@/store';
import type { FinanceOrderRow } from '@/store/finance/types';

/**
 * Two sentences joined by a line break, so each starts on its own line in the note.
 */
const CODE_NOTE = [
  'Below are all clients that have been approved for Buy Now, Pay Later.',
  'Receive your payments by entering the four digit code the client needs to give you.',
].join('\n');

/**
 * Looked up by the route's status: "refunded" gives "No current refunds". A status without an
 * entry here falls back to the general text in the component.
 */
const EMPTY_TEXTS: Record<string, string> = {
  open: 'No finance applications available',
  pre_booking: 'No finance applications available',
  live: 'No current applications',
  refunded: 'No current refunds',
};

export function FinanceOrder() {
  const { orderStatus = '' } = useParams(Routes.FINANCE_ORDER);
  const list = usePagedList({
    request: Actions.financeOrderListingWatcher,
    query: { status: orderStatus },
    // The reply names its rows orders, while the paged list expects elements, so the page is
    // rebuilt here. Without data both values are undefined.
    pageOf: ({ data }) => ({ elements: data?.orders, total: data?.total }),
    // The same reference serves as the row's identity, as its heading and as the param for the
    // detail screen, so it has to be unique within the list.
    idOf: (order) => order.retailer_order_id,
  });

  // The code note belongs to the pre_booking status alone, as that is the list where codes are
  // entered.
  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader}>
      {orderStatus === 'pre_booking' && <NoteBox style={styles.notice}>{CODE_NOTE}</NoteBox>}
      <PagedList
        list={list}
        renderRow={(order) => <Row {...order} />}
        emptyText={EMPTY_TEXTS[orderStatus] ?? 'No applications available'}
        contentStyle={{ paddingTop: size(6, 10) }}
      />
    </Screen>
  );
}

/**
 * The left column takes the space that is left over and cuts its texts to one line; the amount and
 * stage stand on the right. The total goes through the money hook and isn't printed raw.
 */
function Row({ retailer_order_id, Customer_Name, total, stage }: FinanceOrderRow) {
  const money = useMoney();
  return (
    <Card>
      <Ripple
        onPress={() => openRoute(Routes.FINANCE_ORDER_DETAIL, { order_id: retailer_order_id })}
        style={styles.row}
      >
        <View style={[styles.column, styles.fill]}>
          <Label singleLine bolder color={Color.DARK_GREY} fontSize={size(16, 25)}>
            {retailer_order_id}
          </Label>
          <Label singleLine color={Color.GREY} fontSize={size(14, 22)}>
            {Customer_Name}
          </Label>
        </View>
        <View style={[styles.column, styles.narrow]}>
          <Label bolder align="right" fontSize={size(16, 25)}>
            {money(total)}
          </Label>
          <Label uppercase align="right" color={Color.GREY} fontSize={size(13, 20)}>
            {stage}
          </Label>
        </View>
      </Ripple>
    </Card>
  );
}

const styles = StyleSheet.create({
  notice: { margin: size(12, 20), marginBottom: 0 },
  row: { flex: 1, flexDirection: 'row', gap: 12, borderRadius: size(12, 18), padding: size(14, 22) },
  column: { gap: size(4, 8) },
  fill: { flex: 1 },
  // A long stage takes a second line, and leaves the reference its room.
  narrow: { maxWidth: '40%' },
});
