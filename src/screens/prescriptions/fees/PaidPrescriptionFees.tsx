import { StyleSheet, View } from 'react-native';
import { Card, IconButton, Label, PagedList, Screen } from '@/components/ui';
import { Color, CommonStyle, type Id, isOn, sameId, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useMoney, usePagedList, useSave } from '@/store';
import { TextColumns } from '../TextColumns';

export function PaidPrescriptionFees() {
  const money = useMoney();
  const refund = useSave(Actions.refundPrescriptionFeesWatcher);
  const list = usePagedList({
    request: Actions.paidPrescriptionFeesListingWatcher,
    query: {},
    pageOf: (reply) => reply.data,
    idOf: (payment) => payment.trans_id,
  });

  const askToRefund = (elementId: Id) =>
    askYesOrNo('Warning', 'Are you sure you want to refund this fee?', () =>
      refund({ elementId }, () => {
        // The reload may take its time, or fail.
        list.patch((payment) =>
          sameId(payment.trans_ref_id, elementId) ? { ...payment, is_refunded: true } : payment,
        );
        list.reload();
      }),
    );

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <PagedList
        list={list}
        emptyText="No fees paid yet"
        contentStyle={{ paddingTop: size(6, 10) }}
        endSpace={size(12, 20)}
        renderRow={(payment) => (
          <Card aria-label={String(payment.prescription_id ?? '')}>
            <TextColumns
              left={[payment.readable_date, money(payment.trans_amount)]}
              right={[payment.practitioner_name, payment.prescription_id]}
            />
            <View style={[CommonStyle.contentCenter, styles.mode]}>
              <Label color={Color.GREY} fontSize={size(13, 20)}>
                {payment.trans_pay_mode?.toUpperCase()}
              </Label>
            </View>
            <View style={[CommonStyle.contentCenter, styles.refund]}>
              {isOn(payment.is_refunded) ? (
                <Label bolder color={Color.GREY} fontSize={size(11, 18)}>
                  REFUNDED
                </Label>
              ) : (
                <IconButton
                  name="undo"
                  label="Refund"
                  size={size(26, 40)}
                  onPress={() => askToRefund(payment.trans_ref_id)}
                />
              )}
            </View>
          </Card>
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  mode: { width: size(56, 110) },
  refund: { width: size(78, 130), borderLeftWidth: 1, borderColor: Color.BORDER_LIGHT_COLOR },
});
