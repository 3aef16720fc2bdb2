import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { DropDownSelect, FormButton } from '@/components/ui';
import { size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { useToday } from '@/services/today';
import { entryOf, monthsOf, yearsUpTo } from './years';

export type Period = { year?: number; month?: number };

type Props = {
  period: Period;
  onChange: (period: Period) => void;
  /** With it a month can be chosen too. Without, the current year shows while none is chosen. */
  hasMonths?: boolean;
  exportQuestion: string;
  onExport: () => void;
};

export function YearFilter({ period: { year, month }, onChange, hasMonths, exportQuestion, onExport }: Props) {
  const today = dayjs(useToday()).toDate();
  const shownYear = year ?? (hasMonths ? undefined : today.getFullYear());

  return (
    <View style={styles.filter}>
      <View style={styles.row}>
        <View style={styles.fill}>
          <DropDownSelect
            label="Select Year"
            title="Select Year"
            titleKey="title"
            items={yearsUpTo(today)}
            selectedItem={shownYear ? entryOf(shownYear) : null}
            onDoneSelect={({ id }) => onChange({ year: id })}
          />
        </View>
        {hasMonths && year !== undefined && (
          <View style={styles.fill}>
            <DropDownSelect
              label="Select Month"
              title="Select Month"
              titleKey="title"
              items={monthsOf(year, today)}
              selectedItem={month ? entryOf(month) : null}
              onDoneSelect={({ id }) => onChange({ year, month: id })}
            />
          </View>
        )}
      </View>
      <View style={styles.row}>
        <FormButton outlined style={styles.fill} click={() => onChange({})}>
          Clear
        </FormButton>
        <FormButton style={styles.fill} click={() => askYesOrNo('Warning', exportQuestion, onExport)}>
          Export
        </FormButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { gap: size(10, 16), marginHorizontal: size(12, 20), marginVertical: size(8, 12) },
  row: { flexDirection: 'row', gap: size(12, 20) },
  fill: { flex: 1 },
});
