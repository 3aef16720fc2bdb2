/*
 * Drives the real store and request worker against a fake service: a test dispatches a request,
 * lets it settle, then answers it by hand through `sent`. That makes the order of replies, focus
 * changes and sign-out controllable, which is what the tests are about. They check what the caller
 * hears, what the store keeps and how many requests hold the screen loader. The stack of open
 * screens is simulated by `mockOpen`, and each test starts in a fresh session.
 */
import { sent, settle } from '../../tests/support/fakeService';
import { BASE_URL } from '@/constants/config';
import { isNetworkConnected } from '@/platform/network';
import { storage } from '@/platform/storage';
import { DropDownHolder } from '@/services/banner';
import { endSession, startSession } from '@/services/session';
import { Actions, dispatch, sendChange, store } from '.';
import type { LoadCreator } from './creators';
import { load } from './operation';

jest.mock('@/services/log');
/**
 * The open screens, the top one last. Jest hoists `jest.mock` above this line and lets its factory
 * refer to outer variables only if their names begin with "mock".
 */
const mockOpen: string[] = [];
jest.mock('@/navigation/openRoute', () => ({
  ...jest.requireActual('@/navigation/openRoute'),
  // Read at call time, so a test can change the stack while requests are running. With no screen
  // open this is undefined, and the worker then has no screen to resume a load on.
  currentRouteKey: () => mockOpen.at(-1),
  isRouteOpen: (key: string) => mockOpen.includes(key),
}));

const loaderCount = () => store.getState().screenLoaderReducer.screenLoaderCount;
const general = () => store.getState().generalReducer;
const success = (data: object = {}) => ({ success: true, data });

/** Dispatches a request. `heard` lists its callbacks: "resolved", or the kind of failure. */
async function ask<Payload, Result>(creator: LoadCreator<Payload, Result>, payload = {} as Payload) {
  const heard: string[] = [];
  dispatch(
    creator(
      payload,
      () => heard.push('resolved'),
      ({ kind }) => heard.push(kind),
    ),
  );
  // The worker checks the network before it sends, so the request appears in `sent` only after
  // this wait.
  await settle();
  // `heard` is the live array and goes on filling after the return. When nothing was sent,
  // spreading undefined adds no fields, which the offline test relies on.
  return { heard, ...sent.at(-1)! };
}

beforeEach(async () => {
  await endSession();
  await startSession('token', {});
});

// The callback itself reads the store, so it records the state at the moment it is called: 8
// points kept and a loader count already back from 1 to 0.
test('a success is stored and the loader lowered before the caller hears of it', async () => {
  const seen = jest.fn();
  dispatch(Actions.getDashboardDataWatcher({}, (reply) => seen(reply, general().cpdCount, loaderCount())));
  await settle();
  expect(loaderCount()).toBe(1);
  await sent[0].reply(success({ cpd_points: 8 }));
  expect(seen.mock.calls).toEqual([[success({ cpd_points: 8 }), 8, 0]]);
});

test.each([
  ['refused', { success: false, data: { elements: [1] } }],
  ['broken', '<html></html>'],
])('a %s reply stores nothing', async (kind, body) => {
  const request = await ask(Actions.allClinicWatcher);
  await request.reply(body);
  expect([request.heard, general().clinics]).toEqual([[kind], null]);
});

// The mock answers false for one check only, so later tests are online again. The worker returns
// before it raises the loader, hence the count of 0.
test('offline, nothing is sent', async () => {
  const banner = jest.fn();
  DropDownHolder.setDropDown(banner);
  jest.mocked(isNetworkConnected).mockResolvedValueOnce(false);
  const { heard } = await ask(Actions.getDashboardDataWatcher);
  expect([heard, sent, loaderCount()]).toEqual([['offline'], [], 0]);
  expect(banner).toHaveBeenCalledWith('error', 'ERROR', expect.stringContaining('Internet is not available'));
});

// The first callback throws after its own share of the loader is gone. The count of 1 belongs to
// the profile request, which must still finish normally and bring it to 0.
test('a callback that throws turns no success into a failure, and ends no other request', async () => {
  const reject = jest.fn();
  dispatch(
    Actions.getDashboardDataWatcher(
      {},
      () => {
        throw new Error();
      },
      reject,
    ),
  );
  const other = await ask(Actions.getProfileWatcher);
  await sent[0].reply(success());
  expect([reject.mock.calls, loaderCount()]).toEqual([[], 1]);
  await other.reply(success({ user: {} }));
  expect([other.heard, loaderCount()]).toEqual([['resolved'], 0]);
});

// The newer request takes the older one's share away before adding its own, so the count stays at
// 1. The older reply then finds itself replaced and neither stores its 1 point nor lowers the
// loader again.
test('the latest request wins, and the replaced one lowers the loader once', async () => {
  const older = await ask(Actions.getDashboardDataWatcher);
  const newer = await ask(Actions.getDashboardDataWatcher);
  await older.reply(success({ cpd_points: 1 }));
  expect([older.heard, general().cpdCount, loaderCount()]).toEqual([['replaced'], undefined, 1]);
  await newer.reply(success({ cpd_points: 2 }));
  expect([newer.heard, general().cpdCount, loaderCount()]).toEqual([['resolved'], 2, 0]);
});

