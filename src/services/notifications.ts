import {
  type Channel,
  createChannel,
  firstPush,
  onPushOpened,
  type Push,
  removeFromTray,
  showInForeground,
} from '@/platform/push';
import { storage } from '@/platform/storage';
import { logProblem } from './log';
import { API } from './session';

const LAST_NOTIFICATION = 'lastNotification';

const TEST_CHANNEL: Channel = {
  id: 'test-channel',
  name: 'Test Channel',
  importance: 'MAX',
  description: 'My apps test channel',
};
const DEFAULT_CHANNEL: Channel = { id: 'Default', name: 'Default', importance: 'HIGH' };

const report = (error: unknown) => logProblem('A push notification could not be handled', error);

/**
 * Hands over the data of each notification that is tapped while somebody is signed in: another one may be meant for an
 * earlier user. Gives the function that stops it.
 */
export async function createNotificationListeners(handOver: (data: Push['data']) => void) {
  const stops: (() => void)[] = [];
  try {
    // The system tells of the same tap again when the app is started from the list of recent apps.
    const handledId = await storage.getItem(LAST_NOTIFICATION);
    await API.updateLoginStatus();
    const open = ({ id, data }: Push) => {
      removeFromTray(id).catch(report);
      if (id === handledId) return;
      storage.setItem(LAST_NOTIFICATION, id).catch(report);
      if (API.getUserToken()) handOver(data);
    };

    const first = firstPush();
    if (first) open(first);
    await createChannel(TEST_CHANNEL);
    // Without its channel, what arrives in the background makes no sound and does not pop up.
    await createChannel(DEFAULT_CHANNEL);
    stops.push(showInForeground(DEFAULT_CHANNEL));
    stops.push(onPushOpened(open));
  } catch (error) {
    report(error);
  }
  return () => stops.forEach((stop) => stop());
}
