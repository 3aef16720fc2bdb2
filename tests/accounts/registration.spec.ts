/*
 * Follows a new user from the registration form to a verified, signed-in account. Every test
 * starts signed out on that form, with another address already remembered on the device. The path
 * runs from JOIN to the mailed code and on to Home, and the later tests interrupt it: a refused
 * field, a step back, or an answer that never arrives. In those last cases signing in has to lead
 * the user on.
 */
import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { EMAIL, expectHome, lastMailedCode, signIn, submit, WEAK_PASSWORD } from './steps';

/**
 * The keys are the field labels, so the whole object can be handed to submit, and one field can be
 * replaced by spreading it.
 */
const NINA = { 'First Name': 'Nina', 'Last Name': 'Vale', Email: 'nina@example.com', Password: 'Strong!pass' };

const terms = (app: App) => app.page.getByRole('checkbox', { name: 'Agree to Terms and Conditions and Privacy Terms' });
/**
 * Clicks near the top left corner, because a click in the middle could land on one of the links to
 * the terms and open a page instead of ticking.
 */
const tickTerms = (app: App) => terms(app).click({ position: { x: 10, y: 20 } });

test.beforeEach(async ({ app }) => {
  await app.start({ as: null, stored: { EMAIL } });
  await app.link('Register').click();
});

test('a new user registers, types the mailed code and is signed in', async ({ app, backend, page }) => {
  await tickTerms(app);
  await submit(app, 'JOIN', NINA);
  await app.readBanner('We have sent a verification code');

  // A blank counts as no code and is not sent: the bodies checked below contain only the 7 and the
  // real code.
  await submit(app, 'SUBMIT', { 'Digit 1': ' ' });
  await expect(app.text('Verification Code is required')).toBeVisible();
  await submit(app, 'SUBMIT', { 'Digit 1': '7' });
  await app.readBanner('Invalid verification code.');
  expect(await app.stored('USER')).toBeNull();

  await app.field('Digit 1').clear();
  // Keys go to whichever field has the focus, which clear() left in the first one. The code is
  // thus typed key by key, as a user would.
  await page.keyboard.type(lastMailedCode(backend));
  await app.button('SUBMIT').click();
  await expectHome(app);
  expect(backend.bodiesSentTo(API_URL.VERIFY_EMAIL)).toEqual([
    { code: '7', email: NINA.Email },
    { code: lastMailedCode(backend), email: NINA.Email },
  ]);
  expect(JSON.parse((await app.stored('USER'))!)).toMatchObject({ usr_name: 'Nina Vale' });
  // Registering as Nina must not replace the address that was remembered before.
  expect(await app.stored('EMAIL')).toBe(EMAIL);

  // Reaching the session list after a restart shows that the new sign-in was kept.
  await app.restart();
  await app.open('UserSessions');
  await expect(app.text('android')).toBeVisible();
});

test('the fields are checked together, and then the strength of the password', async ({ app, backend, page }) => {
  await app.button('JOIN').click();
  await expect(page.getByRole('alert')).toHaveText([
    'First Name is required',
    'Last Name is required',
    'Please enter a valid email address.',
    'Password is required',
    'Please accept T&C to join.',
  ]);

  await tickTerms(app);
  // The added # alone makes this password fail, since the same one without it is accepted by the
  // form below.
  await submit(app, 'JOIN', { ...NINA, Password: 'Strong!pass#' });
  await app.readBanner(WEAK_PASSWORD);
  await expect(page.getByRole('alert')).toHaveCount(0);
  // Up to here every check was the form's own, so the backend has seen no request at all.
  expect(backend.requests).toEqual([]);

  backend.refuseOnce(API_URL.REGISTER, 'Registration is closed.');
  await submit(app, 'JOIN', NINA);
  await app.readBanner('Registration is closed.');
  await expect(app.field('Email')).toHaveValue(NINA.Email);
});

test('the terms open outside, and leave the tick alone', async ({ app, backend, page }) => {
  const pages = { 'Terms and Conditions': 'terms-and-conditions', 'Privacy Terms': 'privacy-terms' };
  for (const [name, path] of Object.entries(pages)) {
    const [opened] = await Promise.all([page.context().waitForEvent('page'), app.link(name).click()]);
    await expect(opened).toHaveURL(`${backend.url}pages/${path}`);
    await opened.close();
    // The links belong to the checkbox's label, so a click on one could also tick it.
    await expect(terms(app)).not.toBeChecked();
  }
});

test('an unverified address leads back to the code, from registering and from signing in', async ({ app, backend }) => {
  await tickTerms(app);
  // The second round registers the same address again. It is refused as taken, yet must still lead
  // to the code. The terms are ticked only once, so the tick has to survive going back.
  for (const message of ['We have sent a verification code', 'This email address is already registered.']) {
    await submit(app, 'JOIN', NINA);
    await app.readBanner(message);
    await expect(app.heading('Verification')).toBeVisible();
    await app.button('Back').click();
  }

  await app.link('Sign In').click();
  await signIn(app, NINA.Email, NINA.Password);
  await app.readBanner('Please verify your email address.');
  await submit(app, 'SUBMIT', { 'Digit 1': lastMailedCode(backend) });
  await expectHome(app);
});

test('an address whose verification lost its answer leads on by signing in', async ({ app, backend }) => {
  await tickTerms(app);
  await submit(app, 'JOIN', NINA);
  await app.readBanner('We have sent a verification code');
  // The code is accepted but its answer is lost. That shows at the end, where signing in reaches
  // Home without asking for a code.
  backend.dropOnce(API_URL.VERIFY_EMAIL);
  await submit(app, 'SUBMIT', { 'Digit 1': lastMailedCode(backend) });
  await app.answer('Please sign in to see whether it did.', 'OK');
  await app.button('Back').click();
  await app.link('Sign In').click();
  await signIn(app, NINA.Email, NINA.Password);
  await expectHome(app);
});
