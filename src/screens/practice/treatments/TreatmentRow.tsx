import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, joined, penniesOf, size } from '@/constants';
import { useMoney } from '@/store';
import type { TreatmentListItem } from '@/store/practice/types';
import { RecordCard } from '../RecordCard';

type Props = { treatment: TreatmentListItem; onOpen?: () => void; onDelete: () => void };

export function TreatmentRow({ treatment: { name, clinicName, price }, ...actions }: Props) {
  const money = useMoney(' ');
  return (
    <RecordCard name={joined(', ', name, clinicName)} {...actions} style={styles.row} deleteStyle={styles.delete}>
      <View style={styles.names}>
        <Label bolder doubleLine fontSize={size(16, 24)}>
          {name}
        </Label>
        <Label singleLine color={Color.GREY} fontSize={size(14, 20)}>
          {clinicName}
        </Label>
      </View>
      <Label bolder color={Color.DARK_GREY} fontSize={size(15, 24)}>
        {penniesOf(price) === null ? '' : money(price)}
      </Label>
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(10, 20), paddingRight: size(62, 110) },
  names: { flex: 1, gap: 4 },
  delete: { top: 0, bottom: 0 },
});
