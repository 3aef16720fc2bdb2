/*
 * Goes through the entries of the profile menu: signing out, deleting the account, resetting the
 * figures, connecting payment accounts and opening outside links. Most tests prepare the account,
 * open the menu and press one entry, then look at the screen, the stored values and the requests
 * the backend received. Entries that destroy something first ask a question or a password, and the
 * tests check that a wrong answer or a failed request changes nothing.
 */
import { expo } from '../../app.json';
import { API_URL } from '@/constants/endpoints';
import { homeOf } from '../../backend/home';
import { PASSWORD } from '../../backend/seed';
import { ring } from '../home/steps';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { EMAIL, expectHome, signIn, submit } from './steps';

/**
 * The given fields are merged into the practitioner's record before the start, so the app loads
 * them with the account. Setting them later would leave the menu with the older record.
 */
async function openMenu(app: App, user: Partial<App['account']['user']> = {}) {
  Object.assign(app.backend.account('practitioner').user, user);
  await app.start();
  await app.open('ProfileSetting');
}

const enterPassword = (app: App, password = PASSWORD) => submit(app, 'Submit', { 'Enter password': password });

const salesRing = (app: App) => ring(app, 'Treatment Sales');

/**
 * Stops once the password is submitted and leaves the outcome to the caller, because it is used
 * for a reset that succeeds and for one that fails.
 */
async function resetDashboard(app: App) {
  await app.button('Reset dashboard').click();
  await enterPassword(app);
}

test('whoever signs out from the menu finds the remembered sign-in waiting', async ({ app, backend, page }) => {
  // Starts at 1 so that the sign-out can be seen setting it back to 0 further down.
  await app.start({ as: null, stored: { VERIFY_ACCOUNT_POPUP: '1' } });
  await page.getByRole('checkbox', { name: 'Remember Me' }).click();
  await signIn(app);
  await expectHome(app);
  await app.open('ProfileSetting');
  await expect(app.button(`Edit profile, Hart Aesthetics, ${EMAIL}`)).toBeVisible();
  await expect(app.text(`Version ${expo.version}`)).toBeVisible();

  // Shadows nothing but this test's needs: it takes the answer as a parameter, so that the same
  // steps serve for declining, for the refused try and for the one that succeeds.
  const logOut = async (answer: string) => {
    await app.button('Logout').click();
    await app.answer('Are you sure you want to logout?', answer);
  };
  await logOut('NO');
  backend.refuseOnce(API_URL.LOGOUT, 'Please try again.');
  await logOut('YES');
  await app.readBanner('Please try again.');
  await logOut('YES');

  await expect(app.field('Password')).toHaveValue(PASSWORD);
  await expect(page.getByText('Business Settings')).toHaveCount(0);
  // Three dialogs were answered but only two requests went out: NO sent none, the first YES was
  // refused and the second was accepted.
  expect(backend.bodiesSentTo(API_URL.LOGOUT)).toEqual([{}, {}]);
  expect(backend.sessions[0].isEnded).toBe(true);
  expect([await app.stored('USER'), await app.stored('VERIFY_ACCOUNT_POPUP')]).toEqual([null, '0']);
  // Nothing is typed here. The remembered address and password must be enough to sign in again.
  await app.button('SIGN IN').click();
  await expectHome(app);
});

test('the account is deleted only after a question and the right password', async ({ app, backend }) => {
  await openMenu(app);
  const askToDelete = async () => {
    await app.button('Delete Account').click();
    await app.answer('Are you sure you want to delete your account?', 'YES');
  };
  await askToDelete();
  await enterPassword(app, 'mistake');
  await app.readBanner('Incorrect password.');
  // A wrong password leaves the sheet open with its text, and the deletion request is not sent at
  // all.
  await expect(app.field('Enter password')).toHaveValue('mistake');
  expect(backend.bodiesSentTo(API_URL.DEACTIVE_ACCOUNT)).toEqual([]);

  backend.refuseOnce(API_URL.DEACTIVE_ACCOUNT, 'You have open orders.');
  // The sheet is still open from the wrong password, so the question is not asked again. After the
  // server's refusal it has closed, and the next try has to begin with the question.
  await enterPassword(app);
  await app.readBanner('You have open orders.');
  await askToDelete();
  await enterPassword(app);
  await app.readBanner('Your account has been deleted.');
  await expect(app.heading('Welcome Back')).toBeVisible();
  expect(await app.stored('VERIFY_ACCOUNT_POPUP')).toBe('0');

  await app.restart();
  // The old credentials must no longer work, which shows that the account is gone on the server
  // and not just signed out here.
  await signIn(app);
  await app.readBanner('Invalid email or password.');
});

