/*
 * Runs the REST client against a fake service and checks what the user sees, what the caller gets
 * and whether the session survives. Requests land in `sent`, where a test answers or drops them by
 * hand. What was shown is read from a mocked banner and from the alerts store. The client's own
 * module state, such as its count of running requests, is not reset between tests.
 */
import { sent, settle } from '../../tests/support/fakeService';
import { returnToLogin } from '@/navigation/openRoute';
import { getSecret } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { alerts } from './alerts';
import { DropDownHolder } from './banner';
import { cancelSourceRequests, RestClient } from './RestClient';
import { API, startSession } from './session';

jest.mock('@/navigation/openRoute');

const banner = jest.fn();
/**
 * Banners come before alerts, whatever order they appeared in. An alert without a title reads
 * "alert||" and then its message.
 */
const shown = () => [
  ...banner.mock.calls.map((parts) => parts.join('|')),
  ...alerts.get().map(({ title, message }) => `alert|${title}|${message}`),
];

/** Sends a request. `outcome` gives its body or its failure. */
async function post(headers?: Record<string, string>) {
  // The catch turns a rejection into a value, so a test can await the outcome either way and no
  // rejection goes unhandled meanwhile.
  const outcome = RestClient.request({
    method: 'post',
    url: 'http://service/x',
    data: { password: 'hush' },
    headers,
  }).catch((failure) => failure);
  await settle();
  // The promise is wrapped in an object on purpose: returned bare, it would be awaited here, and
  // `post` would not finish before the reply that the test has yet to give.
  return { outcome, ...sent.at(-1)! };
}

beforeEach(async () => {
  jest.clearAllMocks();
  DropDownHolder.setDropDown(banner);
  alerts.set([]);
  await startSession('token-1', {});
});

// Of several texts the first is shown, so email's 'Taken' wins over name's 'Short'. `noMessage`
// beats `genericAlertMessage`, and the type 'info' changes how a refusal looks but not a success.
test.each([
  [200, { success: true, message: 'M' }, ['success|SUCCESS|M']],
  [200, { success: false, message: 'M' }, ['error|ERROR|M']],
  [200, { success: false }, []],
  [200, { success: false, message: { email: ['Taken'], name: ['Short'] } }, ['error|ERROR|Taken']],
  [200, { success: false, message: ['Taken', 'Short'] }, ['error|ERROR|Taken']],
  [200, { success: false, message: [7] }, ['alert||Oppss, there was a problem, please try again 200']],
  [201, { success: true }, ['alert||Oppss, there was a problem, please try again 201']],
  [200, { success: false, message: 'M', data: { noMessage: true, genericAlertMessage: true } }, []],
  [200, { success: true, message: 'M', data: { genericAlertMessage: true } }, ['alert|Warning|M']],
  [200, { success: true, message: 'M', data: { 'message-type': 'info' } }, ['success|SUCCESS|M']],
  [200, { success: false, message: 'M', data: { 'message-type': 'info' } }, ['warn|INFO|M']],
  [200, { success: false, message: 'M', data: { 'message-type': 'other' } }, []],
])('status %d with %j shows %j', async (status, body, expected) => {
  const request = await post();
  await request.reply(body, status);
  expect(shown()).toEqual(expected);
  // Whoever asked is given a text or nothing: another message would break what shows it.
  expect([undefined, 'M', 'Taken']).toContain((await request.outcome).message);
});

test("the held token replaces the caller's own", async () => {
  const { config } = await post({ Authorization: 'other' });
  expect(config.headers).toMatchObject({ Authorization: 'token-1', 'Content-Type': 'application/json;charset=utf-8;' });
});

test('a burst alerts once, and then not even a 400 signs out; the next burst alerts again', async () => {
  // Both are sent before either is answered, so they share a burst. The 500 marks it as shown and
  // opens a new one; the 400 then finds its own burst marked and is passed over. The third request
  // starts in the new burst, so it alerts again, with 0 for want of a status.
  const [first, second] = [await post(), await post()];
  await first.reply({}, 500);
  await second.reply({}, 400);
  expect(API.getUserToken()).toBe('token-1');
  await (await post()).drop();
  expect(shown().map((text) => text.split(' ').at(-1))).toEqual(['500', '0']);
});

test('a request that hangs silences no later failure', async () => {
  // This one is never answered, so the count of running requests stays above zero. A burst must
  // therefore end with its alert, not when the count reaches zero.
  await post();
  await (await post()).reply({}, 500);
  await (await post()).reply({}, 503);
  expect(shown()).toHaveLength(2);
});

// None of these bodies is an envelope, so the client throws an error of its own that holds the
// reply. That is why the failure still has status 200.
test.each([['<html>Sign in to the Wi-Fi</html>'], [''], [null], [[]], [{}]])(
  'the body %j is a failure',
  async (body) => {
    const request = await post();
    await request.reply(body);
    expect(shown()).toEqual(['alert||Oppss, there was a problem, please try again 200']);
    expect(await request.outcome).toMatchObject({ kind: 'broken', status: 200 });
  },
);

