import { useRef, useState } from 'react';
import { useForm } from '@/components/ui';
import { type Id, showMessage } from '@/constants';
import { holdScreen } from '@/services/hold';
import { Actions, answerTo, dispatch, store } from '@/store';
import { freshQuestionsOf } from '@/store/clients/questionnaire';
import type { ClientDetails, MedicalQuestionItem } from '@/store/clients/types';
import { type MedicalValues, medicalValuesOf } from './medicalValues';
import { hasSameAnswers, withNewerAnswers } from './newerAnswers';
import { newerDetails } from './newerDetails';

const ANSWERED_MEANWHILE =
  'Not saved: the client has answered this form meanwhile. Please check the answers, then save again.';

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

/**
 * Loads a client's details into a form, and the questionnaire into the store. The client may complete the same form
 * while it is open here, so `load`, which is for every focus, always asks, and a save goes through `saveIfCurrent`.
 */
export function useMedicalRecord(elementId: Id) {
  const form = useForm(medicalValuesOf({}));
  const [visit] = useState({});
  const [loaded, setLoaded] = useState<MedicalQuestionItem[]>();
  const [loadedDetails, setLoadedDetails] = useState<MedicalValues>();
  const [hasFailed, setFailed] = useState(false);
  const fail = () => setFailed(true);
  /** What is new in the record may come from this form. */
  const isOwnChange = useRef(false);

  /** Puts the questions into the store, and tells whether they bring answers that the form did not hold. */
  function take(stored: MedicalQuestionItem[]) {
    if (holder !== visit) return false;
    const held = heldQuestions();
    const questions = withNewerAnswers(stored, { held, loaded });
    dispatch(Actions.setMedicalFormQuestions(questions));
    setLoaded(stored);
    return !hasSameAnswers(questions, held);
  }

  const loadQuestions = () =>
    dispatch(
      Actions.medicalQuestionsListingWatcher({}, ({ data }) => take(freshQuestionsOf(data?.elements ?? [])), fail),
    );

  /** The same for the client's details. */
  function takeDetails(stored: MedicalValues) {
    const newer =
      loadedDetails && !isOwnChange.current ? newerDetails(stored, { held: form.read(), loaded: loadedDetails }) : {};
    isOwnChange.current = false;
    form.fill(stored);
    form.set(newer);
    setLoadedDetails(stored);
    return Object.keys(newer).length > 0;
  }

  function takeClient({ elementObj, updatedQuestions }: ClientDetails) {
    if (!elementObj) {
      fail();
      return false;
    }
    const hasNewDetails = takeDetails(medicalValuesOf(elementObj));
    if (updatedQuestions?.length) return take(updatedQuestions) || hasNewDetails;
    if (!loaded) loadQuestions();
    return hasNewDetails;
  }

  const askForClient = () =>
    answerTo(Actions.clientDirectoryDetailsWatcher, { elementId, 'request-from': 'medical_form' });

  function load() {
    takeOverQuestions(visit);
    if (!store.getState().profileReducer.data) dispatch(Actions.getProfileWatcher({}));
    if (elementId) void askForClient().then((reply) => (reply ? takeClient(reply.data ?? {}) : fail()));
    else if (!loaded) loadQuestions();
  }

  function saveIfCurrent(save: () => void) {
    if (!elementId) return save();
    async function saveAfterNews() {
      const reply = await askForClient();
      if (!reply) return;
      if (takeClient(reply.data ?? {})) showMessage('warn', '', ANSWERED_MEANWHILE);
      else save();
    }
    void holdScreen(saveAfterNews());
  }

  return {
    form,
    load,
    saveIfCurrent,
    /** A save had no answer, but may have reached the record. */
    noteLostSave: () => void (isOwnChange.current = true),
    isLoaded: !!loaded,
    /** Something is missing, and an empty form would say that there is nothing. */
    hasFailed: hasFailed && !loaded,
  };
}
