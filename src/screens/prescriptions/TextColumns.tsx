import { StyleSheet, View } from 'react-native';
import { Label, Ripple } from '@/components/ui';
import { Color, size } from '@/constants';

type Texts = (string | number | null | undefined)[];
type Props = { left: Texts; right: Texts; onPress?: () => void };

/** The texts of a card in this area's lists. The first of each side is its headline. */
export function TextColumns({ left, right, onPress }: Props) {
  const columns = (
    <>
      <Column texts={left} align="left" />
      <Column texts={right} align="right" />
    </>
  );
  if (!onPress) return <View style={styles.row}>{columns}</View>;
  return (
    <Ripple onPress={onPress} style={styles.row}>
      {columns}
    </Ripple>
  );
}

const Column = ({ texts, align }: { texts: Texts; align: 'left' | 'right' }) => (
  <View style={styles.column}>
    {texts.map((text, line) => (
      <Label
        key={line}
        align={align}
        bolder={line === 0}
        color={line === 0 ? Color.DARK_GREY : Color.GREY}
        fontSize={line === 0 ? size(15, 24) : size(13, 20)}
      >
        {text}
      </Label>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', gap: size(10, 20), padding: size(14, 22) },
  column: { flex: 1, gap: size(3, 6) },
});
