import { useState } from 'react';
import { size } from '@/constants';
import { FormInput, type FormInputProps } from './FormInput';

/** A `FormInput` that hides what is typed, until its eye is tapped. */
export function PasswordInput<Values extends object>(props: FormInputProps<Values>) {
  const [showPassword, setShowPassword] = useState(false);
  return (
    <FormInput
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      iconSize={size(22, 36)}
      {...props}
      secureTextEntry={!showPassword}
      iconName={showPassword ? 'visibility-off' : 'visibility'}
      iconLabel={`${showPassword ? 'Hide' : 'Show'} ${props.caption ?? props.label}`}
      onIconPress={() => setShowPassword(!showPassword)}
    />
  );
}
