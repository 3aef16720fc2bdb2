import { letterHeadings } from './letterHeadings';

test('a heading stands before the first name with its initial, in the order of arrival', () => {
  expect([...letterHeadings(['amy', 'Bob', 'Alan', null, '3M Clinic', ''])]).toEqual([
    [0, 'A'],
    [1, 'B'],
    [4, '3'],
  ]);
});
