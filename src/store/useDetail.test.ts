import { act, renderHook } from '@testing-library/react-native';
import { sent, settle } from '../../tests/support/fakeService';
import { goBack } from '@/navigation/openRoute';
import { Actions, dispatch, useDetail } from '.';

const mockNavigation = { isFocused: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('@/navigation/openRoute', () => ({ goBack: jest.fn(), currentRouteKey: () => undefined }));

const run = (step: () => unknown) => act(async () => void (await Promise.all([step(), settle()])));
const answer = (body: object) => run(() => sent.at(-1)!.reply(body));
const found = (name: string) => answer({ success: true, data: { elements: [{ name }] } });

async function startLoading() {
  jest.mocked(goBack).mockClear();
  mockNavigation.isFocused.mockReturnValue(true);
  const hook = renderHook(
    (page: number) =>
      useDetail({
        request: Actions.listNotificationsWatcher,
        payload: { type: 'shop-only', limit: 1, page },
        recordOf: (reply) => reply.data.elements[0],
      }),
    { initialProps: 1 },
  );
  await run(() => hook.result.current.load());
  return hook;
}

test('another payload never shows the old record, and loads its own', async () => {
  const { result, rerender } = await startLoading();
  await found('first');
  expect(result.current).toMatchObject({ record: { name: 'first' }, isFresh: true });

  rerender(2);
  expect(result.current.record).toBeUndefined();
  await run(() => {});
  await found('second');
  expect(result.current.record).toEqual({ name: 'second' });
  expect(sent).toHaveLength(2);
});

test.each([
  ['a refusal', true, () => answer({ success: false }), 1],
  ['a reply without the record', true, () => answer({ success: true, data: { elements: [] } }), 1],
  ['a refusal under another screen', false, () => answer({ success: false }), 0],
  ['a cancelled load', true, () => run(() => dispatch(Actions.cancelAllActiveRequest())), 0],
])('leaving after %s', async (_, isOnTop, end, closings) => {
  const { result } = await startLoading();
  mockNavigation.isFocused.mockReturnValue(isOnTop);
  await end();
  expect(goBack).toHaveBeenCalledTimes(closings);
  expect(result.current.isFresh).toBe(false);
});
