import { StyleSheet, View } from 'react-native';
import { Card, Icon, type IconName, Label, Ripple } from '@/components/ui';
import { Color, joined, size } from '@/constants';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import { TextColumns } from '../TextColumns';

type Action = { label: string; icon: IconName; color?: string; onPress: () => void };

type Props = {
  row: PrescriptionRequestRecord;
  /** False for the requester's side. */
  isReceived: boolean;
  actions: (Action | false)[];
  onOpen: () => void;
};

export function InboxCard({ row, isReceived, actions, onOpen }: Props) {
  const products = joined(', ', ...(row.products_data ?? []).map(({ name }) => name)) || row.product_name;
  const offered = actions.filter((action) => action !== false);
  return (
    <Card aria-label={row.client_name ?? ''} style={styles.card}>
      <TextColumns
        left={[row.name, isReceived ? products : row.requested_date]}
        right={[row.client_name, isReceived ? row.requested_date : row.status?.toUpperCase()]}
        onPress={onOpen}
      />
      {offered.length > 0 && (
        <View style={styles.actions}>
          {offered.map(({ label, icon, color, onPress }) => (
            <Ripple key={label} onPress={onPress} style={styles.action}>
              <Icon name={icon} color={color} size={size(26, 44)} />
              <Label color={color} fontSize={size(13, 20)}>
                {label}
              </Label>
            </Ripple>
          ))}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'column' },
  actions: { flexDirection: 'row', borderTopWidth: 1, borderColor: Color.BORDER_LIGHT_COLOR },
  action: { flex: 1, alignItems: 'center', gap: 2, paddingVertical: size(8, 12) },
});
