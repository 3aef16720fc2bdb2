import { NEW_QUESTION, qasOf, rowsOf, withIds } from './questionValues';

test('after an unanswered save, new questions that read alike get an id each', () => {
  const known = { pmq_id: 1, pmq_question: 'Other' };
  const edited = { ...rowsOf([known])[0], text: 'Anything else' };
  const added = { ...NEW_QUESTION, text: 'Other' };
  const stored = [{ ...known, pmq_question: 'Anything else' }, ...[2, 3].map((pmq_id) => ({ ...known, pmq_id }))];
  const qas = qasOf({ questions: withIds([edited, added, added, { ...NEW_QUESTION, text: 'New' }], stored) });
  expect(qas.map((item) => item.pmq_id)).toEqual([1, 2, 3, undefined]);
});
