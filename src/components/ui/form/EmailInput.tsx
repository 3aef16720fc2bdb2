import { FormInput, type FormInputProps } from './FormInput';

/** A `FormInput` for an e-mail address, which the keyboard must not capitalise or correct. */
export function EmailInput<Values extends object>(props: FormInputProps<Values>) {
  return (
    <FormInput
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      // A copied address can bring invisible marks along.
      tidied={(typed) => typed.replace(/\p{Cf}/gu, '').trim()}
      {...props}
    />
  );
}
