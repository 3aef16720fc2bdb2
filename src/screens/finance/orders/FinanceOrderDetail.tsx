import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardStyles, DetailRow, FormButton, Label, Screen } from '@/components/ui';
import { joined, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { tellRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { Actions, dispatch, useDetail, useMoney, useSave } from '@/store';
import type { FinanceOrderRecord, OrderTotalInfo } from '@/store/finance/types';
import { CodeWindow } from './CodeWindow';
import { type OrderChange, UpdateOrderSheet } from './UpdateOrderSheet';

/** Only an order that was raised from this app can be changed here. */
const OWN_SOURCES = ['nuvela-consent', 'nuvela-direct'];

export function FinanceOrderDetail() {
  const { order_id } = useParams(Routes.FINANCE_ORDER_DETAIL);
  const {
    record: order,
    load,
    isFresh,
  } = useDetail({
    request: Actions.financeOrderFetchWatcher,
    payload: { order_id },
    recordOf: (reply) => reply.data?.element,
  });
  const [sheet, setSheet] = useState<'code' | 'update'>();
  const [totalInfo, setTotalInfo] = useState<OrderTotalInfo>({});
  const confirm = useSave(Actions.financeOrderConfirmWatcher);
  const cancel = useSave(Actions.financeOrderCancelWatcher);
  const updateTotal = useSave(Actions.financeOrderUpdateTotalWatcher);

  const isWaiting = order?.status === 'PRE_BOOKING';
  const canChange = isWaiting && OWN_SOURCES.includes(order.requestSentFrom ?? '');
  const close = () => setSheet(undefined);

  function reload() {
    tellRoute(Routes.FINANCE_ORDER, { refreshList: true });
    load();
  }

  const openUpdate = () =>
    dispatch(
      Actions.financeOrderGetTotalInfoWatcher({ order_id }, ({ data }) => {
        setTotalInfo(data ?? {});
        setSheet('update');
      }),
    );

  function update(change: OrderChange) {
    const onUpdated = () => {
      close();
      reload();
    };
    updateTotal({ orderId: order_id, loanRequestId: totalInfo.loanRequest?.flr_id ?? 0, ...change }, onUpdated, close);
  }

  const askToCancel = () =>
    showAlert('Warning', 'Are you sure you want to cancel this order?', [
      { text: 'No' },
      { text: 'Yes', onPress: () => cancel({ order_id }, reload) },
    ]);

  return (
    <Screen scrolls load={load} isFresh={isFresh} style={cardStyles.page}>
      {order && <Cards {...order} />}
      {isWaiting && <FormButton click={() => setSheet('code')}>Add 4 digit code here</FormButton>}
      {canChange && (
        <View style={styles.buttons}>
          <FormButton outlined style={styles.wider} labelStyle={styles.buttonText} click={openUpdate}>
            Change Order Amount
          </FormButton>
          <FormButton outlined style={styles.narrower} labelStyle={styles.buttonText} click={askToCancel}>
            Cancel Order
          </FormButton>
        </View>
      )}
      <CodeWindow
        visible={sheet === 'code'}
        onClose={close}
        onConfirm={(confirmation_code) => confirm({ order_id, confirmation_code }, reload)}
      />
      <UpdateOrderSheet visible={sheet === 'update'} info={totalInfo} onClose={close} onUpdate={update} />
    </Screen>
  );
}

function Cards(order: FinanceOrderRecord) {
  const money = useMoney(' ');
  const card = [cardStyles.card, styles.card];
  return (
    <>
      <View style={cardStyles.card}>
        <Label role="heading" bolder fontSize={size(17, 28)} style={cardStyles.title}>
          {joined(' ', 'Order Id:', order.retailer_order_id)}
        </Label>
      </View>
      <View style={card}>
        <DetailRow label="Customer Name" value={order.Name} />
        <DetailRow label="Customer Email" value={order.email} />
        <DetailRow label="Customer Mobile" value={order.mobile} />
        <DetailRow label="Income Type" value={order.income_type?.toUpperCase()} />
      </View>
      <View style={card}>
        <DetailRow label="Billing Address" value={order.Billing_address} />
        <DetailRow label="Shipping Address" value={order.Shipping_address} />
      </View>
      <View style={card}>
        <DetailRow label="Total Loan Amount" value={money(order.total)} />
        <DetailRow label="Deposit Amount" value={money(order.deposit_amount)} />
        <DetailRow label="Status" value={order.status} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: size(16, 26) },
  buttons: { flexDirection: 'row', gap: size(12, 20) },
  wider: { flex: 3 },
  narrower: { flex: 2 },
  buttonText: { fontFamily: 'ProductSans-Bold', fontSize: size(15, 24) },
});
