import { type DateRules, readDate, startingParts } from './typedDate';

beforeAll(() => jest.useFakeTimers({ now: new Date('2025-06-15T12:00:00Z') }));

const INVALID = { error: 'Please enter valid date!' };

test.each<[string, DateRules, object]>([
  ['5 3 2024', {}, { date: '2024-03-05' }],
  ['29 02 2024', {}, { date: '2024-02-29' }],
  ['29 02 2023', {}, INVALID],
  ['31 04 2024', { onlyFutureDates: true }, INVALID],
  ['0 3 2024', {}, INVALID],
  ['5 3 24', {}, INVALID],
  ['14 6 2025', { onlyOldDates: true }, { date: '2025-06-14' }],
  ['15 6 2025', { onlyOldDates: true }, { error: 'You can not use future date!' }],
  ['15 6 2025', { onlyFutureDates: true }, { date: '2025-06-15' }],
  ['14 6 2025', { onlyFutureDates: true }, { error: 'You can only use future date!' }],
])('reading %s with %j', (typed, rules, outcome) => expect(readDate(typed.split(' '), rules)).toEqual(outcome));

test.each([
  [{ value: '2024-03-05', showToday: true }, ['05', '03', '2024']],
  [{ value: '', showToday: true }, ['15', '06', '2025']],
  [{ value: 'Invalid Date' }, ['', '', '']],
])('the boxes start from %j', (start, parts) => expect(startingParts(start)).toEqual(parts));
