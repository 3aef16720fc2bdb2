import { runChecks } from '@/components/ui';
import { changePasswordChecks, loginChecks, registerChecks } from './accountChecks';

const INVALID_EMAIL = 'Please enter a valid email address.';
const TOO_SHORT = 'Password lenght must be 6 characters';

const credentials = { email: 'ann@example.com', password: 'sixsix' };

test.each([
  [{}, {}],
  [{ email: 'ann@example.com ' }, { email: INVALID_EMAIL }],
  [{ password: 'five5' }, { password: TOO_SHORT }],
  [
    { email: '', password: '      ' },
    { email: INVALID_EMAIL, password: 'Password is required' },
  ],
])('signing in with %j', (change, errors) => {
  expect(runChecks(loginChecks, { ...credentials, ...change }).errors).toEqual(errors);
});

test.each([
  [{}, {}],
  [
    { fname: ' ', lname: '' },
    { fname: 'First Name is required', lname: 'Last Name is required' },
  ],
  [
    { fname: 'Ann2', lname: 'Mül_ler' },
    { fname: 'Digits are not allowed!', lname: 'Enter valid name.' },
  ],
  [
    { fname: 'Zo_e', lname: 'a'.repeat(51) },
    { fname: 'Enter valid name.', lname: 'Last Name entered is too long' },
  ],
  [{ agreeTermsAndConditions: false }, { agreeTermsAndConditions: 'Please accept T&C to join.' }],
])('registering with %j', (change, errors) => {
  const valid = { ...credentials, fname: 'Mary-Ann', lname: "O'Neil", agreeTermsAndConditions: true };
  expect(runChecks(registerChecks, { ...valid, ...change }).errors).toEqual(errors);
});

test.each([
  ['simple', 'Abcdefg!', 'Abcdefg!', {}],
  ['', '', '', { oldPassword: 'Password is required', password: 'Password is required' }],
  ['five5', 'Abcdefg!', 'Abcdefg!', { oldPassword: TOO_SHORT }],
  ['simple', 'Abcdefg!', 'abcdefg!', { confirmPassword: 'Password mismatch' }],
  ['simple', 'five5', '', { password: TOO_SHORT, confirmPassword: 'Password mismatch' }],
])('changing the password "%s" to "%s", confirmed as "%s"', (oldPassword, password, confirmPassword, errors) => {
  expect(runChecks(changePasswordChecks, { oldPassword, password, confirmPassword }).errors).toEqual(errors);
});
