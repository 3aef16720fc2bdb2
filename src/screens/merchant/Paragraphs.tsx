/*
 * Lays out each string as a label of its own in one bordered box; the string is also its React
 * key, so the texts passed in must differ.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, size } from '@/constants';

/** What a page says of itself, in a bordered box. */
export const Paragraphs = ({ texts }: { texts: string[] }) => (
  <View style={styles.box}>
    {texts.map((text) => (
      <Label key={text} color={Color.DARK_GREY} fontSize={size(15, 23)} style={styles.text}>
        {text}
      </Label>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: size(10, 16),
    padding: size(14, 24),
    borderWidth: 1,
    borderColor: Color.PRIMARY_LIGHT1,
    borderRadius: size(12, 18),
  },
  text: { lineHeight: size(21, 32) },
});
