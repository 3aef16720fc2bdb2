import { sent, settle } from '../../tests/support/fakeService';
import { setSecret } from '@/platform/secrets';
import { alerts } from '@/services/alerts';
import { heldWork, holdScreen } from '@/services/hold';
import { endSession, startSession } from '@/services/session';
import { Actions, answerTo, asChange, dispatch, sendChange, sendInBackground } from '.';
import { change, load } from './operation';

jest.mock('@/services/log');
jest.mock('@/platform/secrets', () => ({ setSecret: jest.fn(), removeSecret: jest.fn() }));

const SUCCESS = { success: true, data: {} };
const check = load<{ id: number }>()({ stem: 'CLINIC_DETAIL', path: 'check' }).watcher;
const save = change<{ id: number }>()({ stem: 'CLINIC_SAVE', path: 'save' }).watcher;
const say = change<{ text: string }>()({ stem: 'CLINIC_DELETE', path: 'say', inOrder: true }).watcher;
const bodies = () => sent.map(({ config }) => JSON.parse(config.data));

beforeEach(async () => {
  await endSession();
  await startSession('token', {});
});

const isHeld = () => heldWork.get().length > 0;

test('only a repeat is ignored, each change gets its outcome after a focus, and a failed one can go again', async () => {
  const heard: string[] = [];
  const tap = (id: number) =>
    sendChange(
      save,
      { id },
      () => heard.push(`${id} saved`),
      ({ kind }) => heard.push(`${id} ${kind}`),
    );
  [1, 1, 2, 1].forEach(tap);
  await settle();
  dispatch(Actions.cancelAllActiveRequest());
  await sent[1].reply(SUCCESS);
  await sent[0].reply({ success: false });
  tap(1);
  await settle();
  expect(heard).toEqual(['2 saved', '1 refused']);
  expect(bodies()).toEqual([{ id: 1 }, { id: 2 }, { id: 1 }]);
});

test('the screen is held through every step of a save, and what its callback waits for', async () => {
  let closePage = () => {};
  const page = new Promise<void>((close) => (closePage = close));
  sendChange(asChange(check), { id: 1 }, () => sendChange(save, { id: 2 }, () => page));
  await settle();
  await sent[0].reply(SUCCESS);
  expect(isHeld()).toBe(true);
  await sent[1].reply(SUCCESS);
  expect(isHeld()).toBe(true);
  closePage();
  await settle();
  expect(isHeld()).toBe(false);
});

test('a repeat, a message, a callback that throws, and a sign-out leave nothing held', async () => {
  sendInBackground(say, { text: 'ok' });
  expect(isHeld()).toBe(false);
  const tap = () =>
    sendChange(save, { id: 1 }, () => {
      throw new Error();
    });
  tap();
  tap();
  await settle();
  await sent[1].reply(SUCCESS);
  expect(isHeld()).toBe(false);
  sendChange(save, { id: 2 });
  expect(isHeld()).toBe(true);
  await endSession();
  expect(isHeld()).toBe(false);
});

test('held work that asks for a record first ends also when it fails to take the reply, and says so', async () => {
  const taken = holdScreen(
    answerTo(check, { id: 1 }).then(() => {
      throw new Error('odd record');
    }),
  );
  await settle();
  expect(isHeld()).toBe(true);
  await sent[0].reply(SUCCESS);
  await expect(taken).rejects.toThrow('odd record');
  expect(isHeld()).toBe(false);
  expect(alerts.get()).toMatchObject([{ message: 'Oppss, there was a problem, please try again 0' }]);
});

test('a change that follows a load goes out only while the screen is held', async () => {
  const saveAfterwards = () => sendChange(save, { id: 2 });
  dispatch(check({ id: 1 }, saveAfterwards));
  await settle();
  await sent[0].reply(SUCCESS);
  expect(sent).toHaveLength(1);
  void holdScreen(answerTo(check, { id: 1 }).then(saveAfterwards));
  await settle();
  await sent[1].reply(SUCCESS);
  expect(sent).toHaveLength(3);
});

test('messages go one after the other, also the same twice and after a failure, but not after a sign-out', async () => {
  for (const text of ['ok', 'ok', 'bye', 'never']) sendInBackground(say, { text });
  await settle();
  expect(sent).toHaveLength(1);
  await sent[0].drop();
  await sent[1].reply(SUCCESS);
  await endSession();
  await sent[2].reply(SUCCESS);
  expect(bodies()).toEqual([{ text: 'ok' }, { text: 'ok' }, { text: 'bye' }]);
});

test("a change's failure shows, also after the alert of a load that went with it", async () => {
  sendChange(save, { id: 1 });
  dispatch(check({ id: 1 }));
  await settle();
  await sent[1].reply({}, 500);
  await sent[0].reply({}, 503);
  expect(alerts.get().map(({ message }) => message)).toEqual([
    expect.stringContaining('500'),
    expect.stringContaining('may have gone through'),
  ]);
});

test.each([
  [404, {}, 'please try again 404'],
  [502, {}, 'may have gone through'],
  [200, '<b>Notice</b>: {"success":true}', 'may have gone through'],
])('a change that is answered with %d and %j', async (status, body, words) => {
  sendChange(save, { id: 1 });
  await settle();
  await sent[0].reply(body, status);
  expect(alerts.get()).toMatchObject([{ message: expect.stringContaining(words) }]);
});

test('an operation that breaks inside the app says so', async () => {
  jest.mocked(setSecret).mockRejectedValueOnce(new Error());
  sendChange(Actions.emailVerifyCodedWatcher, {} as never);
  await settle();
  await sent[0].reply({ success: true, data: { token: 'new', user: {} } });
  expect(alerts.get()).toMatchObject([{ message: 'Oppss, there was a problem, please try again 0' }]);
});
