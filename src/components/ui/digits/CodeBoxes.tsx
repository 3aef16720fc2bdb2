import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { FieldError, isWrong } from '../inputs/FieldError';
import { DigitBoxes, useBoxTexts } from './DigitBoxes';

type Props = {
  /** The texts of the boxes, joined. */
  value: string;
  onChange: (code: string) => void;
  error?: string | null;
  length?: number;
  /** Hides what is typed, as for a PIN. */
  masked?: boolean;
  /** Each box takes one digit and nothing else. */
  digitsOnly?: boolean;
  /** The first box takes what is typed from the start. */
  autoFocus?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

const spread = (code: string, length: number) =>
  Array.from({ length }, (_, index) => (index + 1 < length ? code.charAt(index) : code.slice(index)));

/** The boxes of a verification code, named "Digit 1" and so on. Unless `digitsOnly`, the server judges the code. */
export function CodeBoxes({
  value,
  onChange,
  error,
  length = 6,
  masked,
  digitsOnly,
  autoFocus,
  color = Color.PRIMARY,
  style,
}: Props) {
  const [texts, setTexts] = useBoxTexts(value, (code) => spread(code, length));

  const change = (edited: string[], index: number) => {
    const pasted = edited[index].replace(/\s/g, '');
    const isWholeCode = pasted.length >= length;
    const next = isWholeCode ? spread(pasted, length) : edited;
    if (isWholeCode) Keyboard.dismiss();
    setTexts(next);
    onChange(next.join(''));
  };

  return (
    <View role="group" aria-label="Verification Code" style={[styles.group, style]}>
      <DigitBoxes
        takesAnything={!digitsOnly}
        masked={masked}
        autoFocus={autoFocus}
        boxes={texts.map((_, index) => ({ label: `Digit ${index + 1}`, length: 1 }))}
        texts={texts}
        onChange={change}
        isInvalid={isWrong(error)}
        color={color}
        style={styles.row}
        boxStyle={[styles.box, { color }]}
      />
      <FieldError error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { alignSelf: 'center', width: '100%', maxWidth: size(340, 560) },
  row: { gap: size(8, 16) },
  box: { height: size(50, 80), fontFamily: Fonts.SemiBold, fontSize: size(20, 32) },
});
