import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  AndroidNotificationPriority,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationRequest,
  type NotificationResponse,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';

/** `data` is the empty text when the notification carries none. */
export type Push = { id: string; data: Record<string, unknown> | '' };

export type Channel = { id: string; name: string; importance: 'MAX' | 'HIGH'; description?: string };

/** A pause and a vibration, in ms. Android never changes those of a channel that exists. */
const VIBRATION = [0, 1000];

const pushOf = ({ notification: { request } }: NotificationResponse): Push => ({
  id: request.identifier,
  data: request.content.data ?? '',
});

/** Asks the user to allow notifications, unless they are allowed already. */
export async function askPermission() {
  if (!(await getPermissionsAsync()).granted) await requestPermissionsAsync();
}

/** What the back end addresses this device by; empty when there is none. */
export const deviceToken = () =>
  getDevicePushTokenAsync().then(
    ({ data }) => String(data ?? ''),
    () => '',
  );

/** The notification that started the app. Ask at start: later taps take its place. */
export function firstPush() {
  const response = getLastNotificationResponse();
  return response && pushOf(response);
}

/** Hears of each tapped notification until the returned function is called. */
export function onPushOpened(tell: (push: Push) => void) {
  const subscription = addNotificationResponseReceivedListener((response) => tell(pushOf(response)));
  return () => subscription.remove();
}

export const removeFromTray = (id: string) => dismissNotificationAsync(id);

export const emptyTray = async () => dismissAllNotificationsAsync();

export async function createChannel({ id, importance, ...texts }: Channel) {
  const settings = { ...texts, importance: AndroidImportance[importance], vibrationPattern: VIBRATION };
  await setNotificationChannelAsync(id, settings);
}

async function showCopy({ content: { title, body, data } }: NotificationRequest, channel: Channel) {
  // A message with data alone is not for the user's eyes.
  if (!title && !body) return;
  await createChannel(channel);
  await scheduleNotificationAsync({
    content: { title, body, data, sound: 'default', priority: AndroidNotificationPriority.HIGH, vibrate: VIBRATION },
    trigger: { channelId: channel.id },
  });
}

/** Shows what arrives while the app is in the foreground on this channel, until the returned function is called. */
export function showInForeground(channel: Channel) {
  setNotificationHandler({
    // The copy passes through here too: it is shown, and the server's original is not.
    async handleNotification({ request }) {
      const isCopy = !(request.trigger && 'type' in request.trigger && request.trigger.type === 'push');
      if (!isCopy) showCopy(request, channel).catch(() => {});
      return { shouldShowBanner: isCopy, shouldShowList: isCopy, shouldPlaySound: isCopy, shouldSetBadge: false };
    },
  });
  return () => setNotificationHandler(null);
}
