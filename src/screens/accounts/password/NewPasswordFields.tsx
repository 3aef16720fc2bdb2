/*
 * Draws the two password inputs shared by the screens for changing and for resetting a password,
 * while each screen keeps its own form and wording.
 */
import { type Form, partOf, PasswordInput } from '@/components/ui';
import type { NewPassword } from '../accountChecks';

type Naming = { label: string } | { caption: string; placeholder: string };

type Props<Values extends NewPassword> = { form: Form<Values>; password: Naming; confirmation: Naming };

/** A new password and its confirmation. `newPasswordChecks` goes with them. */
export function NewPasswordFields<Values extends NewPassword>({ form, password, confirmation }: Props<Values>) {
  // The caller's form may hold more, such as `oldPassword`; `partOf` presents it as one with just
  // the fields used here.
  const field = { form: partOf<NewPassword, Values>(form), autoComplete: 'new-password' } as const;
  return (
    <>
      <PasswordInput {...field} {...password} name="password" next="confirmPassword" />
      <PasswordInput {...field} {...confirmation} name="confirmPassword" />
    </>
  );
}