test('after a reset Home shows the new figures without being pulled', async ({ app }) => {
  await openMenu(app);
  await resetDashboard(app);
  await app.readBanner('Your statistics have been reset.');
  await expect(app.sheet()).toBeHidden();
  // Unlike the header's arrow, this returns to the Home that was there.
  await app.open('Home');
  // The part before the slash must be exactly £0. Before a reset the same ring shows £7,250, as
  // the next test relies on.
  await expect(salesRing(app)).toHaveText(/^£0 \//);
});

test('a reset, deletion or sign-out that fails leaves everything as it was', async ({ app, backend, page }) => {
  await openMenu(app);
  // Each key is the path whose request will fail, and its function performs the steps that lead to
  // that request. The loop below can therefore arm the failure and run the steps from one entry.
  const attempts = {
    [API_URL.RESET_DASHBOARD_DATA]: () => resetDashboard(app),
    async [API_URL.DEACTIVE_ACCOUNT]() {
      await app.button('Delete Account').click();
      await app.answer('Are you sure', 'YES');
      await enterPassword(app);
    },
    async [API_URL.LOGOUT]() {
      await app.button('Logout').click();
      await app.answer('Are you sure', 'YES');
    },
  };
  for (const [path, attempt] of Object.entries(attempts)) {
    // Unlike a refusal, which brings its own message in a banner, this failure is answered by a
    // general dialog that has to be closed before the next attempt.
    backend.failOnce(path, 403);
    await attempt();
    await app.answer('Oppss, there was a problem', 'OK');
    await expect(app.heading('Profile Setting')).toBeVisible();
  }
  await page.context().setOffline(true);
  await attempts[API_URL.LOGOUT]();
  await app.readBanner('Internet is not available.');

  // After all four failures the user is still signed in, and the figure on Home shows that nothing
  // was reset.
  expect(await app.stored('USER')).toContain(EMAIL);
  await app.open('Home');
  await expect(salesRing(app)).toContainText('£7,250');
});

test('the password sheet forgets at every closing, and sends no empty password', async ({ app, backend, page }) => {
  await openMenu(app);
  await app.button('Reset dashboard').click();
  // Three ways to close the sheet, each tried with a password typed in. pressBackKey is handed
  // over without its object, so it has to work when called on its own.
  for (const close of [() => app.button('Close').click(), () => app.button('Cancel').click(), app.pressBackKey]) {
    await app.field('Enter password').fill(PASSWORD);
    await close();
    await app.button('Reset dashboard').click();
    await expect(app.field('Enter password')).toHaveValue('');
  }

  // The last round left the sheet open and empty, so this submits an empty password.
  await app.button('Submit').click();
  await expect(app.text('Please enter password!')).toBeVisible();
  await page.clock.fastForward(3000);
  // The page's clock has been moved on by three seconds. The limit of one second is shorter than
  // that, so merely waiting in real time could not make this pass.
  await expect(app.text('Please enter password!')).toBeHidden({ timeout: 1000 });
  expect(backend.bodiesSentTo(API_URL.CHECK_PASSWORD)).toEqual([]);
});

test('a prescriber is told of Ryft once, and connects it in the in-app browser', async ({ app, backend, page }) => {
  await openMenu(app, { user_roles: [0, 3] });
  await app.answer('Nuvela has teamed up with Ryft payments', 'OK');
  await app.button('Active Sessions').click();
  // Coming back to the menu must not bring the announcement up again, since the next step presses
  // a button there without answering any dialog.
  await app.button('Back').click();

  const [onboarding] = await Promise.all([page.waitForEvent('popup'), app.button('Ryft Set Up').click()]);
  await expect(onboarding.getByText('Your Ryft account is connected')).toBeVisible();
  await onboarding.close();
  // The stored user record is updated some time after the browser closes. Pressing the entry
  // before that could start the set-up a second time.
  await expect.poll(() => app.stored('USER')).toContain('"linked_ryft_account_id":"ac_');
  await app.button('Ryft Set Up').click();
  await app.answer('You have already connected your Ryft account!', 'OK');
  // The second press was answered from the stored record, without another request.
  expect(backend.bodiesSentTo(API_URL.RYFT_ONBOARDING)).toHaveLength(1);
});

test('without a Stripe link the entry says so', async ({ app, backend }) => {
  // Changed before the app starts, so that the data it loads already lacks the link.
  homeOf(backend.account('practitioner')).offersStripe = false;
  await openMenu(app);
  await app.button('Stripe Set Up').click();
  await app.readBanner('The set-up page is not available');
});

test('the offer to become a training provider goes once it has been taken', async ({ app }) => {
  await openMenu(app);
  await app.button('Register as a Training Provider').click();
  await app.answer('Would you like to be listed as Training Provider?', 'YES');
  await app.readBanner('You are now listed as a training provider.');
  await expect(app.button('Register as a Training Provider')).toHaveCount(0);
});

test('the menu fetches a user record that is still missing', async ({ app, backend }) => {
  // Set before the start, so it hits the first request for the profile. The app then runs without
  // a user record until the menu fetches it again.
  backend.refuseOnce(API_URL.GET_PROFILE, 'Please try again.');
  await app.start({ as: 'partner' });
  await app.readBanner('Please try again.');
  await app.open('ProfileSetting');
  await expect(app.button(/^Edit profile, Lind Aesthetics/)).toBeVisible();
  await app.button('Stripe Set Up').click();
  await expect(app.heading('Coming Soon')).toBeVisible();
});

test('Stripe is connected in the in-app browser, and the entry then leads to the account', async ({ app, page }) => {
  await openMenu(app);
  const [onboarding] = await Promise.all([page.waitForEvent('popup'), app.button('Stripe Set Up').click()]);
  await expect(onboarding.getByText('Your Stripe account is connected')).toBeVisible();
  await onboarding.close();
  // Wait until the stored record says the account is linked, because the entry's next destination
  // depends on it.
  await expect.poll(() => app.stored('USER')).toContain('"linked_stripe_account":true');
  await app.button('Stripe Set Up').click();
  await expect(app.heading('Stripe Set Up')).toBeVisible();
});

test('a social link opens outside the app', async ({ app, page }) => {
  await openMenu(app);
  const [opened] = await Promise.all([page.context().waitForEvent('page'), app.link('Instagram').click()]);
  await expect(opened).toHaveURL(/social\/instagram$/);
});
