import { type ComponentProps, useState } from 'react';
import { type Form, InputText, TimePicker, useField } from '@/components/ui';
import { size } from '@/constants';
import {
  type EntryKind,
  onDayOf,
  rangeStarting,
  rangeUntil,
  shownTime,
  type TimeRange,
  WRONG_ORDER,
} from './timeRange';

type FieldProps = Omit<ComponentProps<typeof TimePicker>, 'visible' | 'onClose'> & { label: string; text: string };

/** A field that cannot be typed in, with the wheels that it opens. */
export function WheelField({ label, text, ...picker }: FieldProps) {
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <InputText
        label={label}
        value={text}
        editable={false}
        iconName={picker.mode === 'date' ? 'event' : 'schedule'}
        fontSize={size(14, 24)}
        iconSize={size(25, 40)}
        onPress={() => setPicking(true)}
      />
      <TimePicker {...picker} visible={isPicking} onClose={() => setPicking(false)} />
    </>
  );
}

type Props<Values extends TimeRange> = {
  form: Form<Values>;
  kind: EntryKind;
  /** Where a refused end is told, when the form is only a row. */
  setMessage?: Form<Values>['setMessage'];
  /** Follows an accepted pick; the form has it already. */
  onChanged?: () => void;
};

export function TimeFields<Values extends TimeRange>({ form, kind, setMessage, onChanged }: Props<Values>) {
  // A row that has been removed is drawn once more, without its values.
  const [start = ''] = useField(form, 'start');
  const [end = ''] = useField(form, 'end');

  function take(range: TimeRange | null) {
    if (!range) return (setMessage ?? form.setMessage)(WRONG_ORDER, { clears: 'soon' });
    form.set(range as Partial<Values>);
    onChanged?.();
  }

  return (
    <>
      <WheelField
        label="Enter Start Time"
        title="Pick start date"
        mode="datetime"
        text={shownTime(start)}
        value={start}
        onPick={(picked) => take(rangeStarting(kind, picked, { start, end }))}
      />
      <WheelField
        label="Enter End Time"
        title="Pick close time"
        mode="time"
        text={shownTime(end)}
        value={onDayOf(start, end)}
        earliest={start}
        onPick={(picked) => take(rangeUntil(start, picked))}
      />
    </>
  );
}
