// Push notifications and the event server.
import { API_URL } from '@/constants/endpoints';
import type { Push } from '@/platform/push';
import { signIn } from '../accounts/steps';
import { addEntry, openCalendar } from '../calendar/steps';
import { TOUR_SEEN } from '../prescribers/steps';
import { expect, test } from '../support/test';
import { onlineUsers, refocus, settled, tapNotification } from './steps';

const startedBy = (data: Push['data']) => `?push=${encodeURIComponent(JSON.stringify({ id: 'first', data }))}`;

const DEPOSIT = { custom_type: 'deposit-paid' };

test('a notification that starts the app opens its screen, with what every screen needs', async ({ app, backend }) => {
  const releaseProfile = backend.slowOnce(API_URL.GET_PROFILE);
  const query = startedBy({ custom_type: 'prescriber-connected' });
  // The overlay may stay until the profile has come, so the start cannot be awaited first.
  const directoryAsked = app.page.waitForRequest(`**/${API_URL.PRESCRIBER_CONNECT_LIST}`, { timeout: 60_000 });
  await Promise.all([app.start({ query, stored: TOUR_SEEN }), directoryAsked.then(releaseProfile)]);
  await expect.poll(app.route).toMatchObject({ name: 'PrescriberDirectory' });
  await expect.poll(() => onlineUsers(app)).toEqual([app.account.user.usr_id]);
  expect(backend.bodiesSentTo(API_URL.APP_GENERAL_DATA)).toHaveLength(1);
  expect(backend.bodiesSentTo(API_URL.GET_DASHBOARD_DATA)).toHaveLength(0);

  await app.pressBackKey();
  await expect(app.group('Daily: £420, up')).toBeVisible();

  await app.restart(query);
  await settled(app);
  expect(await app.route()).toMatchObject({ name: 'Home' });
});

test('a notification of an unknown type keeps nothing from loading', async ({ app }) => {
  await app.start({ query: startedBy({ custom_type: 'new-kind' }) });
  await expect(app.group('Daily: £420, up')).toBeVisible();
  await tapNotification(app, '');
  await tapNotification(app, DEPOSIT);
  await expect.poll(app.route).toMatchObject({ name: 'Deposit' });
});

test('a tap opens its screen at once, above what is open', async ({ app }) => {
  await app.start();
  await app.open('EditConsentFormFull', { elementId: 1, duplicateElement: true });
  const before = await app.route();

  await tapNotification(app, { custom_type: 'chat-message-received', from_user_id: '2', user_name: 'Daniel Osei' });
  await expect.poll(app.route).toMatchObject({ name: 'PrescriberChatSingle', params: { elementId: '2' } });

  const completed = { custom_type: 'completed-client-consent-form', consent_form_id: '2' };
  await tapNotification(app, completed);
  await expect.poll(app.route).toMatchObject({ name: 'EditConsentFormFull', params: { elementId: '2' } });
  const after = await app.route();
  // News of the form on top opens no second one.
  await tapNotification(app, completed);
  await expect.poll(app.route).toMatchObject({ key: after.key, params: { raisedAt: expect.any(Number) } });
  expect(after.key).not.toBe(before.key);
  expect(after.params).not.toHaveProperty('duplicateElement');

  await app.pressBackKey();
  await expect.poll(app.route).toMatchObject({ name: 'PrescriberChatSingle' });
  await app.pressBackKey();
  await expect.poll(app.route).toMatchObject({ key: before.key });
});

test('notifications for a screen that is open bring it up, and its news', async ({ app, backend }) => {
  const chat = { custom_type: 'chat-message-received', from_user_id: '2', user_name: 'Daniel Osei' };
  await app.start();
  await tapNotification(app, chat);
  await expect.poll(app.route).toMatchObject({ name: 'PrescriberChatSingle' });
  await app.field('Message to Daniel Osei').fill('On my way');
  await tapNotification(app, chat);
  for (const count of [1, 2, 3]) {
    await tapNotification(app, DEPOSIT);
    await expect.poll(() => backend.bodiesSentTo(API_URL.DIRECT_DEPOSIT_LIST)).toHaveLength(count);
  }
  await tapNotification(app, chat);
  await expect(app.field('Message to Daniel Osei')).toHaveValue('On my way');

  await app.pressBackKey();
  await expect.poll(app.route).toMatchObject({ name: 'Deposit' });
  await app.pressBackKey();
  await expect.poll(app.route).toMatchObject({ name: 'Home' });
});

