import { Color } from '@/constants';
import type { MonthRow } from '@/store/calendar/types';
import { capitalizeEveryWord, monthMarks } from './entries';

test.each([
  ['lip  filler mcDonald', 'Lip  Filler McDonald'],
  ["(new) o'neil-smith", "(new) O'neil-smith"],
  [null, ''],
])('%s is shown as %s', (title, shown) => expect(capitalizeEveryWord(title)).toBe(shown));

test('an entry marks each of its days, in the order of the reply, and never without a colour', () => {
  const rows = [
    { cld_rc_title: 'course', cld_rc_color: '#112233', recordDates: ['2027-03-01', '2027-03-02'] },
    { cld_rc_title: 'ava', cld_rc_color: null, recordDates: ['2027-03-02'] },
    { cld_rc_title: 'nowhere', recordDates: null },
  ] as MonthRow[];
  const course = { label: 'Course', color: '#112233' };
  expect(monthMarks(rows)).toEqual({
    '2027-03-01': { marked: true, value: { list: [course] } },
    '2027-03-02': { marked: true, value: { list: [course, { label: 'Ava', color: Color.PRIMARY }] } },
  });
});
