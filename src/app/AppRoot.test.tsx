// The flows run in a browser. This runs the whole app on React Native's Android code.
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sent } from '../../tests/support/fakeService';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { GENERAL_CONSTANTS } from '@/constants';
import { API_URL } from '@/constants/endpoints';
import { currentRouteKey, globalNavigation, openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { showAlert } from '@/services/alerts';
import { holdScreen } from '@/services/hold';
import { guardPlace } from '@/services/leaving';
import { startSession } from '@/services/session';

jest.mock('@/platform/push', () => ({
  deviceToken: async () => '',
  emptyTray: async () => {},
  firstPush: () => null,
  createChannel: async () => {},
  showInForeground: () => () => {},
  onPushOpened: () => () => {},
}));
jest.mock('@/services/SocketClient', () => ({
  SocketClient: { open: () => () => {}, reopen: () => {}, subscribe: () => () => {}, announce: () => {} },
}));

// The first test loads the whole app, which takes long on a busy machine.
jest.setTimeout(120_000);

const SPLASH_TIME = 2000;

const user = {
  usr_id: 7,
  usr_name: 'Amelia Hart',
  usr_phone_no: '07700900123',
  usr_phone_country: '44',
  usr_show_dashboard: 1,
  usr_ridi8ru_status: 1,
  usr_additional_data: null,
  user_roles: [0, 3],
};

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const currentRoute = () => globalNavigation.getCurrentRoute()?.name;

async function pressBackKey() {
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  await pass(GENERAL_CONSTANTS.DROPDOWN_TIMING);
}

/** Gives the profile, and silently refuses the rest. */
async function answerRequests() {
  await pass(0);
  for (const { config, reply } of sent.splice(0)) {
    void reply({ success: config.url?.endsWith(API_URL.GET_PROFILE), data: { user } });
  }
  await pass(0);
}

async function startSignedIn() {
  await startSession('token', user);
  // Loaded only now: the splash's timer starts as its code loads.
  const { AppRoot } = jest.requireActual<typeof import('./AppRoot')>('./AppRoot');
  render(<AppRoot />);
  await pass(SPLASH_TIME);
  await answerRequests();
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('the back key closes an alert, then a sheet, then the screen, and at Home the app', async () => {
  const complaints = [jest.spyOn(console, 'error'), jest.spyOn(console, 'warn')];
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  await startSignedIn();
  expect(currentRoute()).toBe(Routes.HOME);
  expect(screen.getByText('Amelia Hart')).toBeOnTheScreen();

  act(() => openRoute(Routes.CONTACT_INQUIRY));
  const country = screen.getByRole('button', { name: 'Country, +44' });
  // The sheet opens last, as a prompt of Home may, and still lies under the alert.
  act(() => showAlert('Info', 'Over the sheet'));
  fireEvent.press(country);
  await pass(GENERAL_CONSTANTS.DROPDOWN_TIMING);

  await pressBackKey();
  expect(screen.queryByText('Over the sheet')).toBeNull();
  expect(screen.getByText('Select Country')).toBeOnTheScreen();

  await pressBackKey();
  expect(screen.queryByText('Select Country')).toBeNull();
  expect(currentRoute()).toBe(Routes.CONTACT_INQUIRY);

  // A form that holds a signature asks first.
  const release = guardPlace(currentRouteKey());
  await pressBackKey();
  expect(screen.getByText(/^Are you sure you want to go back/)).toBeOnTheScreen();
  await pressBackKey();
  expect(screen.queryByText(/^Are you sure/)).toBeNull();
  expect(currentRoute()).toBe(Routes.CONTACT_INQUIRY);
  release();

  await pressBackKey();
  await answerRequests();
  expect(currentRoute()).toBe(Routes.HOME);
  expect(exitApp).not.toHaveBeenCalled();

  await pressBackKey();
  expect(exitApp).toHaveBeenCalledTimes(1);
  expect(complaints.flatMap((spy) => spy.mock.calls)).toEqual([]);
}, 120_000);

test('a picker that went with its activity does not hold the next start', async () => {
  void holdScreen(new Promise(() => {}));
  await startSignedIn();
  expect(currentRoute()).toBe(Routes.HOME);
  expect(screen.queryByText(/^Please wait/)).toBeNull();
}, 120_000);
