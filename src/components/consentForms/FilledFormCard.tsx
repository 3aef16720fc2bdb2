import { StyleSheet, View } from 'react-native';
import { Card, IconButton, type IconName, Label, Ripple } from '@/components/ui';
import { Color, size } from '@/constants';

/** A main line, and a lesser one under it. */
type Lines = [string | null | undefined, (string | null | undefined)?];

type Props = {
  left: Lines;
  right: Lines;
  /** Greys the card. */
  isDraft?: boolean;
  /** Without it a tap does nothing. */
  onPress?: () => void;
  /** The button at the right end. */
  action?: { icon: IconName; label: string; onPress?: () => void };
};

/** The row of a filled form, in any list. Give the list `FILLED_FORM_LIST` as its `contentStyle`. */
export function FilledFormCard({ left, right, isDraft, onPress, action }: Props) {
  const columns = (
    <>
      <Column lines={left} />
      <Column lines={right} />
    </>
  );
  return (
    <Card style={[styles.card, isDraft && styles.draft]}>
      {onPress ? (
        <Ripple onPress={onPress} style={styles.columns}>
          {columns}
        </Ripple>
      ) : (
        <View style={styles.columns}>{columns}</View>
      )}
      {action && <IconButton name={action.icon} label={action.label} size={size(24, 38)} onPress={action.onPress} />}
    </Card>
  );
}

const Column = ({ lines: [main, lesser] }: { lines: Lines }) => (
  <View style={styles.column}>
    <Label singleLine bolder color={Color.DARK_GREY} fontSize={size(15, 24)}>
      {main}
    </Label>
    <Label singleLine color={Color.GREY} fontSize={size(13, 21)}>
      {lesser}
    </Label>
  </View>
);

export const FILLED_FORM_LIST = { paddingTop: size(6, 10) };

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingRight: size(2, 12) },
  draft: { backgroundColor: Color.DISABLE_COLOR },
  columns: { flex: 1, flexDirection: 'row', gap: size(10, 20), padding: size(14, 22), borderRadius: size(12, 18) },
  column: { flex: 1, gap: size(4, 8) },
});
