/*
 * Walks through both ways to get a new password: by a mailed code when the old one is forgotten,
 * and by giving the old one while signed in. Each step is first refused and then passed, and the
 * form keeps its values between tries, so later submits fill in only what changes. Both tests end
 * on Home, the first by signing in with the new password.
 */
import { API_URL } from '@/constants/endpoints';
import { PASSWORD } from '../../backend/seed';
import { expect, test } from '../support/test';
import { EMAIL, expectHome, lastMailedCode, signIn, submit, WEAK_PASSWORD } from './steps';

const NEW_PASSWORD = 'Abcdefg!';

test('a forgotten password is reset in three steps, each with its refusal', async ({ app, backend, page }) => {
  await app.start({ as: null });
  await app.link('Forgot Password?').click();
  await submit(app, 'SUBMIT', { 'Email Address': 'nobody' });
  await expect(app.text('Email is invalid')).toBeVisible();
  await submit(app, 'SUBMIT', { 'Email Address': 'nobody@example.com' });
  await app.readBanner('There is no account with this email address.');
  await submit(app, 'SUBMIT', { 'Email Address': EMAIL });
  await app.readBanner('We have sent a verification code');

  await submit(app, 'SUBMIT', { 'Digit 1': '1' });
  await app.readBanner('Invalid verification code.');
  await submit(app, 'SUBMIT', { 'Digit 1': lastMailedCode(backend) });

  await submit(app, 'SUBMIT', { 'New Password': 'short' });
  await expect(page.getByRole('alert')).toHaveText(['Password lenght must be 6 characters', 'Password mismatch']);
  // Six characters are just enough for the length check, so this pair gets as far as the strength
  // check and is stopped there.
  await submit(app, 'SUBMIT', { 'New Password': 'sixsix', 'Confirm Password': 'sixsix' });
  await app.readBanner(WEAK_PASSWORD);
  backend.refuseOnce(API_URL.FORGOT_PASSWORD_WITH_CODE, 'Please try again.');
  await submit(app, 'SUBMIT', { 'New Password': NEW_PASSWORD, 'Confirm Password': NEW_PASSWORD });
  await app.readBanner('Please try again.');
  // Pressed without filling anything in, so the form must have kept both passwords after the
  // refusal.
  await app.button('SUBMIT').click();
  await app.readBanner('Your password has been reset.');

  // A count of zero is stricter than being hidden: no step of the reset may remain in the page
  // behind the sign-in form.
  await expect(page.getByText('SUBMIT')).toHaveCount(0);
  await signIn(app, EMAIL, NEW_PASSWORD);
  await expectHome(app);
});

test('the password is changed by giving the old one', async ({ app, backend }) => {
  await app.start();
  await app.open('ChangePassword');
  await submit(app, 'Update', { 'Old Password': 'mistake', 'New password': 'abcdefg', 'Confirm Password': 'abcdefg' });
  await app.readBanner(WEAK_PASSWORD);
  // The confirmation still holds abcdefg from the try before, which is what causes the mismatch.
  await submit(app, 'Update', { 'New password': NEW_PASSWORD });
  await expect(app.text('Password mismatch')).toBeVisible();
  // Neither the weak nor the mismatched password may reach the server.
  expect(backend.bodiesSentTo(API_URL.CHANGE_PASSWORD)).toEqual([]);

  await submit(app, 'Update', { 'Confirm Password': NEW_PASSWORD });
  await app.readBanner('Your old password is incorrect.');
  await submit(app, 'Update', { 'Old Password': PASSWORD });
  await app.readBanner('Your password has been changed.');
  await expectHome(app);
  expect(app.account.password).toBe(NEW_PASSWORD);
});
