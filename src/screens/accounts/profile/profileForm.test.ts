/*
 * Applies each row's changes to a valid profile and compares the whole set of errors, then checks
 * which institute id a request carries for different roles.
 */
import { runChecks } from '@/components/ui';
import type { UserRecord } from '@/store/accounts/types';
import { profileChecks, profileFormOf, profileRequestOf } from './profileForm';

/**
 * The first row expects no errors from this form, so an error in a later row comes from that row's
 * change.
 */
const valid = { ...profileFormOf(), fname: 'Mary-Jo', lname: "O'Neil", email: 'mj@example.com', phoneNo: '12345678' };
const BAD_PHONE = { phoneNo: 'Only valid phone no is allowed.' };
const BAD_DOB = { dob: 'Please enter valid DOB!' };

test.each([
  [{}, {}],
  [{ phoneNo: '123456789012345', dob: '29-02-1988' }, {}],
  [
    { fname: ' ', lname: 'Ann2' },
    { fname: 'First Name is required', lname: 'Digits are not allowed!' },
  ],
  [
    { fname: 'A_B', lname: 'A_B' },
    { fname: 'Enter valid name.', lname: 'Enter valid name.' },
  ],
  [{ email: '' }, { email: 'Please enter a valid email address.' }],
  [{ phoneNo: '1234567' }, BAD_PHONE],
  [{ phoneNo: '12345678x' }, BAD_PHONE],
  [{ dob: '01-01-2999' }, BAD_DOB],
  [{ dob: '30-02-1988' }, BAD_DOB],
])('a profile with %j', (change, errors) => {
  expect(runChecks(profileChecks, { ...valid, ...change }).errors).toEqual(errors);
});

test.each([
  [[0], 0],
  [[0, 2], undefined],
  [[3], undefined],
])('with the roles %j and no choice, the institute goes as %s', (user_roles, institute) => {
  // For [0], no choice goes as id 0. For [0, 2] and [3] the request leaves the key out, which
  // reads as undefined here.
  expect(profileRequestOf(valid, { user_roles } as UserRecord).parent_training_institutes).toBe(institute);
});
