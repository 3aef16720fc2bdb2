import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { FieldError } from '../FieldError';
import { Icon } from '../Icon';
import { Label } from '../Label';
import { DigitBoxes } from './DigitBoxes';
import { DATE_BOXES, type DateRules, type DateStart, partsOf, readDate, startingParts } from './typedDate';

type Props = DateStart &
  DateRules & {
    /** Gets "YYYY-MM-DD" each time a box is completed and the date passes. */
    onDoneSelect?: (date: string, field?: string) => void;
    /** Handed back with the date, to tell several pickers apart. */
    field?: string;
    /** Names the picker for screen readers, also without `showTitle`. */
    title?: string;
    showTitle?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** Day, month and year as three fields of a form. It has no button: it reports while the user types. */
export function NewDatePicker(props: Props) {
  const { value, showToday, onDoneSelect, field, title, showTitle, style } = props;
  const [parts, setParts] = useState(() => startingParts(props));
  const [error, setError] = useState<string>();

  // Only a new value replaces what is typed: the screen may redraw in the middle of a number.
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setError(undefined);
    setParts(partsOf(value) ?? parts);
  }

  /** Reports a date that passes, and tells why another does not. */
  const report = (entry: string[]) => {
    const typed = readDate(entry, props);
    if (typed.date) onDoneSelect?.(typed.date, field);
    return typed.error;
  };

  const check = (entry: string[]) => {
    if (entry.every((part) => Number(part) > 0)) setError(report(entry));
  };

  const change = (entry: string[], index: number) => {
    setParts(entry);
    if (entry[index].length === DATE_BOXES[index].length) check(entry);
  };

  const reportToday = useEffectEvent(() => showToday && !partsOf(value) && report(parts));
  useEffect(() => void reportToday(), []);

  return (
    <View role="group" aria-label={title} style={style}>
      {showTitle && (
        <View style={styles.title}>
          <Icon name="event" size={size(18, 26)} color={Color.PRIMARY_SHOP} />
          <Label color={Color.PRIMARY_SHOP} fontFamily={Fonts.Medium} fontSize={size(12, 18)} style={styles.text}>
            {title}
          </Label>
        </View>
      )}
      <DigitBoxes
        outlined
        boxes={DATE_BOXES}
        texts={parts}
        onChange={change}
        onSubmit={() => check(parts)}
        isInvalid={!!error}
      />
      <FieldError error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: size(10, 20), marginBottom: size(7, 18) },
  text: { flex: 1 },
});
