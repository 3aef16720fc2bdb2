/*
 * Checks the sign-in form and what it leaves on the device. The tests sign in, restart the app and
 * look at the form again, reading the browser's localStorage to see what is kept in the open.
 * Session token and password must not be found there, while the remembered address may be. The
 * last tests deal with a restored password, which can be used or replaced but not shown.
 */
import { API_URL } from '@/constants/endpoints';
import { PASSWORD } from '../../backend/seed';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { EMAIL, expectHome, signIn } from './steps';

const rememberMe = (app: App) => app.page.getByRole('checkbox', { name: 'Remember Me' });
const plainStore = (app: App) => app.page.evaluate(() => JSON.stringify(localStorage));

/**
 * Leaves the app before removing the user record, so that the running app cannot write it back.
 * The mail page has to share the app's origin, since localStorage is kept per origin. Whatever was
 * remembered for the form stays in place.
 */
async function restartSignedOut(app: App) {
  await app.page.goto(`${app.backend.url}mail`);
  await app.page.evaluate(() => localStorage.removeItem('USER'));
  await app.restart();
}

test('a sign-in is sent once, closes the signed-out screens and outlasts a restart', async ({ app, backend }) => {
  await app.start({ as: null });
  // Holds the answer back until the returned function is called. Enter is pressed in between, and
  // the single body below shows that it sent no second request.
  const answer = backend.slowOnce(API_URL.LOGIN);
  await signIn(app);
  await app.page.keyboard.press('Enter');
  answer();
  await expectHome(app);
  await expect(app.page.getByText('Welcome Back')).toHaveCount(0);
  expect(backend.bodiesSentTo(API_URL.LOGIN)).toEqual([
    {
      email: EMAIL,
      password: PASSWORD,
      'device-token': '',
      isRememberMe: false,
      os: 'android',
      device_name: 'android',
      platform: 'android',
    },
  ]);
  expect(JSON.parse((await app.stored('USER'))!)).toMatchObject({ usr_email: EMAIL });
  expect(await plainStore(app)).not.toContain(backend.sessions[0].token);

  await app.restart();
  await app.open('UserSessions');
  await expect(app.text('android')).toBeVisible();
});

test('messages stand until the next try, and a refusal leaves the form as it was', async ({ app, backend, page }) => {
  await app.start({ as: null });
  await app.button('SIGN IN').click();
  await app.field('Email').fill(EMAIL);
  // Filling the field in does not remove its message. Messages go at the next try, which is why
  // none are left after the offline one.
  await expect(app.text('Please enter a valid email address.')).toBeVisible();
  await expect(app.text('Password is required')).toBeVisible();

  await page.context().setOffline(true);
  await signIn(app);
  await app.readBanner('Internet is not available.');
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.context().setOffline(false);
  // Neither the empty form nor the offline try got through to the backend.
  expect(backend.requests).toEqual([]);

  await rememberMe(app).click();
  await signIn(app, EMAIL, 'mistake');
  await app.readBanner('Invalid email or password.');
  // "Remember Me" was ticked, but a failed sign-in must store nothing, neither the address nor the
  // password.
  expect(await plainStore(app)).toBe('{}');

  await expect(app.field('Password')).toHaveAttribute('type', 'password');
  await app.button('Show Password').click();
  await expect(app.field('Password')).not.toHaveAttribute('type', 'password');
  await expect(app.field('Password')).toHaveValue('mistake');
});

test('"Remember Me" fills the form until a sign-in without it', async ({ app }) => {
  await app.start({ as: null });
  await rememberMe(app).click();
  await signIn(app);
  await expectHome(app);
  expect(await plainStore(app)).not.toContain(PASSWORD);

  await restartSignedOut(app);
  await expect(rememberMe(app)).toBeChecked();
  await expect(app.field('Email')).toHaveValue(EMAIL);
  await expect(app.field('Password')).toHaveValue(PASSWORD);
  // A restored password cannot be revealed, so the button is missing until one is typed.
  await expect(app.button('Show Password')).toHaveCount(0);
  await rememberMe(app).click();
  // Signs in with the restored password but without the tick, which must make the device forget
  // both values.
  await app.field('Password').press('Enter');
  await expectHome(app);

  // Once this address shows, the form has been filled with all that is remembered.
  expect(await app.stored('EMAIL')).toBe('');
  await app.page.evaluate(() => localStorage.setItem('EMAIL', 'mark@example.com'));
  await restartSignedOut(app);
  await expect(app.field('Email')).toHaveValue('mark@example.com');
  await expect(app.field('Password')).toHaveValue('');
  await expect(rememberMe(app)).not.toBeChecked();
});

test('a password that an earlier version left in the open moves to the secure store', async ({ app }) => {
  await app.start({ as: null, stored: { ISREMEMBERME: '1', EMAIL, PASSWORD } });
  await expect(app.field('Password')).toHaveValue(PASSWORD);
  expect(await app.stored('PASSWORD')).toBeNull();
  await app.restart();
  // The open copy was already gone before this restart, so the password can only have come from
  // the other store.
  await expect(app.field('Password')).toHaveValue(PASSWORD);
});

test('a remembered password makes room for another, counts until one is typed, and cannot be read', async ({
  app,
  backend,
}) => {
  await app.start({ as: null, stored: { ISREMEMBERME: '1', EMAIL, PASSWORD } });
  const field = app.field('Password');
  await expect(field).toHaveValue(PASSWORD);
  await field.click();
  // Focus empties the field to make room for another password, and leaving it empty brings the
  // remembered one back.
  await expect(field).toHaveValue('');
  await app.field('Email').click();
  await expect(field).toHaveValue(PASSWORD);

  backend.refuseOnce(API_URL.LOGIN, 'Busy.');
  // press() focuses the field first, which empties it as above. The remembered password must be
  // sent all the same.
  await field.press('Enter');
  await app.readBanner('Busy.');
  expect(backend.bodiesSentTo(API_URL.LOGIN)).toMatchObject([{ password: PASSWORD }]);
  await expect(app.button('Show Password')).toHaveCount(0);
  await expect(field).toHaveAttribute('type', 'password');

  // A letter by mistake.
  await field.pressSequentially('x');
  // The field is empty again, so this counts as nothing typed and the remembered password returns
  // on leaving.
  await field.press('Backspace');
  await app.field('Email').click();
  await expect(field).toHaveValue(PASSWORD);

  // One that begins like it.
  const next = `${PASSWORD.slice(0, 4)}-2`;
  await field.pressSequentially(next);
  await app.button('Show Password').click();
  await expect(field).toHaveValue(next);
  // Emptied while the focus stays in the field. The remembered password must not return between
  // the letters that follow.
  await field.fill('');
  await field.pressSequentially(next);
  await expect(field).toHaveValue(next);
});
