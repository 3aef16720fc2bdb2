import { useForm, useStored } from '@/components/ui';
import type { Id } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import { templateChecks } from './templateChecks';
import { NEW_TEMPLATE, type Question, valuesOf } from './templateValues';

/** One template, as the editor and the rearranging screen load, change and save it. Without an id it is a new one. */
export function useTemplateForm(elementId: Id | undefined) {
  const form = useForm(NEW_TEMPLATE);
  const saveOnServer = useSave(Actions.addConsentFormQuestionsWatcher);
  const { load, hasFailed, saveCurrent } = useStored(form, {
    request: Actions.getConsentFormQuestionDetailsWatcher,
    payload: { elementId: elementId ?? 0 },
    valuesOf: ({ data }) => valuesOf(data.element),
    isNew: elementId === undefined,
    passes: () => form.passes(templateChecks, { banner: 'Validation' }),
  });

  const deleteQuestion = (question: Question) =>
    askYesOrNo('Delete Question', 'Are you sure you want to delete this question?', () =>
      form.set({ questions: form.read().questions.filter(({ key }) => key !== question.key) }),
    );

  /** Without its category, the template keeps it. */
  const saveConsentForm = (leave: () => void, { sendsCategory = false } = {}) =>
    saveCurrent(() => {
      const { formName, disclaimerText, questions, categoryId } = form.read();
      const template = { name: formName, content: disclaimerText, questions: questions.map(({ text }) => text) };
      saveOnServer({ elementId, ...template, category_id: sendsCategory ? categoryId : undefined }, leave);
    });

  return { form, screen: { load, hasFailed }, deleteQuestion, saveConsentForm };
}
