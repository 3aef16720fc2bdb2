import { StyleSheet, View } from 'react-native';
import { Card, CARD_LIST, Label, PagedList, Screen } from '@/components/ui';
import { Color, isOn, size, storedDay } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, useMoney, usePagedList } from '@/store';
import type { ClientSubscriptionPaymentRecord } from '@/store/payments/types';
import { rowStyles } from '../PaymentRow';

export function ClientSubscriptionPayments() {
  const { elementId } = useParams(Routes.CLIENT_SUBSCRIPTION_PAYMENTS);
  const money = useMoney();
  // No `idOf`: `cst_cs_id` may repeat.
  const list = usePagedList({
    request: Actions.clientSubscriptionPaymentsWatcher,
    query: { limit: 20, elementId },
    pageOf: ({ data }) => ({ elements: data?.elements, hasMore: isOn(data?.hasMore) }),
    cursorOf: (payment: ClientSubscriptionPaymentRecord) => payment.cst_cs_id,
  });

  return (
    <Screen load={list.reload} showsLoader={false}>
      <PagedList
        list={list}
        renderRow={(payment) => (
          <Card>
            <View style={rowStyles.content}>
              <Column title="Amount" value={money(payment.cst_amount)} />
              <Column title="Date" value={storedDay(payment.create_date)} />
            </View>
          </Card>
        )}
        emptyText="No subscription payments yet!"
        contentStyle={CARD_LIST}
      />
    </Screen>
  );
}

const Column = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.column}>
    <Label bolder fontSize={size(14, 22)}>
      {title}
    </Label>
    <Label color={Color.DARK_GREY} fontSize={size(15, 24)}>
      {value}
    </Label>
  </View>
);

const styles = StyleSheet.create({ column: { flex: 1, gap: 2 } });