test('a half-filled booking outlives notifications for the calendar', async ({ app }) => {
  const booked = { custom_type: 'client-booking-created' };
  await openCalendar(app);
  await addEntry(app, 'Booking');
  await app.field('Discount (%)').fill('10');
  const { key } = await app.route();
  await tapNotification(app, booked);
  await expect(app.sheet()).toHaveCount(0);
  await tapNotification(app, DEPOSIT);
  await tapNotification(app, booked);
  await expect.poll(app.route).toMatchObject({ name: 'CalendarRecords' });

  await app.button('Back').click();
  await expect.poll(app.route).toMatchObject({ name: 'Deposit' });
  await app.pressBackKey();
  await expect.poll(app.route).toMatchObject({ key });
  await expect(app.field('Discount (%)')).toHaveValue('10');
});

test('a question waits for its own screen while a notification covers it', async ({ app, backend }) => {
  await app.start();
  await app.open('Clinics');
  await app.button('Delete Harley Street').click();
  await expect(app.alert).toBeVisible();
  await tapNotification(app, DEPOSIT);
  await expect.poll(app.route).toMatchObject({ name: 'Deposit' });
  await expect(app.alert).toHaveCount(0);

  await app.pressBackKey();
  await app.answer('Are you sure you want to delete this clinic?', 'YES');
  await expect.poll(() => backend.bodiesSentTo(API_URL.CLINICS_DELETE)).toHaveLength(1);
});

test('what is tapped while signed out opens nothing, and after the sign-in taps lead on', async ({ app }) => {
  await app.start({ as: null, query: startedBy(DEPOSIT) });
  await tapNotification(app, DEPOSIT);
  await expect.poll(() => app.stored('lastNotification')).toBe('later');
  await signIn(app);
  await expect(app.group('Daily: £420, up')).toBeVisible();
  expect(await app.route()).toMatchObject({ name: 'Home' });
  await tapNotification(app, DEPOSIT);
  await expect.poll(app.route).toMatchObject({ name: 'Deposit' });
});

test('the event server is called again after it has closed the connection', async ({ app, server }) => {
  await app.start();
  const isOnline = () => expect.poll(() => onlineUsers(app)).toEqual([app.account.user.usr_id]);
  const close = async () => {
    await isOnline();
    server.io.disconnectSockets(true);
    await expect.poll(() => onlineUsers(app)).toEqual([]);
  };
  await close();
  await app.leaveAndReturn();
  await close();
  await refocus(app);
  await isOnline();
  // The app may notice it only after the return, and then nothing else makes it call.
  await app.leaveAndReturn();
  await close();
  await expect(async () => {
    await app.page.clock.fastForward(5000);
    expect(onlineUsers(app)).toHaveLength(1);
  }).toPass();
});

test('one device signs another out at once', async ({ app, otherApp, backend }) => {
  await otherApp.start();
  await otherApp.open('Notifications');
  await app.start({ as: null });
  await signIn(app);
  const id = otherApp.account.user.usr_id;
  await expect.poll(() => onlineUsers(app)).toEqual([id, id]);

  // A fresh Home takes the connection over from the old one.
  await otherApp.open('Service');
  await otherApp.button('Home').click();
  await settled(otherApp);
  await otherApp.open('Notifications');
  await expect(otherApp.text('Order 1025 is complete.')).toBeVisible();
  await otherApp.open('CreateClient');
  await otherApp.button(/^Select Profile Picture/).click();
  await expect(otherApp.button('Choose from Library')).toBeVisible();

  await app.open('UserSessions');
  await app.group('Test phone').getByRole('button', { name: 'Logout' }).click();
  await app.answer('Are you sure you want to logout from this device?', 'Yes');

  await expect(otherApp.text('Welcome Back')).toBeVisible();
  await expect(otherApp.page.getByText('Order 1025')).toHaveCount(0);
  await expect(otherApp.sheet()).toHaveCount(0);
  expect(await otherApp.stored('USER')).toBeNull();
  await expect.poll(() => backend.events.at(-1)).toEqual({ to_id: id, type: 'reload_session' });
  await expect.poll(() => onlineUsers(app)).toEqual([id]);
  expect(backend.bodiesSentTo(API_URL.LOGOUT)).toEqual([{ remote_request: 1 }]);
  expect(await app.route()).toMatchObject({ name: 'UserSessions' });
});
