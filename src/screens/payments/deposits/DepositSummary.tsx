import { StyleSheet, View } from 'react-native';
import { Icon, Label, Ripple } from '@/components/ui';
import { type Amount, Color, Shadow, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { useMoney } from '@/store';
import type { DepositListAnswer, PayoutStatus } from '@/store/payments/types';

/** The totals are missing until they have been loaded. */
type Props = { totals: DepositListAnswer['payouts']; onRequest: () => void };

/** The top of the deposit book: the way to a new request, and the two sums. */
export const DepositSummary = ({ totals, onRequest }: Props) => (
  <View style={styles.block}>
    <Ripple onPress={onRequest} style={styles.request}>
      <Icon name="payments" color={Color.WHITE} size={size(24, 36)} />
      <Label bolder color={Color.WHITE} fontSize={size(16, 26)}>
        REQUEST CLIENT DEPOSIT
      </Label>
    </Ripple>
    <View style={styles.totals}>
      <Total title="Unpaid Deposit" amount={totals && (totals.pending ?? '0.00')} status="pending" />
      <Total title="Paid Deposit" amount={totals && (totals.paid ?? '0.00')} status="complete" />
    </View>
  </View>
);

function Total({ title, amount, status }: { title: string; amount?: Amount; status: PayoutStatus }) {
  const money = useMoney();
  return (
    <Ripple onPress={() => openRoute(Routes.PAYOUT, { status })} style={styles.total}>
      <View style={styles.figure}>
        <Label color={Color.GREY} fontSize={size(14, 22)}>
          {title}
        </Label>
        <Label bolder singleLine adjustsFontSizeToFit fontSize={size(20, 34)}>
          {money(amount)}
        </Label>
      </View>
      <Icon name="chevron-right" color={Color.LIGHT_GREY} size={size(20, 32)} />
    </Ripple>
  );
}

const RADIUS = size(12, 18);
const GAP = size(14, 30);

const styles = StyleSheet.create({
  block: { gap: GAP, padding: GAP },
  request: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(10, 16),
    padding: size(14, 22),
    borderRadius: RADIUS,
    backgroundColor: Color.PRIMARY,
  },
  totals: { flexDirection: 'row', gap: GAP },
  total: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: size(14, 24),
    borderRadius: RADIUS,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.CARD,
  },
  figure: { flex: 1, gap: 4 },
});
