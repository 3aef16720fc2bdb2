import { linePriceOf, narrowed, newLineOf, toggled } from './products';

const ITEMS = ['Abc', 'cab', 'Xyz', '5 Fluor'].map((title, id) => ({ id, title }));

test.each([
  ['ab', '', ['Abc', 'cab']],
  ['', 'C', ['cab']],
  ['', 'F', []],
  ['', '', ['Abc', 'cab', 'Xyz', '5 Fluor']],
])('the text "%s" and the letter "%s" keep %j', (text, letter, titles) => {
  expect(narrowed(ITEMS, { text, letter }).map((it) => it.title)).toEqual(titles);
});

test('a tap keeps what was entered for the other products, and never removes the last', () => {
  const edited = { product: ITEMS[0], quantity: 3, direction: 'Daily' };
  expect(toggled([edited], ITEMS[0])).toEqual([edited]);
  expect(toggled([edited], ITEMS[1])).toEqual([edited, { product: ITEMS[1], quantity: 1 }]);
  expect(toggled([edited, newLineOf(ITEMS[1])], { id: '1', title: 'cab' })).toEqual([edited]);
});

test.each([
  [12.5, '£ 37.50'],
  ['124.99', '£ 374.97'],
  [null, 'N/A'],
])('three at %s cost %s', (price, shown) => {
  expect(linePriceOf({ product: { ...ITEMS[0], price }, quantity: 3 }, '£')).toBe(shown);
});
