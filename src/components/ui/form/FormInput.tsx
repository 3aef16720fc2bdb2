import { useRef } from 'react';
import { View } from 'react-native';
import { plainAmount, size, ValidationMessage } from '@/constants';
import { Caption } from '../basics/Caption';
import { InputText, type InputTextHandle, type InputTextProps } from '../inputs/InputText';
import { plainPhone } from '../phone/phoneNumber';
import type { FieldOf } from './checks';
import { type Form, useField, useFieldPlace } from './useForm';

export type FormInputProps<Values extends object> = Omit<InputTextProps, 'value' | 'onChangeText' | 'error' | 'ref'> & {
  form: Form<Values>;
  /** A field that holds null shows empty, and stays null until it is edited. */
  name: FieldOf<Values, string> | FieldOf<Values, string | null>;
  /** The field to which the keyboard's "next" key moves on. */
  next?: keyof Values;
  /** Only edits whose whole text matches are taken. */
  accepts?: RegExp;
  /** Names the field from above, in place of the floating `label`. */
  caption?: string;
  /** What was typed, as it should have been. Without it a text of one line loses the blanks at its ends. */
  tidied?: (typed: string) => string;
  /** Stands in the field in place of its value. */
  shown?: string;
  /** Follows each edit with the values before it; the form has the text already. */
  onEdited?(before: Values): void;
};

/** No price has one, and the server would round it in its own way. */
const THIRD_DECIMAL = /\.\d{3}/;

const asTyped = (text: string) => text;

function tidiedBy({ multiline, secureTextEntry, keyboardType }: InputTextProps): (typed: string) => string {
  // A password may begin or end with a blank, also while it shows.
  if (multiline || secureTextEntry !== undefined) return asTyped;
  return keyboardType === 'phone-pad' ? plainPhone : (text) => text.trim();
}

/** An `InputText` for one text of a form, sized for phone and tablet. */
export function FormInput<Values extends object>({
  form,
  name,
  next,
  accepts,
  caption,
  onEdited,
  tidied,
  shown,
  ...props
}: FormInputProps<Values>) {
  const [value, setValue, error] = useField(form, name);
  const input = useRef<InputTextHandle>(null);
  const isEdited = props.isAmount && props.editable !== false && !props.disabled;
  const place = useFieldPlace(form, name, {
    focus: () => input.current?.focus(),
    problem: () =>
      isEdited && value && plainAmount(value as string) === null ? ValidationMessage.notAnAmount : undefined,
    tidy() {
      const typed = form.read()[name];
      const better = typeof typed === 'string' ? (tidied ?? tidiedBy(props))(typed) : typed;
      if (better !== typed) setValue(better as typeof value);
    },
  });
  const onwards =
    next && ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => form.focus(next) } as const);

  function take(text: string) {
    if (accepts && !accepts.test(text)) return;
    // One that was stored can still be deleted.
    if (isEdited && THIRD_DECIMAL.test(text) && text.length > String(value ?? '').length) return;
    const before = form.read();
    setValue(text as typeof value);
    onEdited?.(before);
  }

  const field = (
    <InputText
      ref={input}
      viewRef={place}
      fontSize={size(14, 24)}
      iconSize={size(25, 40)}
      aria-label={caption ?? props.label}
      {...onwards}
      {...props}
      value={shown ?? (value as string)}
      error={error}
      onChangeText={take}
    />
  );
  if (!caption) return field;

  return (
    <View>
      <Caption aria-hidden aboveInput>
        {caption}
      </Caption>
      {field}
    </View>
  );
}
