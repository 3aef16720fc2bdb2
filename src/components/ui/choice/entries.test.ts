import { afterTicks, cut, finderOf, isNewChoice, isSameChoice } from './entries';

const entries = (...ids: (number | string)[]) => ids.map((id) => ({ id }));

test.each([
  [entries(1, 2), entries('2', 1), true],
  [entries(1, 2), entries(1, 3), false],
  [entries(1), entries(1, 2), false],
])('%j and %j are the same choice: %s', (a, b, isSame) => expect(isSameChoice(a, b)).toBe(isSame));

test('ticks move only the entries that they touched, whatever arrives in the meantime', () => {
  const ticks = [
    { item: { id: 2 }, isOn: false },
    { item: { id: 5 }, isOn: true },
    { item: { id: 6 }, isOn: true },
    { item: { id: 6 }, isOn: false },
  ];
  expect(afterTicks(entries(1, '2'), ticks)).toEqual(entries(1, 5));
  expect(afterTicks(entries(1, '2', 3, 4, '5'), ticks)).toEqual(entries(1, 3, 4, '5'));
});

test.each([
  [7, undefined, true],
  [7, { id: '7' }, false],
  [0, undefined, false],
  ['', null, false],
  [0, { id: 7 }, true],
])('marking %j in place of %j is news: %s', (id, current, isNew) => expect(isNewChoice({ id }, current)).toBe(isNew));

test('only a text beyond the limit is cut', () => {
  expect([cut('Leeds', 5), cut('London', 5)]).toEqual(['Leeds', 'Londo...']);
});

test.each([
  ['zoe', ['Zoë  Smith']],
  ['ZOË smith ', ['Zoë  Smith']],
  ['oneill', ["Ann O'Neill", 'Ben O’Neill']],
  ["O'Ne", ["Ann O'Neill", 'Ben O’Neill']],
  ['n o’neill', ["Ann O'Neill", 'Ben O’Neill']],
  ['smithe', []],
])('typing %j finds %j', (typed, found) =>
  expect(finderOf(['Zoë  Smith', "Ann O'Neill", 'Ben O’Neill'], String)(typed)).toEqual(found),
);
