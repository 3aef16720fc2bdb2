import { type Check, type Form, type PhoneCountry, rule } from '@/components/ui';
import { PasswordValidate, ValidationMessage } from '@/constants';
import type { ContactInquiryRequest } from '@/store/accounts/types';

export type Credentials = { email: string; password: string };
export type Registration = Credentials & { fname: string; lname: string; agreeTermsAndConditions: boolean };
export type NewPassword = { password: string; confirmPassword: string };
type PasswordChange = NewPassword & { oldPassword: string };
export type InquiryForm = ContactInquiryRequest & { country: PhoneCountry };

export const loginChecks: Check<Credentials>[] = [rule('email', 'customEmail'), rule('password', 'password')];

export const nameChecks: Check<{ fname: string; lname: string }>[] = [
  rule('fname', 'fname'),
  rule('fname', 'validName'),
  rule('lname', 'lname'),
  rule('lname', 'validName'),
];

export const registerChecks: Check<Registration>[] = [
  ...nameChecks,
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

export const inquiryChecks: Check<InquiryForm>[] = [
  rule('name', 'validName'),
  rule('email', 'customEmail'),
  rule('phone_no', 'validPhoneNo'),
  rule('message', 'message'),
];

/** For a form that sets a password: first its checks, under the fields, then the password's strength, in the banner. */
export const passesWithStrongPassword = <Values extends { password: string }>(
  form: Form<Values>,
  checks: Check<Values>[],
  showing?: Parameters<typeof form.passes>[1],
) => form.passes(checks, showing) && form.passes([rule('password', 'validPassword')], { banner: 'Validation' });
