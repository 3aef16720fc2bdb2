import { StyleSheet, View } from 'react-native';
import { Card, CARD_RADIUS, IconButton, type IconName, Label, Ripple } from '@/components/ui';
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

/** The row of a filled form, in any list. */
export function FilledFormCard({ left, right, isDraft, onPress, action }: Props) {
  const columns = (
    <>
      <Column lines={left} />
      <Column lines={right} isNarrow={right.length === 1} />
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

const Column = ({ lines: [main, lesser], isNarrow }: { lines: Lines; isNarrow?: boolean }) => (
  <View style={!isNarrow && styles.column}>
    <Label doubleLine bolder color={Color.DARK_GREY} fontSize={size(15, 24)}>
      {main}
    </Label>
    <Label singleLine color={Color.GREY} fontSize={size(13, 21)}>
      {lesser}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingRight: size(2, 12) },
  draft: { backgroundColor: Color.DISABLE_COLOR },
  columns: { flex: 1, flexDirection: 'row', gap: size(10, 20), padding: size(14, 22), borderRadius: CARD_RADIUS },
  column: { flex: 1, gap: size(4, 8) },
});
