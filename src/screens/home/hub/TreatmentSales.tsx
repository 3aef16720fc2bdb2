/*
 * Shows the sales of the day, week and month, each with an arrow that compares it with the period
 * before. The figures come from the store, and each pass over the periods picks its pair of
 * amounts, formats the current one and hands plain values to a row.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, Label } from '@/components/ui';
import { type Amount, Color, pennies, size, twoDecimals } from '@/constants';
import { useMoney, useStore } from '@/store';
import { InfoHeading } from './InfoHeading';

/**
 * Each `period` is built into two keys of the sales record, such as `current-day` and
 * `previous-day`. `as const` keeps the literal types, so that those keys can be type-checked.
 */
const PERIODS = [
  { label: 'Daily:', period: 'day' },
  { label: 'Weekly:', period: 'week' },
  { label: 'Monthly:', period: 'month' },
] as const;

/** A number comes without its last 0: 729.5 is "729.50". */
const written = (amount: Amount) =>
  typeof amount === 'number' && !Number.isInteger(amount) ? twoDecimals(pennies(amount)) : amount;

export function TreatmentSales() {
  const sales = useStore((state) => state.generalReducer.treatmentSalesData);
  const money = useMoney();

  return (
    <View style={styles.column}>
      <InfoHeading title="Treatment sales" info="Keep an eye on your treatment sales for the day, week or month." />
      {PERIODS.map(({ label, period }) => {
        // Without sales data every row shows 0 with the upward arrow. With data, only a greater
        // amount rises: 100 after 100 points down.
        const current = sales?.[`current-${period}`] ?? 0;
        // Amounts may come as texts, of which "90" would be greater than "100".
        const isRising = !sales || pennies(current) > pennies(sales[`previous-${period}`]);
        return <Row key={period} label={label} amount={money(written(current))} isRising={isRising} />;
      })}
    </View>
  );
}

/**
 * The row is read out as one element, and "up" or "down" stands in for the arrow and its colour.
 */
const Row = ({ label, amount, isRising }: { label: string; amount: string; isRising: boolean }) => (
  <View accessible role="group" aria-label={`${label} ${amount}, ${isRising ? 'up' : 'down'}`} style={styles.row}>
    <Label color={Color.GREY_TEXT} fontSize={size(14, 20)} style={styles.label}>
      {label}
    </Label>
    <Label bolder color={Color.DARK_GREY} fontSize={size(15, 22)}>
      {amount}
    </Label>
    <Icon
      name={isRising ? 'arrow-upward' : 'arrow-downward'}
      color={isRising ? Color.PRIMARY_SHOP : Color.RED}
      size={size(16, 24)}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(4, 8), paddingVertical: 2 },
  label: { flexGrow: 1, flexShrink: 1 },
});
