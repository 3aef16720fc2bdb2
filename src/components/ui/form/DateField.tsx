// The form fields for a date. The form holds "DD-MM-YYYY", or "" for none.
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { reverseDate } from '@/constants';
import { DatePicker } from '../digits/DatePicker';
import { NewDatePicker, type NewDatePickerHandle } from '../digits/NewDatePicker';
import type { DateRules } from '../digits/typedDate';
import { FormInput, type FormInputProps } from './FormInput';
import { type Form, useField, useFieldPlace } from './useForm';

type Props<Values extends object> = DateRules & {
  form: Form<Values>;
  name: FormInputProps<Values>['name'];
  label: string;
  /** Without a date, the boxes start at today. */
  showToday?: boolean;
};

/** Shows the date, and opens the `DatePicker` (headed `title`) on a tap, or as another field's `next`. */
export function DateField<Values extends object>({
  form,
  name,
  label,
  title = label,
  disabled,
  ...picker
}: Props<Values> & { title?: string; disabled?: boolean }) {
  const [date, setDate] = useField(form, name);
  const [isPicking, setPicking] = useState(false);
  const open = disabled ? undefined : () => setPicking(true);
  const place = useFieldPlace(form, name, { focus: open });
  const take = (picked: string) => {
    setDate(reverseDate(picked) as typeof date);
    setPicking(false);
  };

  return (
    <View ref={place} collapsable={false}>
      <FormInput form={form} name={name} label={label} iconName="event" editable={false} onPress={open} />
      <DatePicker
        {...picker}
        title={title}
        visible={isPicking}
        value={reverseDate(String(date ?? ''))}
        onDoneSelect={take}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

/** Day, month and year as boxes in the form. While they hold half a date, or a refused one, the form does not pass. */
export function InlineDateField<Values extends object>({ form, name, label, ...rest }: Props<Values>) {
  const [date, setDate, error] = useField(form, name);
  const picker = useRef<NewDatePickerHandle>(null);
  const place = useFieldPlace(form, name, { problem: () => picker.current?.problem() });
  return (
    <View ref={place} collapsable={false}>
      <NewDatePicker
        {...rest}
        ref={picker}
        showTitle
        title={label}
        error={error}
        value={reverseDate(String(date ?? ''))}
        onDoneSelect={(typed) => setDate(reverseDate(typed) as typeof date)}
      />
    </View>
  );
}
