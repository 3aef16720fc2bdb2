import { useState } from 'react';
import { EmptyText, FormButton, FormPage, LoadFailed, Screen, useForm, useRows } from '@/components/ui';
import { showMessage } from '@/constants';
import { type Failure, isInDoubt, wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, useSave } from '@/store';
import type { PractitionerMedicalQuestion } from '@/store/clients/types';
import { addQuestion, QuestionEditor } from './QuestionEditor';
import { qasOf, questionChecks, type QuestionValues, rowsOf, withIds } from './questionValues';

const NOT_LOADED = 'Not saved: the stored questions had not loaded. Please check them, then save again.';

/** The practitioner's own questions for the medical form. Nothing reaches the server before "Save". */
export function MedicalQuestions() {
  const form = useForm<QuestionValues>({ questions: [] });
  const questions = useRows(form, 'questions');
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed' | 'unanswered'>('loading');
  const isLoaded = status === 'loaded';
  const saveQuestions = useSave(Actions.saveMedicalQuestionsWatcher);

  function take(stored: PractitionerMedicalQuestion[] | null | undefined) {
    const held = form.read().questions;
    // What was added after a failed load is kept, behind the stored questions.
    const added = isLoaded ? [] : held;
    if (stored)
      form.set({ questions: status === 'unanswered' ? withIds(held, stored) : [...rowsOf(stored), ...added] });
    setStatus('loaded');
  }

  function fail(failure: Failure) {
    if (wasAbandoned(failure)) return;
    // After a save, the new questions still lack their ids, and another save would add them again.
    if (isLoaded) form.set({ questions: [] });
    if (status !== 'unanswered') setStatus('failed');
  }

  const load = () => dispatch(Actions.getMedicalQuestionsWatcher({}, ({ data }) => take(data?.questions), fail));

  function save() {
    if (!isLoaded) {
      showMessage('warn', '', NOT_LOADED);
      return load();
    }
    if (!form.passes(questionChecks(form.read()), { banner: 'ERROR' })) return;
    // Without an answer, the new questions may have been stored all the same, and have their ids there.
    saveQuestions({ qas: qasOf(form.read()) }, load, (failure) => isInDoubt(failure) && setStatus('unanswered'));
  }

  return (
    <Screen scrolls load={load} isFresh={isLoaded}>
      <FormPage action="Save" onSubmit={save}>
        {questions.rows.map((row, index) => (
          <QuestionEditor key={index} row={row} number={String(index + 1)} onDelete={() => questions.remove(index)} />
        ))}
        {questions.rows.length === 0 && status === 'failed' && <LoadFailed onRetry={load} />}
        {questions.rows.length === 0 && status !== 'failed' && <EmptyText text="No questions added yet!" />}
        <FormButton outlined click={() => addQuestion(questions)}>
          Add Question
        </FormButton>
      </FormPage>
    </Screen>
  );
}
