import { useState } from 'react';
import { useForm } from '@/components/ui';
import type { Id } from '@/constants';
import { Actions, dispatch, store } from '@/store';
import { freshQuestionsOf } from '@/store/clients/questionnaire';
import type { MedicalQuestionItem } from '@/store/clients/types';
import { medicalValuesOf } from './medicalValues';

export const heldQuestions = () => store.getState().clientDirectoryReducer.questions;

// The store holds one questionnaire, but a notification can open a second form above the first. So each form takes
// the store over when it gains the focus, and the other's answers are set aside for it.
const setAside = new WeakMap<object, MedicalQuestionItem[]>();
let holder: object | undefined;

function takeOverQuestions(visit: object) {
  if (holder === visit) return;
  if (holder) setAside.set(holder, heldQuestions());
  holder = visit;
  dispatch(Actions.setMedicalFormQuestions(setAside.get(visit) ?? []));
}

/** Loads a client's details into a form, and the questionnaire into the store. `load` is for every focus. */
export function useMedicalRecord(elementId: Id) {
  const form = useForm(medicalValuesOf({}));
  const [visit] = useState({});
  const [lacks, setLacks] = useState<'client' | 'questions' | 'nothing'>(elementId ? 'client' : 'questions');

  function take(questions: MedicalQuestionItem[]) {
    if (holder !== visit) return;
    dispatch(Actions.setMedicalFormQuestions(questions));
    setLacks('nothing');
  }

  function loadQuestions() {
    setLacks('questions');
    dispatch(Actions.medicalQuestionsListingWatcher({}, ({ data }) => take(freshQuestionsOf(data?.elements ?? []))));
  }

  const loadClient = () =>
    dispatch(
      Actions.clientDirectoryDetailsWatcher({ elementId, 'request-from': 'medical_form' }, ({ data }) => {
        if (!data?.elementObj) return;
        form.fill(medicalValuesOf(data.elementObj));
        if (data.updatedQuestions?.length) take(data.updatedQuestions);
        else loadQuestions();
      }),
    );

  function load() {
    takeOverQuestions(visit);
    if (!store.getState().profileReducer.data) dispatch(Actions.getProfileWatcher({}));
    if (lacks === 'client') loadClient();
    if (lacks === 'questions') loadQuestions();
  }

  return { form, load, isLoaded: lacks === 'nothing' };
}
