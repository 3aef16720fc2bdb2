/*
 * Tests `merge` as a table of cases, each a three-way comparison: what was known, what is held
 * here and what is stored now. All cases share one base record and one set of rules, and state
 * only how each side departs from the base. Each run checks both the merged record and the paths
 * that were reported as contested.
 */
import { merge, type MergeRules } from './merge';

/**
 * The record that both sides start from. A value equal to it counts as unchanged on that side.
 */
const blank = {
  name: 'Ann Lee',
  notes: 'Diabetic',
  street: '1 High Street',
  latitude: '51.5',
  groupIds: [1, 2] as (number | string)[],
  pictures: [{ uri: 'a' }] as { uri: string; isNew?: boolean }[],
  answers: [
    { id: 1, answer: -1, comment: '' },
    { id: 2, answer: 1, comment: 'Nuts' },
  ],
};
type Card = typeof blank;
type Change = Partial<Card>;

/**
 * `prefers` settles a detail that both sides changed, while `notes` are joined, with the stored
 * text first. Details listed `together` are taken from one side as a whole, so a street never gets
 * the latitude of another. Rows are matched by `idOf`, not by their place.
 */
const rules: MergeRules<Card> = {
  prefers: 'stored',
  notes: ['notes'],
  together: [['street', 'latitude']],
  rows: {
    pictures: { idOf: ({ uri, isNew }) => (isNew ? null : uri) },
    answers: { idOf: ({ id }) => id, prefers: 'stored', notes: ['comment'] },
  },
};
const [one, two] = blank.answers;
/**
 * A new picture gets null from `idOf`, as it has no stored identity to be matched by.
 */
const own = { uri: 'file:own', isNew: true };

/**
 * `here`, `sent` and `there` hold changes to `blank`. `sent` is what this form last sent, and
 * `asksFor` lists the contested paths.
 */
type Case = { here?: Change; sent?: Change; there: Change; result: Change; asksFor?: string[] };

// Two cases traced: ids start as 1 and 2; here 1 was removed and 3 added, there 4 was added, which
// leaves 2, 3 and 4. For the answer below a row that is gone, row 1 was untouched here and goes,
// so row 2 moves up and its conflict is reported as `answers.0.answer`, by its place in the
// result. A path that ends in a dot, `answers.0.`, stands for the whole row.
test.each<[string, Case]>([
  [
    'each side changes another detail',
    { here: { name: 'Anne Lee' }, there: { notes: 'Type 2' }, result: { name: 'Anne Lee', notes: 'Type 2' } },
  ],
  [
    'both change the same detail',
    { here: { name: 'Anne Lee' }, there: { name: 'Ann Ray' }, result: { name: 'Ann Ray' }, asksFor: ['name'] },
  ],
  [
    'of two notes both stay',
    {
      here: { notes: 'Diabetic. Penicillin!' },
      there: { notes: 'Latex!' },
      result: { notes: 'Latex!\nDiabetic. Penicillin!' },
      asksFor: ['notes'],
    },
  ],
  [
    'a line that both notes have stays once',
    {
      here: { notes: 'Diabetic\nPenicillin!' },
      there: { notes: 'Diabetic \r\nLatex!' },
      result: { notes: 'Diabetic \r\nLatex!\nPenicillin!' },
      asksFor: ['notes'],
    },
  ],
  [
    'a line that was written here stays, though others read alike',
    {
      here: { notes: 'Diabetic\nLeft\n2 units' },
      there: { notes: 'Diabetic\nRight\n2 units' },
      result: { notes: 'Diabetic\nRight\n2 units\nLeft\n2 units' },
      asksFor: ['notes'],
    },
  ],
  [
    'what the server trimmed or sends as text is no news',
    { here: { notes: 'Latex!' }, there: { notes: ' Diabetic\r\n', groupIds: ['1', '2'] }, result: { notes: 'Latex!' } },
  ],
  [
    'an address keeps its own place',
    { here: { street: '9 Low Road', latitude: '' }, there: {}, result: { street: '9 Low Road', latitude: '' } },
  ],
  [
    'an address is never made of two',
    {
      here: { street: '9 Low Road', latitude: '' },
      there: { street: '2 Mill Lane', latitude: '53.8' },
      result: { street: '2 Mill Lane', latitude: '53.8' },
      asksFor: ['street', 'latitude'],
    },
  ],
  ['ids join', { here: { groupIds: [2, 3] }, there: { groupIds: [1, 2, 4] }, result: { groupIds: [2, 3, 4] } }],
  [
    'a picture that was deleted here stays away, and none that is new is lost',
    {
      here: { pictures: [own] },
      there: { pictures: [{ uri: 'a' }, { uri: 'b' }] },
      result: { pictures: [{ uri: 'b' }, own] },
    },
  ],
  [
    'a lost answer makes no second picture',
    {
      here: { pictures: [{ uri: 'a' }, own] },
      sent: { pictures: [{ uri: 'a' }, own] },
      there: { pictures: [{ uri: 'a' }, { uri: 'stored' }] },
      result: { pictures: [{ uri: 'a' }, { uri: 'stored' }] },
    },
  ],
  [
    'what this form sent is no news, also when it was corrected since',
    {
      here: {
        answers: [
          { ...one, answer: 0 },
          { ...two, comment: 'Nuts, carries adrenaline' },
        ],
      },
      sent: { answers: [{ ...one, answer: 1 }, two] },
      there: { answers: [{ ...one, answer: 1 }, two] },
      result: {
        answers: [
          { ...one, answer: 0 },
          { ...two, comment: 'Nuts, carries adrenaline' },
        ],
      },
    },
  ],
  [
    'answers merge one by one, each with its details',
    {
      here: { answers: [{ ...one, comment: 'Asthma' }, two] },
      there: {
        answers: [
          { ...one, answer: 1 },
          { ...two, answer: 0 },
          { id: 3, answer: 1, comment: '' },
        ],
      },
      result: {
        answers: [
          { id: 1, answer: 1, comment: 'Asthma' },
          { ...two, answer: 0 },
          { id: 3, answer: 1, comment: '' },
        ],
      },
    },
  ],
  [
    'the client answers what was answered here, below a row that is gone',
    {
      here: { answers: [one, { ...two, answer: 0 }] },
      there: { answers: [{ ...two, answer: 2 }] },
      result: { answers: [{ ...two, answer: 2 }] },
      asksFor: ['answers.0.answer'],
    },
  ],
  [
    'a row that was deleted elsewhere goes, unless it was written in here',
    {
      here: { answers: [{ ...one, comment: 'Asthma' }, two] },
      there: { answers: [] },
      result: { answers: [{ ...one, comment: 'Asthma' }] },
      asksFor: ['answers.0.'],
    },
  ],
])('%s', (_, { here, sent, there, result, asksFor = [] }) => {
  const contested: string[] = [];
  // The loaded record comes first; a second entry exists only where the case has something `sent`.
  const known = [blank, ...(sent ? [{ ...blank, ...sent }] : [])];
  const sides = { known, held: { ...blank, ...here }, stored: { ...blank, ...there } };
  // `there` lies over `blank` and `result` over both, so what a case leaves out of `result` must
  // come out as stored. Ids that arrive as '1' and '2' are thus expected as texts.
  expect(merge(sides, rules, (path) => contested.push(path))).toEqual({ ...blank, ...there, ...result });
  // Without `asksFor` this demands that nothing was contested. The order of the paths counts too.
  expect(contested).toEqual(asksFor);
});
