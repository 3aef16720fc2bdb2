import { runChecks } from '@/components/ui';
import { templateChecks } from './templateChecks';
import { NEW_TEMPLATE, valuesOf, withNewQuestion, withRowMoved } from './templateValues';

const questionsOf = (texts: string[]) => texts.map((text, key) => ({ key, text }));

test.each([
  [{}, 'Please enter form name.'],
  [{ formName: ' ' }, 'Please enter disclaimer text.'],
  [{ formName: ' ', disclaimerText: ' ' }, 'Please add question.'],
  [{ formName: ' ', disclaimerText: ' ', questions: questionsOf(['']) }, undefined],
])('saving a template with %j', (values, message) => {
  expect(runChecks(templateChecks, { ...NEW_TEMPLATE, ...values }).first).toBe(message);
});

test.each([
  [['a', 'b', 'c'], 2, 0, ['c', 'a', 'b']],
  [['a', '', 'b', 'a'], 0, 1, ['b', '', 'a', 'a']],
  [['', 'a', 'b', ''], 1, 0, ['', 'b', 'a', '']],
  [['a', 'b'], 0, -1, ['a', 'b']],
  [['a', 'b', ''], 1, 2, ['a', 'b', '']],
])('in %j, moving row %i to %i', (texts, from, to, expected) => {
  expect(withRowMoved(questionsOf(texts), from, to).map(({ text }) => text)).toEqual(expected);
});

test('a question added after a deletion has a key of its own', () => {
  expect(withNewQuestion(questionsOf(['a', 'b']).slice(1)).map(({ key }) => key)).toEqual([1, 2]);
});

test('what the server leaves out of a template counts as empty', () => {
  const bare = { con_frm_id: 1, con_frm_name: '', con_frm_content: null, con_frm_status: '', con_frm_category_id: '' };
  expect(valuesOf(bare)).toEqual(NEW_TEMPLATE);
  expect(valuesOf({ ...bare, consent_form_data: { questions: [null] } }).questions).toEqual(questionsOf(['']));
});