// The count goes from 2 to 0 on the focus and to 1 with the shop's request. The surviving profile
// request lost its share when the count was cleared, so its end must not take the shop's.
test("a focus cancels requests without lowering the new screen's loader count", async () => {
  const left = await ask(Actions.getDashboardDataWatcher);
  const surviving = await ask(Actions.getProfileWatcher);
  dispatch(Actions.cancelAllActiveRequest());
  await ask(Actions.shopHomeWatcher);
  await surviving.reply({ success: false });
  expect([left.heard, surviving.heard, loaderCount()]).toEqual([['cancelled'], ['refused'], 1]);
});

describe('a load that another screen interrupts', () => {
  /** Shows these screens, the last one on top. */
  async function show(...screens: string[]) {
    // Changed in place, because the mocked route functions read this very array.
    mockOpen.splice(0, mockOpen.length, ...screens);
    dispatch(Actions.cancelAllActiveRequest());
    await settle();
  }
  beforeEach(() => show('form'));
  // Closes all screens, so that a load still waiting to resume is cancelled here and not carried
  // into the next test.
  afterEach(() => show());

  // Three requests go out: the form's first, the other screen's, and the form's repeat at
  // `sent[2]`. The form's caller hears nothing until the repeat is answered.
  test('runs again when its own is back on top, whatever the other has loaded', async () => {
    const load = await ask(Actions.getDashboardDataWatcher);
    await show('form', 'other');
    const others = await ask(Actions.getDashboardDataWatcher);
    await others.reply(success());
    expect([load.heard, others.heard, sent.length]).toEqual([[], ['resolved'], 2]);
    await show('form');
    await sent[2].reply(success());
    expect(load.heard).toEqual(['resolved']);
  });

  test('shares the answer when its screen asks the same anew', async () => {
    const load = await ask(Actions.getDashboardDataWatcher);
    await show('form', 'other');
    // Not awaited yet: the worker resumes loads in a microtask, and the screen's own request must
    // be dispatched before that for the two to be joined.
    const returning = show('form');
    const again = await ask(Actions.getDashboardDataWatcher);
    await returning;
    await sent.at(-1)!.reply(success());
    expect([load.heard, again.heard, sent.length]).toEqual([['resolved'], ['resolved'], 2]);
  });

  // The form is gone from the stack and not just covered, so there is nothing to come back to and
  // the caller is told at once.
  test('ends with its screen', async () => {
    const load = await ask(Actions.getDashboardDataWatcher);
    await show('other');
    expect([load.heard, sent.length]).toEqual([['cancelled'], 1]);
  });
});

test("signing out forgets the account's data, also what arrives late, and keeps the app's", async () => {
  dispatch(Actions.setFcmToken('push'));
  dispatch(Actions.updateApiAppVersionInfo({ version: '82', googleApiKey: 'maps' }));
  // Taken after the app's own values are set and before any account data, so the final comparison
  // shows both that the former stay and that the latter go.
  const before = store.getState();
  dispatch(Actions.getClientListSuccess([{ cl_dt_id: 1 }]));
  dispatch(Actions.allClientSuccess([{ cl_dt_id: 1 }]));
  dispatch(Actions.updateNotificationData({ client_id: 1 }));
  const late = await ask(Actions.getProfileWatcher);

  sendChange(Actions.logoutWatcher, {});
  await settle();
  // The logout is the last request sent. Answering it first makes the profile's reply arrive after
  // the session has ended.
  await sent.at(-1)!.reply(success());
  await late.reply(success({ user: { usr_id: 1 } }));
  expect(store.getState()).toEqual(before);
  expect([late.heard, await storage.getItem('USER')]).toEqual([['signedOut'], null]);
});

test('an id in the address is encoded, and a GET sends its payload as the query', async () => {
  const { watcher } = load<{ elementId: string }>()({
    stem: 'GET_TREATMENT_LIST',
    path: 'things/',
    // Unencoded, the slashes and the question mark would change the path and start a query. The
    // slash that ends `path` must not be doubled either.
    pathId: ({ elementId }) => elementId,
    sendAs: 'query',
  });
  const { config } = await ask(watcher, { elementId: '7/../x?y' });
  expect(config).toMatchObject({
    method: 'get',
    url: `${BASE_URL}things/7%2F..%2Fx%3Fy`,
    params: { elementId: '7/../x?y' },
  });
});

// "100" would sort before "82" as text, so that row requires a numeric comparison. Empty,
// non-numeric and absent versions must not raise the warning.
test.each([
  ['83', true],
  ['100', true],
  ['82', false],
  ['', false],
  ['new', false],
  [undefined, false],
])('server version %s asks for an update: %s', (version, isDue) => {
  dispatch(Actions.updateApiAppVersionInfo({ version }));
  expect(general().showUpdateWarning).toBe(isDue);
});
