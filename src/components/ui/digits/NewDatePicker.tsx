import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { CAPTION_GAP } from '../basics/Caption';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';
import { FieldError, isWrong } from '../inputs/FieldError';
import { DigitBoxes } from './DigitBoxes';
import { DATE_BOXES, type DateRules, type DateStart, partsOf, readDate, startingParts } from './typedDate';

/** `problem` tells why what is typed is no date; nothing when it is one, or when the boxes are empty. */
export type NewDatePickerHandle = { problem(): string | undefined };

type Props = DateStart &
  DateRules & {
    ref?: Ref<NewDatePickerHandle>;
    /** Gets "YYYY-MM-DD" whenever the boxes come to show a date that passes, and "" when they no longer do. */
    onDoneSelect?: (date: string, field?: string) => void;
    /** Handed back with the date, to tell several pickers apart. */
    field?: string;
    /** Names the picker for screen readers, also without `showTitle`. */
    title?: string;
    showTitle?: boolean;
    /** The form's message. The picker's own comes first. */
    error?: string;
    style?: StyleProp<ViewStyle>;
  };

/** Day, month and year as three fields of a form. It has no button: it reports while the user types. */
export function NewDatePicker({ ref, error: formError, ...props }: Props) {
  const { value, showToday, onDoneSelect, field, title, showTitle, style } = props;
  const [parts, setParts] = useState(() => startingParts(props));
  const [ownError, setError] = useState<string>();
  const error = ownError ?? formError;
  const [held, setHeld] = useState(() => (partsOf(value) && value) || readDate(parts, props).date || '');

  // Only a value that the picker has not reported itself replaces what is typed.
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if ((value ?? '') !== held) {
      setHeld(value ?? '');
      setError(undefined);
      setParts(startingParts({ value }));
    }
  }

  useImperativeHandle(ref, () => ({
    problem: () => (!partsOf(held) && parts.some(Boolean) ? readDate(parts, props).error : undefined),
  }));

  function report(entry: string[]) {
    const { date = '' } = readDate(entry, props);
    if (date === held) return;
    setHeld(date);
    onDoneSelect?.(date, field);
  }

  const check = (entry: string[]) => {
    if (entry.every((part) => Number(part) > 0)) setError(readDate(entry, props).error);
  };

  const change = (entry: string[], index: number) => {
    setParts(entry);
    report(entry);
    if (!entry.some(Boolean) || readDate(entry, props).date) setError(undefined);
    else if (entry[index].length === DATE_BOXES[index].length) check(entry);
  };

  const reportToday = useEffectEvent(() => showToday && !partsOf(value) && held && onDoneSelect?.(held, field));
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
        isInvalid={isWrong(error)}
      />
      <FieldError error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: size(10, 20), marginBottom: CAPTION_GAP },
  text: { flex: 1 },
});
