/*
 * Runs account operations against a fake service and compares what the store, the device and the
 * remembered sign-in hold afterwards. Each test dispatches a watcher action through ask, which
 * hands back the request that was sent, and then decides the reply itself. That lets replies
 * arrive in another order than their requests.
 */
import { sent, settle } from '../../../tests/support/fakeService';
import { getSecret } from '@/platform/secrets';
import { API, endSession, readStoredUser, startSession } from '@/services/session';
import { Actions, dispatch, store } from '..';
import { recallSignIn, rememberSignIn } from './rememberMe';
import type { UserRecord } from './types';

jest.mock('@/services/log');

const before = { usr_id: 7, usr_name: 'Before' } as UserRecord;
const after = { usr_id: 7, usr_name: 'After' };

const profile = () => store.getState().profileReducer;
/**
 * Works only while a user is stored: after a sign-out readStoredUser gives an empty text, on which
 * JSON.parse throws.
 */
const names = async () => ({ shown: profile().data?.usr_name, stored: JSON.parse(await readStoredUser()).usr_name });

async function ask(name: keyof typeof Actions) {
  // The cast drops each creator's own payload type, so that one helper can call them all with an
  // empty payload.
  const create = { ...Actions }[name] as (payload: object) => { type: string };
  dispatch(create({}));
  await settle();
  // Takes the newest request, so a test with two of them has to ask for one after the other and
  // keep both results.
  return sent.at(-1)!;
}

// The old session ends first, so that nothing of the previous test is left. The record is
// dispatched separately because startSession writes to the device and not to the store.
beforeEach(async () => {
  await endSession();
  await startSession('token', before);
  dispatch(Actions.getProfileSuccess(before));
});

// The booking overlap is the exception: its reply renews the record on the device, while the store
// goes on showing the old one.
test.each([
  ['getProfileWatcher', 'After', 'After'],
  ['updateProfilePictureWatcher', 'After', 'After'],
  ['updateDocumentDataWatcher', 'After', 'After'],
  ['changeVerificationCodeWatcher', 'After', 'After'],
  ['updateBookingOverlapWatcher', 'Before', 'After'],
  ['updateClientDirectoryPasswordWatcher', 'After', 'After'],
] as const)('after %s the store has the record "%s" and the device "%s"', async (name, shown, stored) => {
  const request = await ask(name);
  await request.reply({ success: true, data: { user: after } });
  expect(await names()).toEqual({ shown, stored });
});

// The picture is asked for first and answered last. Its reply has to be dropped before keepUser
// runs, since persistUser only notices a token that changes during its own read, and here the
// token is gone already.
test('a deletion ends the session, and a profile that arrives after it is dropped', async () => {
  const late = await ask('updateProfilePictureWatcher');
  const deletion = await ask('deactiveAccountWatcher');
  await deletion.reply({ success: true });
  await late.reply({ success: true, data: { user: after } });

  expect([profile().data, await readStoredUser()]).toEqual([null, '']);
  expect([API.getUserToken(), await getSecret('TOKEN')]).toEqual([undefined, null]);
});

test('a deletion forgets the remembered sign-in', async () => {
  await rememberSignIn({ email: 'amy@example.com', password: 'hush', isRememberMe: true });
  await (await ask('deactiveAccountWatcher')).reply({ success: true });
  expect(await recallSignIn()).toEqual({ email: '', password: '', isRememberMe: false });
});

// The first two rows change the password, so only the address stays. The others bring a new
// address for the same usr_id 7, which renewEmail copies to the remembered one while the password
// is kept.
test.each([
  ['changePasswordWatcher', {}, 'amy@example.com', ''],
  ['forgotPasswordWithCodeWatcher', {}, 'amy@example.com', ''],
  ['updateProfileWatcher', { user: { ...before, usr_email: 'hart@example.com' } }, 'hart@example.com', 'hush'],
  // Another device has changed it, or this one, whose answer was lost.
  ['getProfileWatcher', { user: { ...before, usr_email: 'hart@example.com' } }, 'hart@example.com', 'hush'],
] as const)('after %s the remembered sign-in is that of the account now', async (name, data, email, password) => {
  // The capital letter differs from the remembered address on purpose: renewEmail has to match the
  // two regardless of case.
  await startSession('token', { ...before, usr_email: 'Amy@example.com' } as UserRecord);
  await rememberSignIn({ email: 'amy@example.com', password: 'hush', isRememberMe: true });
  await (await ask(name)).reply({ success: true, data });
  expect(await recallSignIn()).toEqual({ email, password, isRememberMe: true });
});

// With remote_request 1 endSession gets locksOut and removes the password. The address and the
// choice to be remembered stay in both rows.
test.each([
  [{}, 'hush'],
  [{ remote_request: 1 }, ''],
] as const)('a sign-out with %j leaves the password "%s" for the sign-in page', async (payload, password) => {
  await rememberSignIn({ email: 'amy@example.com', password: 'hush', isRememberMe: true });
  dispatch(Actions.logoutWatcher(payload) as never);
  await settle();
  await sent.at(-1)!.reply({ success: true });
  expect(await recallSignIn()).toEqual({ email: 'amy@example.com', password, isRememberMe: true });
});

test.each(['getProfileWatcher', 'updateProfileWatcher'] as const)('%s without a user keeps the old', async (name) => {
  await (await ask(name)).reply({ success: true, data: {} });
  expect(await names()).toEqual({ shown: 'Before', stored: 'Before' });
});

// A refusal must not reach onSuccess, where both operations would end the session.
test.each(['deactiveAccountWatcher', 'logoutWatcher'] as const)('a refused %s keeps the session', async (name) => {
  const request = await ask(name);
  await request.reply({ success: false, message: 'No' });
  expect([API.getUserToken(), await names()]).toEqual(['token', { shown: 'Before', stored: 'Before' }]);
});

// The second record has no country options, so the reducer falls back on its state: "ie" has
// become "IE" by then and stays so.
test("a country's defaults outlast records without any, and the sign-out", async () => {
  const user_country_options = { currency: '€', code: 'ie', phone_code: '353' };
  dispatch(Actions.getProfileSuccess({ ...before, user_country_options }));
  dispatch(Actions.getProfileSuccess(before));
  await endSession();
  expect(profile()).toEqual({ data: null, defaultCurrency: '€', defaultCountryCode: 'IE', defaultPhoneCode: '353' });
});
