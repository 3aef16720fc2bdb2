import { useState } from 'react';
import { FormButton, FormPage, Label, Screen, useForm, useRows } from '@/components/ui';
import { size } from '@/constants';
import { Actions, dispatch, useSave } from '@/store';
import { loadBeforeSaving } from '../loadBeforeSaving';
import { addQuestion, QuestionEditor } from './QuestionEditor';
import { qasOf, questionChecks, type QuestionValues, rowsOf } from './questionValues';

/** The practitioner's own questions for the medical form. Nothing reaches the server before "Save". */
export function MedicalQuestions() {
  const form = useForm<QuestionValues>({ questions: [] });
  const questions = useRows(form, 'questions');
  const [isLoaded, setLoaded] = useState(false);
  const saveQuestions = useSave(Actions.saveMedicalQuestionsWatcher);

  const load = () =>
    dispatch(
      Actions.getMedicalQuestionsWatcher({}, ({ data }) => {
        // What was added after a failed load is kept, behind the stored questions.
        const added = isLoaded ? [] : form.read().questions;
        if (data?.questions) form.set({ questions: [...rowsOf(data.questions), ...added] });
        setLoaded(true);
      }),
    );

  function save() {
    if (!isLoaded) return loadBeforeSaving(load);
    if (!form.passes(questionChecks(form.read()), { banner: 'ERROR' })) return;
    // New questions come back with their ids.
    saveQuestions({ qas: qasOf(form.read()) }, load);
  }

  return (
    <Screen scrolls load={load} isFresh={isLoaded}>
      <FormPage action="Save" onSubmit={save}>
        {questions.rows.map((row, index) => (
          <QuestionEditor key={index} row={row} number={String(index + 1)} onDelete={() => questions.remove(index)} />
        ))}
        {questions.rows.length === 0 && (
          <Label align="center" fontSize={size(18, 26)} mt={size(40, 70)} mb={size(40, 70)}>
            No questions added yet!
          </Label>
        )}
        <FormButton outlined click={() => addQuestion(questions)}>
          Add Question
        </FormButton>
      </FormPage>
    </Screen>
  );
}
