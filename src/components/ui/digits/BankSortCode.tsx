import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { Label } from '../basics/Label';
import { DigitBoxes, useBoxTexts } from './DigitBoxes';

type Props = { value?: string | null; onValueChange: (sortCode: string) => void; style?: StyleProp<ViewStyle> };

const TITLE = 'Business Sort Code';
const BOXES = ['first', 'second', 'third'].map((place) => ({
  label: `Sort code, ${place} pair`,
  length: 2,
  placeholder: '00',
}));

const pairsOf = (sortCode: string) => [0, 2, 4].map((start) => sortCode.slice(start, start + 2));

export function BankSortCode({ value, onValueChange, style }: Props) {
  const [pairs, setPairs] = useBoxTexts(value ?? '', pairsOf);

  function change(edited: string[]) {
    setPairs(edited);
    onValueChange(edited.join(''));
  }

  return (
    <View role="group" aria-label={TITLE} style={style}>
      <Label color={Color.DARK_GREY} fontFamily={Fonts.Medium} fontSize={size(14, 24)} mb={size(8, 14)}>
        {TITLE}
      </Label>
      <DigitBoxes boxes={BOXES} texts={pairs} onChange={change} separator="-" style={styles.row} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: size(10, 20) } });
