import { useState } from 'react';
import { size } from '@/constants';
import { selectOnFocus } from '@/platform/selectOnFocus';
import { FormInput, type FormInputProps } from './FormInput';
import { useField } from './useForm';

type Props<Values extends object> = FormInputProps<Values> & {
  /**
   * The text that the form was filled with, in the same `set`. It was not typed here, so it is not to be seen. While the
   * field is focused it makes room for another, and it counts as long as there is none.
   */
  remembered?: string;
};

/** A `FormInput` that hides what is typed, until its eye is tapped. */
export function PasswordInput<Values extends object>({
  remembered = '',
  onFocus,
  onBlur,
  onEdited,
  ...props
}: Props<Values>) {
  const [value] = useField(props.form, props.name);
  const [showPassword, setShowPassword] = useState(false);
  const [isFocused, setFocused] = useState(false);
  /** Somebody may type the very same. */
  const [isTyped, setTyped] = useState(false);
  const isSecret = !!remembered && value === remembered && !isTyped;

  function noteEdit(before: Values) {
    const isEmptied = !!remembered && !props.form.read()[props.name];
    if (isEmptied) props.form.set({ [props.name]: remembered } as Partial<Values>);
    setTyped(!isEmptied);
    // To show itself at its first letter would move the cursor before that.
    if (isSecret) setShowPassword(false);
    onEdited?.(before);
  }

  const focus: typeof onFocus = (event) => {
    setFocused(true);
    onFocus?.(event);
  };

  return (
    <FormInput
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      iconSize={size(22, 36)}
      {...props}
      // The first key may come before the field has been emptied.
      {...(isSecret ? selectOnFocus(focus) : { onFocus: focus })}
      shown={isSecret && isFocused ? '' : undefined}
      // The keyboard's "done" would send it, so the field must not look empty.
      placeholder={isSecret ? '••••••••' : undefined}
      placeholderTextColor={props.textColor}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      onEdited={noteEdit}
      // The eye may have been tapped before the form was filled.
      secureTextEntry={isSecret || !showPassword}
      iconName={isSecret ? undefined : showPassword ? 'visibility-off' : 'visibility'}
      iconLabel={`${showPassword ? 'Hide' : 'Show'} ${props.caption ?? props.label}`}
      onIconPress={() => setShowPassword(!showPassword)}
    />
  );
}
