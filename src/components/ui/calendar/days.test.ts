import dayjs from 'dayjs';
import { Color } from '@/constants';
import type { DayMark } from '@/store/calendar/types';
import { entriesOf, weeksOf } from './days';

test.each([
  ['2021-02-10', 4, '2021-02-01', '2021-02-28'],
  ['2025-06-30', 6, '2025-05-26', '2025-07-06'],
  ['2025-12-31', 5, '2025-12-01', '2026-01-04'],
])('the month of %s has %i weeks, from %s to %s', (day, count, first, last) => {
  const days = weeksOf(dayjs(day)).flat();
  expect([days.length, days[0].dateString, days.at(-1)?.dateString]).toEqual([count * 7, first, last]);
});

const white = (text: string) => ({ text, color: Color.WHITE });

test.each<[DayMark | undefined, object | null]>([
  [undefined, null],
  [{ marked: false, value: { list: ['a'] } }, null],
  [
    { marked: true, value: 0 },
    { labels: [], more: 0 },
  ],
  [
    { marked: true, value: { list: ['a', { label: 'b', color: 'red' }, { color: null }] } },
    { labels: [white('a'), { text: 'b', color: 'red' }, white('')], more: 0 },
  ],
  [
    { marked: true, value: { name: 'n', list: [...'abcde'] } },
    { name: 'n', labels: [...'abc'].map(white), more: 2 },
  ],
])('a day marked %j', (mark, shown) => expect(entriesOf(mark)).toEqual(shown));
