import { EmptyText, FormButton, FormPage, LoadFailed, Screen, useForm, useRows, useStored } from '@/components/ui';
import { Actions, useSave } from '@/store';
import { addQuestion, QuestionEditor } from './QuestionEditor';
import { qasOf, QUESTION_RULES, questionChecks, type QuestionValues, rowsOf } from './questionValues';

/** The practitioner's own questions for the medical form. Nothing reaches the server before "Save". */
export function MedicalQuestions() {
  const form = useForm<QuestionValues>({ questions: [] });
  const questions = useRows(form, 'questions');
  const saveQuestions = useSave(Actions.saveMedicalQuestionsWatcher);
  const stored = useStored(form, {
    request: Actions.getMedicalQuestionsWatcher,
    payload: {},
    valuesOf: ({ data }) => (data?.questions ? { questions: rowsOf(data.questions) } : {}),
    rules: QUESTION_RULES,
    passes: () => form.passes(questionChecks(form.read()), { banner: 'ERROR' }),
  });

  // New questions come back with their ids.
  function reload() {
    form.noteSaved();
    void stored.load();
  }

  const save = () => stored.saveCurrent(() => saveQuestions({ qas: qasOf(form.read()) }, reload));

  return (
    <Screen scrolls load={stored.load}>
      <FormPage action="Save" onSubmit={save}>
        {questions.rows.map((row, index) => (
          <QuestionEditor key={index} row={row} number={String(index + 1)} onDelete={() => questions.remove(index)} />
        ))}
        {questions.rows.length === 0 && stored.hasFailed && <LoadFailed onRetry={stored.load} />}
        {questions.rows.length === 0 && !stored.hasFailed && <EmptyText text="No questions added yet!" />}
        <FormButton outlined click={() => addQuestion(questions)}>
          Add Question
        </FormButton>
      </FormPage>
    </Screen>
  );
}
