/*
 * Each case puts one alert into the shared list, presses the back key through `passAlert`, and
 * compares how many are left.
 */
import { alerts, passAlert, showAlert } from './alerts';

const act = jest.fn();
beforeEach(() => {
  act.mockClear();
  alerts.set([]);
});

test.each([
  ['closes a notice', undefined, 0],
  ['answers a question with the button that does nothing', [{ text: 'YES', onPress: act }, { text: 'NO' }], 0],
  ['does not skip the only way on', [{ text: 'Ok', onPress: act }], 1],
  [
    'does not choose between two that act',
    [
      { text: 'No', onPress: act },
      { text: 'Yes', onPress: act },
    ],
    1,
  ],
])('the back key %s', (_, buttons, left) => {
  // Without buttons the default "OK" applies; it has no `onPress`, so it counts as the passive
  // one.
  showAlert('Warning', 'Text', buttons);
  passAlert(alerts.get()[0]);
  expect(alerts.get()).toHaveLength(left);
  expect(act).not.toHaveBeenCalled();
});
