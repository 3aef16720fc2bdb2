import { type Check, type Form, rule } from '@/components/ui';
import { PasswordValidate, ValidationMessage } from '@/constants';

export type Credentials = { email: string; password: string };
export type Registration = Credentials & { fname: string; lname: string; agreeTermsAndConditions: boolean };
export type NewPassword = { password: string; confirmPassword: string };
export type PasswordChange = NewPassword & { oldPassword: string };

export const loginChecks: Check<Credentials>[] = [rule('email', 'customEmail'), rule('password', 'password')];

export const registerChecks: Check<Registration>[] = [
  rule('fname', 'fname'),
  rule('fname', 'validName'),
  rule('lname', 'lname'),
  rule('lname', 'validName'),
  ...loginChecks,
  {
    field: 'agreeTermsAndConditions',
    when: (values) => !values.agreeTermsAndConditions,
    message: 'Please accept T&C to join.',
  },
];

export const newPasswordChecks: Check<NewPassword>[] = [
  rule('password', 'password'),
  {
    field: 'confirmPassword',
    when: ({ password, confirmPassword }) => !!PasswordValidate(password, confirmPassword),
    message: ValidationMessage.pwdMisMatch,
  },
];

export const changePasswordChecks: Check<PasswordChange>[] = [rule('oldPassword', 'password'), ...newPasswordChecks];

/** For a form that sets a password: first its checks, under the fields, then the password's strength, in the banner. */
export const passesWithStrongPassword = <Values extends { password: string }>(
  form: Form<Values>,
  checks: Check<Values>[],
) => form.passes(checks) && form.passes([rule('password', 'validPassword')], { banner: 'Validation' });
