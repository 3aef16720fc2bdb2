import { createForm } from '@/components/ui/form/form';
import { newQuestion, qasOf, QUESTION_RULES, type QuestionValues, rowsOf } from './questionValues';

const storedAs = (pmq_id: number, pmq_question: string) => ({ pmq_id, pmq_question });

test('after an unanswered save each new question gets its own id, also when it was edited since', () => {
  const form = createForm<QuestionValues>({ questions: [] });
  const known = storedAs(1, 'Other');
  form.fill({ questions: rowsOf([known]) }, QUESTION_RULES);
  const [first, second, deleted] = ['Other', 'Other', 'Smoking?'].map((text) => ({ ...newQuestion(), text }));
  form.set({ questions: [...form.read().questions, first, second, deleted] });
  form.noteSent();

  const corrected = { ...second, text: 'Anything else' };
  form.set({ questions: [...form.read().questions.slice(0, 2), corrected, { ...newQuestion(), text: 'New' }] });
  // Another device has added one, too.
  const stored = [known, storedAs(9, 'Latex?'), storedAs(2, 'Other'), storedAs(3, 'Other'), storedAs(4, 'Smoking?')];
  form.fill({ questions: rowsOf(stored) }, QUESTION_RULES);
  expect(qasOf(form.read()).map((item) => [item.pmq_id, item.pmq_question ?? item.question])).toEqual([
    [1, 'Other'],
    [2, 'Other'],
    [3, 'Anything else'],
    [9, 'Latex?'],
    [undefined, 'New'],
  ]);
});
