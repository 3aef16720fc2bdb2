import { addMinutes, partsOf, pickable } from './wallTime';

test.each([
  ['2027-03-28 00:45:00', 30, '2027-03-28 01:15:00'],
  ['2027-10-31 01:30:00', 60, '2027-10-31 02:30:00'],
  ['2027-12-31 23:45:00', 30, '2028-01-01 00:15:00'],
])('%s and %i minutes are %s', (time, minutes, sum) => expect(addMinutes(time, minutes)).toBe(sum));

test.each([
  ['2027-02-31 09:00:00', undefined, '2027-02-28 09:00:00'],
  ['2028-02-31', undefined, '2028-02-29 00:00:00'],
  ['2027-05-04 09:20:00', undefined, '2027-05-04 09:15:00'],
  ['2027-05-04 08:00:00', '2027-05-04 09:30:00', '2027-05-04 09:30:00'],
  ['2027-05-04 09:55:00', '2027-05-04 09:50:00', '2027-05-04 10:00:00'],
])('for %s, not before %s, a picker shows %s', (time, earliest, shown) =>
  expect(pickable(partsOf(time), earliest)).toBe(shown),
);
