/*
 * Only Expo's module is mocked here, so a tap passes through the app's own push code, the stored
 * id of the last notification and the session before it reaches `handOver`. Each test calls
 * `launch` to register the listeners, then takes the callbacks from the mock's recorded calls and
 * plays the system with them.
 */
import * as Expo from 'expo-notifications';
import { deviceToken } from '@/platform/push';
import { storage } from '@/platform/storage';
import { createNotificationListeners } from './notifications';
import { endSession, startSession } from './session';

jest.mock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6, MAX: 7 },
  AndroidNotificationPriority: { HIGH: 'high' },
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: jest.fn() })),
  dismissAllNotificationsAsync: jest.fn(async () => {}),
  dismissNotificationAsync: jest.fn(async () => {}),
  getDevicePushTokenAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
  setNotificationHandler: jest.fn(),
}));

const expo = jest.mocked(Expo);
const data = { custom_type: 'deposit-paid' };
const handOver = jest.fn();

const notification = (identifier: string, content: object, trigger = {}) =>
  ({ request: { identifier, content, trigger } }) as Expo.Notification;
const tapOn = (id: string, content: object = { data }) =>
  ({ notification: notification(id, content) }) as Expo.NotificationResponse;

/**
 * Without an id, the app counts as started by hand, and no first notification is found.
 */
function launch(startedBy?: string) {
  expo.getLastNotificationResponse.mockReturnValue(startedBy ? tapOn(startedBy) : null);
  return createNotificationListeners(handOver);
}

beforeEach(async () => {
  await storage.clear();
  await startSession('token', {});
  // Comes last, so that calls made during the setup are not counted; the mocks keep their
  // implementations.
  jest.clearAllMocks();
});

test('the notification that started the app is handed over by one launch only, and always leaves the tray', async () => {
  await launch('a');
  // This launch reads "a" back from storage and stops there, but the removal from the tray comes
  // before that check, hence two dismissals.
  await launch('a');
  expect(handOver.mock.calls).toEqual([[data]]);
  expect(expo.dismissNotificationAsync.mock.calls).toEqual([['a'], ['a']]);
});

test('what is tapped while nobody is signed in is only noted, and after a sign-in taps are handed over', async () => {
  await endSession();
  await launch('a');
  // The id is stored before the token is looked at, so a later launch will not hand this one over
  // either.
  expect(await storage.getItem('lastNotification')).toBe('a');
  const [tap] = expo.addNotificationResponseReceivedListener.mock.calls[0];
  tap(tapOn('b'));
  expect(handOver).not.toHaveBeenCalled();

  // The token is read at each tap, so listeners registered while signed out work after a sign-in
  // without a new launch.
  await startSession('token', {});
  tap(tapOn('c'));
  expect(handOver.mock.calls).toEqual([[data]]);
});

test('later taps are handed over, but for that of an earlier run, until it is stopped', async () => {
  await storage.setItem('lastNotification', 'old');
  const stop = await launch();
  const [tap] = expo.addNotificationResponseReceivedListener.mock.calls[0];
  // The handled id is read once per launch: "old" is dropped, while "a" passes twice although its
  // id was stored after the first tap. A notification without data hands over an empty string.
  [tapOn('old'), tapOn('a'), tapOn('a'), tapOn('b', {})].forEach(tap);
  expect(handOver.mock.calls).toEqual([[data], [data], ['']]);

  stop();
  expect(expo.addNotificationResponseReceivedListener.mock.results[0].value.remove).toHaveBeenCalled();
  expect(expo.setNotificationHandler).toHaveBeenLastCalledWith(null);
});

test('an arrival in the foreground is shown once, as a copy on the channel "Default"', async () => {
  await launch();
  expect(expo.setNotificationChannelAsync.mock.calls).toEqual([
    ['test-channel', expect.objectContaining({ importance: 7 })],
    ['Default', { name: 'Default', importance: 6, vibrationPattern: [0, 1000] }],
  ]);
  const { handleNotification } = expo.setNotificationHandler.mock.calls[0][0]!;
  const content = { title: 'Deposit', body: 'Olivia has paid.', data };

  // The trigger tells the two apart: a "push" stays hidden and is scheduled again on the channel,
  // and that copy is what shows. Without this distinction each copy would cause another.
  const original = await handleNotification(notification('a', content, { type: 'push' }));
  const copy = await handleNotification(notification('b', content, { type: 'channel' }));
  // It has neither title nor body, so no copy is made, and the count below stays at one.
  await handleNotification(notification('c', { data }, { type: 'push' }));
  // Gives work that was started but not awaited a turn, so that an unwanted copy would be counted.
  await new Promise((resolve) => setTimeout(resolve));

  expect(original).toMatchObject({ shouldShowBanner: false, shouldShowList: false });
  expect(copy).toMatchObject({ shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true });
  expect(expo.scheduleNotificationAsync.mock.calls).toEqual([
    [{ content: expect.objectContaining(content), trigger: { channelId: 'Default' } }],
  ]);
});

test('the device token is empty when the service gives none', async () => {
  expo.getDevicePushTokenAsync.mockResolvedValueOnce({ type: 'android', data: 'fcm-1' }).mockRejectedValueOnce('none');
  // The calls run one after the other, so the first gets the token and the second the rejection.
  expect([await deviceToken(), await deviceToken()]).toEqual(['fcm-1', '']);
});
