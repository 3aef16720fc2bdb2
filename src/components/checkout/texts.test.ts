import { cardText } from './cardText';
import { getExpectedDate, isChristmasRush } from './delivery';
import { orderedText } from './OrderParts';

test.each(['', 'not JSON', 'null', '{}', '{"cardDetails":{}}', null])('a card described as %j', (text) => {
  expect(cardText({ usla_id: 1, usla_additional_data: text })).toBe('Saved card');
});

test.each([
  ['2030-12-14', 0, '14-12-2030', false],
  ['2030-12-15', '1', '16-12-2030', true],
  ['2030-12-30', 3, '02-01-2031', true],
  ['2031-01-15', 1, '16-01-2031', false],
])('ordered on %s with %s days', (today, shippingDays, expected, isRush) => {
  expect(getExpectedDate({ id: 1, name: '', amount: 0, shippingDays }, today)).toBe(expected);
  expect(isChristmasRush(today)).toBe(isRush);
});

test('an ordered name is cut from 21 letters on', () => {
  expect(orderedText('a'.repeat(20), 2)).toBe(`${'a'.repeat(20)} X 2`);
  expect(orderedText('a'.repeat(21), 2)).toBe(`${'a'.repeat(19)}... X 2`);
});
