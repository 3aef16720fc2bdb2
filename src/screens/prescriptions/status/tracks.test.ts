import { archivedTrackOf, liveTrackOf, type TrackFill } from './tracks';

/** "#" a filled dot, "o" an empty one, "x" a cross; "=" a filled line, "-" an empty one. */
const drawn = ({ dots, lines, crossAt }: TrackFill) =>
  dots
    .map((isFilled, at) => (crossAt === at + 1 ? 'x' : isFilled ? '#' : 'o') + (at > 3 ? '' : lines[at] ? '=' : '-'))
    .join('');

test.each([
  [1, 'pending', 'prescriber', '#-o-o-o-o', '#=o-o-o-o'],
  [1, 'rejected', 'prescriber', 'x-o-o-o-o', 'x-o-o-o-o'],
  [1, 'archived', 'prescriber', '#-o-o-o-o', 'o-o-o-o-o'],
  ['2', 'payment-pending', 'written', '#=#-o-o-o', '#=#-o-o-o'],
  [2, 'archived', 'written', '#=#-o-o-o', '#=x-o-o-o'],
  [3, 'accepted', 'written', '#=#=#-o-o', '#=#=#=o-o'],
  [3, 'rerequested', 'written', '#=#=x-o-o', '#=#=x-o-o'],
  [4, 'recreated', 'written', '#=#=o-#-o', '#=#=o-#=o'],
  [5, 'accepted', 'written', '#=#=#=#=#', '#=#=#=#=#'],
  [null, null, null, '#-o-o-o-o', 'o-o-o-o-o'],
] as const)('step %s, %s, of type %s', (status_step, status, prescription_type, live, archived) => {
  const row = { status_step, status, prescription_type };
  expect([drawn(liveTrackOf(row)), drawn(archivedTrackOf(row))]).toEqual([live, archived]);
});
