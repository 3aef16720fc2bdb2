import { type Form, PasswordInput } from '@/components/ui';
import type { NewPassword } from '../accountChecks';

type Naming = { label: string } | { caption: string; placeholder: string };

type Props<Values extends NewPassword> = { form: Form<Values>; password: Naming; confirmation: Naming };

/** A new password and its confirmation. `newPasswordChecks` goes with them. */
export function NewPasswordFields<Values extends NewPassword>({ form, password, confirmation }: Props<Values>) {
  // The fields touch only their own two values, whatever else the form holds.
  const field = { form: form as unknown as Form<NewPassword>, autoComplete: 'new-password' } as const;
  return (
    <>
      <PasswordInput {...field} {...password} name="password" next="confirmPassword" />
      <PasswordInput {...field} {...confirmation} name="confirmPassword" />
    </>
  );
}
