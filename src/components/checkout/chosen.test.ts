import { act, renderHook } from '@testing-library/react-native';
import { Actions } from '@/store';
import { chosenCardId, forgetChosen, noteCard, noteOrder, usePickedOptions } from './chosen';

const BASKET = Actions.orderCheckPaymentStatusWatcher;

test('a payment ends the choices of its own sellers', () => {
  const checkout = renderHook(() => usePickedOptions(BASKET));
  for (const seller of [3, 4]) act(() => checkout.result.current[1]({ [seller]: 2 }));
  noteCard(BASKET, 9);
  // Both were declined together, then each is paid by itself; a fee is still to be paid.
  noteOrder(BASKET, 1024, [{ vnd_id: 3 }, { vnd_id: 4 }]);
  noteOrder(BASKET, 1025);
  noteOrder(BASKET, 1026, [{ vnd_id: '3' }]);
  noteOrder(BASKET, 1027, [{ vnd_id: 4 }]);
  expect(chosenCardId(BASKET)).toBe(9);
  forgetChosen(BASKET, '1026');
  expect(chosenCardId(BASKET)).toBe(9);
  expect(renderHook(() => usePickedOptions(BASKET)).result.current[0]).toEqual({ 4: 2 });
  forgetChosen(BASKET, 1027);
  expect(chosenCardId(BASKET)).toBe(9);
  forgetChosen(BASKET, 1025);
  expect(chosenCardId(BASKET)).toBeUndefined();
});