test('a failure carries nothing of the request', async () => {
  const [failed, dropped] = [await post(), await post()];
  await failed.reply({ message: 'M' }, 503);
  await dropped.drop();
  // The whole object is compared, so a leaked config or header, with the password or the token in
  // it, would fail the test.
  expect(await failed.outcome).toEqual({ kind: 'broken', status: 503, data: { message: 'M' } });
  expect(await dropped.outcome).toEqual({ kind: 'broken', data: { message: 'Server Error. Please try again later' } });
});

test('cancelled requests show nothing, and a request sent right after can be cancelled in its turn', async () => {
  const old = [await post(), await post()];
  // The client puts a new source in place before it aborts the old one, so the request sent next
  // gets a signal that is still live.
  cancelSourceRequests();
  const next = await post();
  expect(next.config.signal?.aborted).toBe(false);
  cancelSourceRequests();
  for (const { outcome } of [...old, next]) expect((await outcome).kind).toBe('cancelled');
  expect(shown()).toEqual([]);
});

// The two ways out differ: an envelope with `unauthorized_token` cancels the other requests before
// signing out, while a 400 leaves them running.
test.each([
  [200, { success: true, unauthorized_token: true }, true],
  [400, {}, false],
])('status %d with %j signs out', async (status, body, cancelsOthers) => {
  const [request, other] = [await post(), await post()];
  await request.reply(body, status);
  expect(shown()).toEqual(['error|ERROR|Something unexpected happen, please login again to use the app!']);
  expect([API.getUserToken(), await getSecret('TOKEN'), await storage.getItem('USER')]).toEqual([
    undefined,
    null,
    null,
  ]);
  expect(returnToLogin).toHaveBeenCalledTimes(1);
  expect(other.config.signal?.aborted).toBe(cancelsOthers);
});

test("an ended session's late refusal does not sign out the next one", async () => {
  const late = await post();
  // The late request remembers token-1. As that is no longer the current token, its reply is not
  // announced and cannot end the new session.
  await startSession('token-2', {});
  await late.reply({ success: false, unauthorized_token: true });
  expect(API.getUserToken()).toBe('token-2');
});

// A lost answer or a 504 leaves open whether the change was made, so the user is told where to
// look. A 403 is a clear refusal, and with `foundIn` false there is nowhere to look, so both get
// the plain alert.
test.each<[string, string | false, (request: (typeof sent)[0]) => Promise<void>, RegExp, string]>([
  ['loses its answer', 'the calendar', (it) => it.drop(), /may have gone through. Please check the calendar/, 'broken'],
  ['meets a proxy', 'the calendar', (it) => it.reply({}, 504), /may have gone through/, 'broken'],
  ['is refused by status', 'the calendar', (it) => it.reply({}, 403), /please try again 403/, 'broken'],
  ['makes nothing', false, (it) => it.drop(), /please try again 0/, 'broken'],
  ['has never left', 'the calendar', (it) => it.drop(false), /please try again 0/, 'offline'],
])('a change that %s', async (_, foundIn, end, text, kind) => {
  // The body matters: a change without one counts as having left from the start, and the last row
  // could then not end as 'offline'.
  const change = { method: 'post', url: 'http://service/x', data: { id: 1 }, isChange: true, foundIn } as const;
  const outcome = RestClient.request(change).catch((failure) => failure);
  await settle();
  await end(sent.at(-1)!);
  expect((await outcome).kind).toBe(kind);
  expect(shown()).toEqual([expect.stringMatching(text)]);
});

test('what fails silently shows nothing and silences no other, but still signs out', async () => {
  const fail = async (status: number) => {
    void RestClient.request({ method: 'post', url: 'http://service/x', failsSilently: true }).catch(() => {});
    await settle();
    await sent.at(-1)!.reply({ success: false, message: 'M' }, status);
  };
  // Sent before the silent ones and in the same burst. They return before marking the burst, so
  // its own failure still alerts.
  const other = await post();
  await fail(200);
  await fail(500);
  expect(shown()).toEqual([]);
  await other.reply({}, 500);
  expect(shown()).toHaveLength(1);
  await fail(400);
  expect(API.getUserToken()).toBeUndefined();
});

test('a request ends when nothing has moved for a minute, however long an upload or its answer takes', async () => {
  // These two stay real because, when faked, they would wait for the clock to be advanced.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const ask = RestClient.request({ method: 'post', url: 'http://service/x', isChange: true });
  const outcome = ask.catch((failure) => failure);
  await jest.advanceTimersByTimeAsync(50_000);
  const { config } = sent.at(-1)!;
  config.onUploadProgress?.({ loaded: 1, bytes: 1, lengthComputable: true });
  await jest.advanceTimersByTimeAsync(50_000);
  config.onDownloadProgress?.({ loaded: 1, bytes: 1, lengthComputable: true });
  await jest.advanceTimersByTimeAsync(50_000);
  // The progress at 50 and at 100 seconds each restarted the minute. At 150 seconds it has been
  // quiet for just 50, and the next ten complete the 60.
  expect(config.signal?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  // The request ends through its signal, yet it is 'broken' and not 'cancelled': the client asks
  // whether it fell silent before it looks at the error, so the user is told.
  expect((await outcome).kind).toBe('broken');
  expect(shown()).toHaveLength(1);
});
