import { isOn, joined, known, someId } from './values';

test.each([
  [[true, 1, 2, '1', '2', 'yes', 'acct_1'], true],
  [[false, 0, '0', '', null, undefined], false],
])('%j are set: %s', (values, expected) => {
  expect(values.filter((value) => isOn(value) === expected)).toEqual(values);
});

test('an id of 0 stands for none', () => {
  expect([someId('7'), someId('0'), someId(0), someId(null)]).toEqual(['7', null, null, null]);
});

test('texts are joined without what the server has left out', () => {
  expect(joined(' X ', 'Filler', null)).toBe('Filler');
  expect(joined(', ', '', 'Ava', ' ', undefined, 0)).toBe('Ava, 0');
  expect([known`per ${'month'}`, known`per ${null}`, known`${0}%`]).toEqual(['per month', '', '0%']);
});
