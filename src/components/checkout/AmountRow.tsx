/*
 * One row with a label that takes the free width and an amount at its end. `isTotal` turns it into
 * the closing row, with larger, bolder text and a line above.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, Color, size } from '@/constants';
import { useMoney } from '@/store';
import { BlockText } from './Block';

type Props = { label?: string | null; amount: Amount | null | undefined; isTotal?: boolean };

/** A line of the totals. The amount shows as it is given, after the user's currency sign. */
export function AmountRow({ label, amount, isTotal }: Props) {
  const money = useMoney();
  // False for an ordinary row. Spreading false adds no props, so both texts then keep the colour
  // and size that `BlockText` sets.
  const look = isTotal && { bolder: true, color: Color.BLACK, fontSize: size(17, 27) };
  return (
    <View role="group" aria-label={label ?? undefined} style={[styles.row, isTotal && styles.total]}>
      <BlockText {...look} style={styles.label}>
        {label}
      </BlockText>
      <BlockText {...look}>{money(amount)}</BlockText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(12, 20) },
  label: { flex: 1 },
  total: { paddingTop: size(10, 16), borderTopWidth: 1, borderColor: Color.DISABLE_COLOR },
});
