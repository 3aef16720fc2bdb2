import { rangeFrom, rangeOf, rangeStarting, rangeUntil } from './timeRange';

test.each([
  ['booking', '2027-05-04 23:45:00', '2027-05-05 00:15:00'],
  ['personal', '2027-05-04 23:30:00', '2027-05-05 00:30:00'],
  ['clinic', '2027-05-04 19:00:00', '2027-05-04 18:00:00'],
] as const)('a %s entry that starts %s ends %s', (kind, start, end) =>
  expect(rangeFrom(kind, start)).toEqual({ start, end }),
);

test.each([
  ['booking', '2027-05-04 10:00:00', '2027-05-04 11:30:00', '2027-05-06 23:00:00', '2027-05-07 00:30:00'],
  ['personal', '2027-05-04 09:00:00', '2027-05-06 17:00:00', '2027-05-11 09:00:00', '2027-05-13 17:00:00'],
  // What was a whole day.
  ['personal', '2027-05-04 00:00:00', '2027-05-04 23:59:59', '2027-05-04 10:00:00', '2027-05-04 11:00:00'],
  ['clinic', '2027-05-04 10:00:00', '2027-05-04 16:00:00', '2027-05-05 11:00:00', '2027-05-05 16:00:00'],
  ['clinic', '2027-05-04 10:00:00', '2027-05-04 16:00:00', '2027-05-04 16:00:00', '2027-05-04 18:00:00'],
] as const)('a %s entry from %s to %s that is moved to %s ends %s', (kind, start, end, moved, until) =>
  expect(rangeStarting(kind, moved, { start, end })).toEqual({ start: moved, end: until }),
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
