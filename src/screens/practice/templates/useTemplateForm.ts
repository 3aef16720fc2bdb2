import { useState } from 'react';
import { useForm } from '@/components/ui';
import type { Id } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, useSave } from '@/store';
import { templateChecks } from './templateChecks';
import { NEW_TEMPLATE, type Question, valuesOf } from './templateValues';

/** One template, as the editor and the rearranging screen load, change and save it. Without an id it is a new one. */
export function useTemplateForm(elementId: Id | undefined) {
  const form = useForm(NEW_TEMPLATE);
  const [isLoaded, setLoaded] = useState(elementId === undefined);
  const [hasFailed, setFailed] = useState(false);
  const saveOnServer = useSave(Actions.addConsentFormQuestionsWatcher);

  function load() {
    if (elementId === undefined) return;
    dispatch(
      Actions.getConsentFormQuestionDetailsWatcher(
        { elementId },
        ({ data }) => {
          form.set(valuesOf(data.element));
          setLoaded(true);
          setFailed(false);
        },
        (failure) => setFailed(!wasAbandoned(failure)),
      ),
    );
  }

  const deleteQuestion = (question: Question) =>
    askYesOrNo('Delete Question', 'Are you sure you want to delete this question?', () =>
      form.set({ questions: form.read().questions.filter(({ key }) => key !== question.key) }),
    );

  /** Without a `category_id` the template keeps its category. */
  function saveConsentForm(leave: () => void, category_id?: Id) {
    if (!form.passes(templateChecks, { banner: 'Validation' })) return;
    const { formName, disclaimerText, questions } = form.read();
    saveOnServer(
      { elementId, name: formName, content: disclaimerText, questions: questions.map(({ text }) => text), category_id },
      leave,
    );
  }

  return { form, screen: { load, isFresh: isLoaded, hasFailed }, deleteQuestion, saveConsentForm };
}
