import { bubbleTime, previewOf, rowTime } from './chatTexts';

const localMoment = (day: number, hour: number) => new Date(2026, 6, day, hour, 30).toISOString();

test.each([
  [localMoment(15, 0), '12:30 AM', '12:30 AM'],
  [localMoment(14, 23), '14-07-2026 11:30 PM', '14-07-2026'],
  [localMoment(15, 9).slice(0, 19).replace('T', ' '), '09:30 AM', '09:30 AM'],
  ['', '', ''],
  [undefined, '', ''],
  ['soon', '', ''],
])('the time %s', (sentAt, inBubble, inRow) => {
  expect([bubbleTime(sentAt, '2026-07-15'), rowTime(sentAt, '2026-07-15')]).toEqual([inBubble, inRow]);
});

test.each([
  [null, 'Start chat'],
  ['0123456789', '0123456789'],
  ['0123456789a', '0123456789...'],
])('the preview of %s', (message, preview) => expect(previewOf(message)).toBe(preview));
