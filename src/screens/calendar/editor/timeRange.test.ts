import { rangeFrom, rangeOf, rangeUntil } from './timeRange';

test.each([
  ['booking', '2027-05-04 23:45:00', '2027-05-05 00:15:00'],
  ['personal', '2027-05-04 23:30:00', '2027-05-05 00:30:00'],
  ['clinic', '2027-05-04 19:00:00', '2027-05-04 18:00:00'],
] as const)('a %s entry that starts %s ends %s', (kind, start, end) =>
  expect(rangeFrom(kind, start)).toEqual({ start, end }),
);

test.each([
  ['2027-05-04 09:00:00', '2027-05-04 09:15:00', '2027-05-04 09:15:00'],
  ['2027-05-04 09:00:00', '2027-05-04 09:00:00', undefined],
  ['2027-05-04 23:30:00', '2027-05-05 00:30:00', undefined],
  ['2027-05-04 23:30:00', '2027-05-05 23:45:00', '2027-05-04 23:45:00'],
])('from %s, the pick %s gives the end %s', (start, picked, end) => expect(rangeUntil(start, picked)?.end).toBe(end));

test('an all-day event that has no end gets one', () => {
  const stored = {
    cld_rc_id: 1,
    cld_rc_type: 'personal',
    cld_rc_title: '',
    cld_rc_start: '2027-05-04 00:00:00',
  } as const;
  expect(rangeOf('personal', '', { ...stored, cld_rc_end: null }).end).toBe('2027-05-04 01:00:00');
});
