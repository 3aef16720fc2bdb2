import { useState } from 'react';
import { useForm, useStored } from '@/components/ui';
import type { Id } from '@/constants';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, store } from '@/store';
import { freshQuestionsOf } from '@/store/clients/questionnaire';
import type { ClientDetails } from '@/store/clients/types';
import { MEDICAL_RULES, medicalChecks, medicalValuesOf, questionsOf } from './medicalValues';

function valuesOf({ elementObj, updatedQuestions }: ClientDetails = {}) {
  if (!elementObj) return;
  const { qas, ...details } = medicalValuesOf(elementObj, updatedQuestions);
  return qas.length ? { ...details, qas } : details;
}

/** A client's medical form. One who has never answered gets the practitioner's questions, which are loaded apart. */
export function useMedicalRecord(elementId: Id) {
  const form = useForm(medicalValuesOf({}));
  const [questions, setQuestions] = useState<'missing' | 'failed' | 'loaded'>('missing');
  const hasAnswers = () => form.read().qas.length > 0;
  const stored = useStored(form, {
    request: Actions.clientDirectoryDetailsWatcher,
    payload: { elementId, 'request-from': 'medical_form' },
    valuesOf: ({ data }) => valuesOf(data),
    rules: MEDICAL_RULES,
    isNew: !elementId,
    passes: () =>
      form.passes(medicalChecks(form.read()), { banner: 'Validation', fields: true, onlyFirst: true, clears: 'soon' }),
  });

  const loadQuestions = () =>
    dispatch(
      Actions.medicalQuestionsListingWatcher(
        {},
        ({ data }) => {
          setQuestions('loaded');
          // The client may have answered meanwhile.
          if (!hasAnswers()) form.fill({ qas: questionsOf(freshQuestionsOf(data?.elements ?? [])) });
        },
        (failure) => wasAbandoned(failure) || setQuestions('failed'),
      ),
    );

  async function load() {
    if (!store.getState().profileReducer.data) dispatch(Actions.getProfileWatcher({}));
    await stored.load();
    if (hasAnswers()) setQuestions('loaded');
    else if (!elementId || form.isFilled()) loadQuestions();
  }

  return {
    form,
    load,
    /** Without all of it, an empty form would say that there is nothing. */
    hasFailed: stored.hasFailed || questions === 'failed',
    saveCurrent: (send: () => void) => questions === 'loaded' && stored.saveCurrent(send),
  };
}
