/*
 * Ends sessions from the list of signed-in devices and checks both results: the logout request to
 * the server and the notice sent to the other device. Two running apps play the two devices in the
 * first test, while the others create sessions directly in the backend. Notices are polled for,
 * because they may arrive after the banner.
 */
import { API_URL } from '@/constants/endpoints';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { PASSWORD } from '../../backend/seed';
import { EMAIL, expectHome, signIn } from './steps';

async function logOut(app: App, device: string, answer: 'Yes' | 'No') {
  await app.group(device).getByRole('button', { name: 'Logout' }).click();
  await app.answer('Are you sure you want to logout from this device?', answer);
}

/**
 * Signs in through the form, so that this device gets a session of its own, listed as android
 * beside the one to be ended.
 */
async function openSessions(app: App) {
  await app.start({ as: null });
  await signIn(app);
  await expectHome(app);
  await app.open('UserSessions');
}

test("a lost phone's session is ended, and its finder is not let in again", async ({ app, otherApp, backend }) => {
  await otherApp.start({ stored: { ISREMEMBERME: '1', EMAIL, PASSWORD } });
  // Away from the app, the other device misses the notice.
  await otherApp.page.goto(`${backend.url}mail`);
  await openSessions(app);
  // Answering No must do nothing. The exact lists below, with one notice and one request, would
  // show a second entry if it did.
  await logOut(app, 'Test phone', 'No');
  await logOut(app, 'Test phone', 'Yes');
  await app.readBanner('The device has been logged out.');
  await expect(app.group('Test phone')).toBeHidden();
  await expect(app.group('android')).toBeVisible();

  const { token } = otherApp.session;
  const notice = { mode: 'live', device: token, to_id: otherApp.account.user.usr_id, type: 'logout_request' };
  await expect.poll(() => backend.events).toEqual([notice]);
  expect(backend.bodiesSentTo(API_URL.LOGOUT_REQUEST)).toEqual([{ token }]);

  // The other device missed the notice, so it can only learn of the ended session when it starts
  // again and asks the server.
  await otherApp.restart();
  await otherApp.open('UserSessions');
  await expect(otherApp.page.getByText('Welcome Back')).toBeAttached();
  await expect.poll(() => otherApp.stored('USER')).toBeNull();
  await expect(otherApp.field('Email')).toHaveValue(EMAIL);
  // The password was remembered on this device, but must be forgotten when its session is ended
  // from elsewhere. The address may stay.
  await expect(otherApp.field('Password')).toHaveValue('');
});

test('the notice goes out also when the request is refused, or cannot be sent', async ({ app, backend, page }) => {
  backend.startSession(backend.account('practitioner'), 'Old tablet');
  await openSessions(app);
  backend.refuseOnce(API_URL.LOGOUT_REQUEST, 'Please try again.');
  await logOut(app, 'Old tablet', 'Yes');
  await app.readBanner('Please try again.');
  // The server refused, yet the notice was sent: it does not depend on the request's outcome.
  await expect.poll(() => backend.events).toHaveLength(1);

  await page.context().setOffline(true);
  await logOut(app, 'Old tablet', 'Yes');
  await app.readBanner('Internet is not available.');
  await page.context().setOffline(false);
  // Checked once the connection is back. The request itself is not repeated, so the count of
  // logout requests stays at 1.
  await expect.poll(() => backend.events).toHaveLength(2);

  await expect(app.group('Old tablet')).toBeVisible();
  expect(backend.bodiesSentTo(API_URL.LOGOUT_REQUEST)).toHaveLength(1);
});

test('sessions come page by page', async ({ app, backend }) => {
  for (let number = 1; number <= 14; number++) backend.startSession(backend.account('practitioner'), `Phone ${number}`);
  await app.start();
  await app.open('UserSessions');
  // Phone 1 is the first of the 14 to be started, and scrolling to it takes a second page. The
  // exact list also rules out fetching a page twice.
  await app.scrollTo('Phone 1');
  expect(backend.bodiesSentTo(API_URL.GET_USER_SESSIONS)).toEqual([
    { page: 1, 'request-from': 'app' },
    { page: 2, 'request-from': 'app' },
  ]);
});
