/*
 * Reads and saves the practitioner's questionnaire, and sends the two requests that forward
 * medical data by `elementId`. The two reads use separate paths and name their list differently,
 * `elements` for a form and `questions` for the editor, so one answer cannot stand in for the
 * other. Saving sends the questions back under a third name, `qas`.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty } from '@/services/envelope';
import { change, load } from '../operation';
import type { PractitionerMedicalQuestion } from './types';

/** The questionnaire, for a medical form. */
export const medicalQuestionsListingActionWatcher = load<Empty, { elements?: PractitionerMedicalQuestion[] }>()({
  stem: 'MEDICAL_QUESTIONS_LISTING',
  path: API_URL.MEDICAL_QUESTIONS_LIST,
});
export const {
  watcher: medicalQuestionsListingWatcher,
  success: medicalQuestionsListingSuccess,
  error: medicalQuestionsListingError,
} = medicalQuestionsListingActionWatcher;

/** The questionnaire, for its editor. */
export const getMedicalQuestionsActionWatcher = load<Empty, { questions?: PractitionerMedicalQuestion[] }>()({
  stem: 'GET_MEDICAL_QUESTIONS',
  path: API_URL.GET_MEDICAL_QUESTIONS,
});
export const {
  watcher: getMedicalQuestionsWatcher,
  success: getMedicalQuestionsSuccess,
  error: getMedicalQuestionsError,
} = getMedicalQuestionsActionWatcher;

/**
 * The questions go out in the same record type that the editor reads. One without a `pmq_id` is
 * new and has its text in `question`, and `sub_questions` travel nested in the same request.
 */
export const saveMedicalQuestionsActionWatcher = change<{ qas: PractitionerMedicalQuestion[] }>()({
  stem: 'SAVE_MEDICAL_QUESTIONS',
  path: API_URL.SAVE_MEDICAL_QUESTIONS,
});
export const {
  watcher: saveMedicalQuestionsWatcher,
  success: saveMedicalQuestionsSuccess,
  error: saveMedicalQuestionsError,
} = saveMedicalQuestionsActionWatcher;

export const clientForwardMedicalActionWatcher = change<{ elementId: Id }>()({
  stem: 'CLIENT_FORWARD_MEDICAL',
  path: API_URL.CLIENT_FORWARD_MEDICAL,
});
export const {
  watcher: clientForwardMedicalWatcher,
  success: clientForwardMedicalSuccess,
  error: clientForwardMedicalError,
} = clientForwardMedicalActionWatcher;

/**
 * Needs a `prescriber_id` beside the `elementId`, where `clientForwardMedicalActionWatcher` takes
 * the `elementId` alone.
 */
export const clientSendMedicalToPrescriberActionWatcher = change<{ elementId: Id; prescriber_id: Id }>()({
  stem: 'CLIENT_SEND_MEDICAL_TO_PRESCRIBER',
  path: API_URL.CLIENT_SEND_MEDICAL_TO_PRESCRIBER,
});
export const {
  watcher: clientSendMedicalToPrescriberWatcher,
  success: clientSendMedicalToPrescriberSuccess,
  error: clientSendMedicalToPrescriberError,
} = clientSendMedicalToPrescriberActionWatcher;
