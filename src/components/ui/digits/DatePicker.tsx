import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { size } from '@/constants';
import { RoundButton } from '../buttons/RoundButton';
import { FieldError } from '../inputs/FieldError';
import { Sheet } from '../overlay/Sheet';
import { SheetHeading } from '../overlay/SheetHeading';
import { DigitBoxes } from './DigitBoxes';
import { DATE_BOXES, type DateRules, type DateStart, partsOf, readDate, startingParts } from './typedDate';

type Props = DateStart &
  DateRules & {
    visible?: boolean;
    title?: string;
    /** Gets "YYYY-MM-DD". The picker never hides itself: turn `visible` off here and in `onClose`. */
    onDoneSelect?: (date: string) => void;
    onClose?: () => void;
    style?: StyleProp<ViewStyle>;
  };

const withoutLeadingZeros = (parts: string[]) => parts.map((part) => part.replace(/^0/, ''));

/** A card over the screen in which a date is typed. */
export function DatePicker(props: Props) {
  const { visible = false, title, onDoneSelect, onClose, style } = props;
  const [parts, setParts] = useState(() => withoutLeadingZeros(startingParts(props)));
  const [error, setError] = useState<string>();

  const [lastValue, setLastValue] = useState(props.value);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setError(undefined);
    // What was typed but not taken waits for the next opening, unless a date has come or gone meanwhile.
    if (visible && (partsOf(props.value) || props.value !== lastValue))
      setParts(withoutLeadingZeros(startingParts(props)));
    setLastValue(props.value);
  }

  const finish = () => {
    if (parts.includes('')) return;
    const typed = readDate(parts, props);
    if (typed.date) onDoneSelect?.(typed.date);
    else setError(typed.error);
  };

  return (
    <Sheet
      placement="center"
      label={title ?? 'Date'}
      visible={visible}
      onClose={onClose}
      closesOnBackdrop={false}
      heading={<SheetHeading title={title} icon="close" iconLabel="Close" onPress={() => onClose?.()} />}
      style={style}
    >
      <View style={styles.content}>
        <DigitBoxes boxes={DATE_BOXES} texts={parts} onChange={setParts} isInvalid={!!error} style={styles.row} />
        <FieldError error={error} />
        <RoundButton click={finish} mt={size(30, 60)} labelStyle={styles.done}>
          Done
        </RoundButton>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { padding: size(20, 40), paddingTop: size(10, 20) },
  row: { gap: size(20, 30) },
  done: { fontSize: size(16, 26) },
});
