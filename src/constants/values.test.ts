import { isOn, someId } from './values';

test.each([
  [[true, 1, 2, '1', '2', 'yes', 'acct_1'], true],
  [[false, 0, '0', '', null, undefined], false],
])('%j are set: %s', (values, expected) => {
  expect(values.filter((value) => isOn(value) === expected)).toEqual(values);
});

test('an id of 0 stands for none', () => {
  expect([someId('7'), someId('0'), someId(0), someId(null)]).toEqual(['7', null, null, null]);
});
