import { StyleSheet, View } from 'react-native';
import { Label, PagedList, Screen } from '@/components/ui';
import { Color, joined, size } from '@/constants';
import { Actions, usePagedList } from '@/store';
import { OnboardingGate } from './OnboardingGate';

const SHARES = [0.8, 1, 0.5, 0.6];

export const YottaDirectPaymentList = () => (
  <OnboardingGate wording="list">
    <Transactions />
  </OnboardingGate>
);

function Transactions() {
  const list = usePagedList({
    request: Actions.yottaDirectPaymentListingWatcher,
    query: { 'request-from': 'app' },
    pageOf: (reply) => reply.data,
    idOf: (payment) => payment.yp_id,
  });

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <Row isHeading cells={['Date', 'Reference', 'Status', 'Amount']} />
      <PagedList
        list={list}
        renderRow={({ readable_date, yp_message, yottapay_status_readable, currency_code, yp_paid_amount }) => (
          <Row
            cells={[
              readable_date,
              yp_message,
              yottapay_status_readable,
              joined('', yp_paid_amount && currency_code, yp_paid_amount),
            ]}
          />
        )}
        emptyText="No payments found!"
      />
    </Screen>
  );
}

const Row = ({ cells, isHeading }: { cells: string[]; isHeading?: boolean }) => (
  <View role="row" style={[styles.row, isHeading && styles.heading]}>
    {cells.map((cell, index) => (
      <Label
        key={index}
        bolder={isHeading}
        align="center"
        color={isHeading ? Color.PRIMARY : Color.DARK_GREY}
        fontSize={size(14, 22)}
        style={{ flex: SHARES[index] }}
      >
        {cell}
      </Label>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: size(18, 26),
    paddingHorizontal: size(8, 20),
    borderBottomWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  heading: { backgroundColor: Color.MODAL_BACK_COLOR },
});
