/*
 * Tests how stored answers are merged with those held in the form, measured against what was
 * loaded at first.
 */
import type { MedicalQuestionItem } from '@/store/clients/types';
import { hasSameAnswers, withNewerAnswers } from './newerAnswers';

/** A plain question, and a heading with one sub-question. */
const form = (answer: number | string, comment: string, sub: number | string): MedicalQuestionItem[] => [
  { id: 1, question: 'Allergies?', answer, comment, subQuestions: [] },
  { id: 2, question: 'Do you have', answer: -1, subQuestions: [{ id: 3, question: 'Diabetes', answer: sub }] },
];

// The columns are loaded, stored, expected and whether there is news. In the first row the stored
// sub-answer 0 equals the loaded one, so the held 1 stays. In the second it went from -1 to "0"
// and replaces the held 1.
test.each<[string, MedicalQuestionItem[], MedicalQuestionItem[], MedicalQuestionItem[], boolean]>([
  ['what the client left alone stays as entered', form(-1, '', 0), form(-1, '', 0), form(1, 'Nuts', 1), false],
  ['the client has the last word', form(-1, '', -1), form('1', 'Nuts', '0'), form('1', 'Nuts', '0'), true],
  [
    'its own save whose answer was lost is no news',
    form(-1, '', -1),
    form('1', 'Nuts', '1'),
    form('1', 'Nuts', '1'),
    false,
  ],
])('%s', (_, loaded, stored, expected, isNews) => {
  const held = form(1, 'Nuts', 1);
  const merged = withNewerAnswers(stored, { held, loaded });
  expect(merged).toMatchObject(expected);
  // Compared as text, so a stored "1" equals a held 1.
  expect(hasSameAnswers(merged, held)).toBe(!isNews);
});

// The stored list decides which questions exist.
test('a question that the form did not have comes in, and one that is gone goes', () => {
  const [allergies, heading] = form(1, '', 1);
  expect(withNewerAnswers([heading], { held: [allergies], loaded: [allergies] })).toEqual([heading]);
});
