import { useState } from 'react';
import { size } from '@/constants';
import { FormInput, type FormInputProps } from './FormInput';

type Props<Values extends object> = FormInputProps<Values> & {
  /** The text that the form was filled with. It was not typed here, so it is not to be seen, and an edit replaces it. */
  remembered?: string;
};

/** A `FormInput` that hides what is typed, until its eye is tapped. */
export function PasswordInput<Values extends object>({ remembered = '', onEdited, ...props }: Props<Values>) {
  const [showPassword, setShowPassword] = useState(false);
  const [isTyped, setTyped] = useState(false);
  const isSecret = !!remembered && !isTyped;

  function noteEdit(before: Values) {
    setTyped(true);
    const text = String(props.form.read()[props.name]);
    const typed = text.includes(remembered) ? text.replace(remembered, '') : '';
    if (isSecret) props.form.set({ [props.name]: typed } as Partial<Values>);
    onEdited?.(before);
  }

  return (
    <FormInput
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      iconSize={size(22, 36)}
      {...props}
      onEdited={noteEdit}
      // The eye may have been tapped before the form was filled.
      secureTextEntry={isSecret || !showPassword}
      iconName={isSecret ? undefined : showPassword ? 'visibility-off' : 'visibility'}
      iconLabel={`${showPassword ? 'Hide' : 'Show'} ${props.caption ?? props.label}`}
      onIconPress={() => setShowPassword(!showPassword)}
    />
  );
}
