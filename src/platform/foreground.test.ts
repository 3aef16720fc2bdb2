import { AppState, type AppStateStatus } from 'react-native';
import { untilBack } from './foreground';

test('a page opens only once the app is in the foreground, and ends with the return from it', async () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) } as never;
  });
  async function turn(state: AppStateStatus) {
    AppState.currentState = state;
    [...listeners].forEach((listener) => listener(state));
    await new Promise(setImmediate);
  }

  await turn('background');
  const leave = jest.fn(async () => {});
  const onBack = jest.fn();
  void untilBack(leave).then(onBack);
  expect(leave).not.toHaveBeenCalled();
  await turn('active');
  expect(leave).toHaveBeenCalledTimes(1);
  expect(onBack).not.toHaveBeenCalled();
  await turn('background');
  await turn('active');
  expect(onBack).toHaveBeenCalled();
  expect(listeners.size).toBe(0);
});
