import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import type { UserAnswer } from '../accounts/types';
import { ActionTypes } from '../ActionTypes';
import { creators, plain } from '../creators';
import { operation } from '../operation';
import type { ClientListQuery, ClientRecord } from './types';

export const getClientListActionWatcher = operation<ClientListQuery, ListOf<ClientRecord>>()({
  stem: 'GET_CLIENT_LIST',
  path: API_URL.GET_CLIENT_LIST,
  keep: (data) => data.elements,
});
export const {
  watcher: getClientListWatcher,
  success: getClientListSuccess,
  error: getClientListError,
} = getClientListActionWatcher;

export const setMedicalFormQuestions = plain<object[]>(ActionTypes.SET_MEDICAL_FORM_QUESTIONS);
export const setMedicalFormAnswers = (
  index: number,
  subIndex: number,
  id: Id,
  data: unknown,
  type: 'answer' | 'comment',
) => ({ type: ActionTypes.SET_MEDICAL_FORM_ANSWER, payload: { index, subIndex, id, data, type } });

export const exportClientsActionWatcher = operation<Empty>()({
  stem: 'EXPORT_CLIENTS',
  path: API_URL.EXPORT_CLIENTS,
  body: () => undefined,
  putsFailure: false,
});
export const {
  watcher: exportClientsWatcher,
  success: exportClientsSuccess,
  error: exportClientsError,
} = exportClientsActionWatcher;

/** The store keeps the old value until the profile is fetched again. */
export const updateClientDirecotyPasswordWatcher = operation<{ usr_use_password_for_directory: 0 | 1 }, UserAnswer>()({
  stem: 'UPDATE_CLIENT_DIRECTORY_PASSWORD',
  path: API_URL.UPDATE_CLIENT_DIRECTORY_PASSWORD,
  keep: (data) => data,
  putsFailure: false,
});
export const {
  watcher: updateClientDirectoryPasswordWatcher,
  success: updateClientDirectoryPasswordSuccess,
  error: updateClientDirectoryPasswordError,
} = updateClientDirecotyPasswordWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: clientDirectoryWatcher,
  success: clientDirectorySuccess,
  error: clientDirectoryError,
} = creators('CLIENT_DIRECTORY');
export const {
  watcher: clientDirectoryDetailsWatcher,
  success: clientDirectoryDetailsSuccess,
  error: clientDirectoryDetailsError,
} = creators('CLIENT_DIRECTORY_DETAILS');
export const {
  watcher: clientForwardMedicalWatcher,
  success: clientForwardMedicalSuccess,
  error: clientForwardMedicalError,
} = creators('CLIENT_FORWARD_MEDICAL');
export const {
  watcher: clientGroupListingWatcher,
  success: clientGroupListingSuccess,
  error: clientGroupListingError,
} = creators('CLIENT_GROUP_LISTING');
export const {
  watcher: clientSendMedicalToPrescriberWatcher,
  success: clientSendMedicalToPrescriberSuccess,
  error: clientSendMedicalToPrescriberError,
} = creators('CLIENT_SEND_MEDICAL_TO_PRESCRIBER');
export const {
  watcher: clientUpdateStatusWatcher,
  success: clientUpdateStatusSuccess,
  error: clientUpdateStatusError,
} = creators('CLIENT_UPDATE_STATUS');
export const {
  watcher: createClientWatcher,
  success: createClientSuccess,
  error: createClientError,
} = creators('CREATE_CLIENT');
export const {
  watcher: createClientGroupWatcher,
  success: createClientGroupSuccess,
  error: createClientGroupError,
} = creators('CREATE_CLIENT_GROUP');
export const {
  watcher: getMedicalQuestionsWatcher,
  success: getMedicalQuestionsSuccess,
  error: getMedicalQuestionsError,
} = creators('GET_MEDICAL_QUESTIONS');
export const {
  watcher: medicalQuestionsListingWatcher,
  success: medicalQuestionsListingSuccess,
  error: medicalQuestionsListingError,
} = creators('MEDICAL_QUESTIONS_LISTING');
export const {
  watcher: removeClientProfileWatcher,
  success: removeClientProfileSuccess,
  error: removeClientProfileError,
} = creators('REMOVE_CLIENT_PROFILE');
export const {
  watcher: saveMedicalQuestionsWatcher,
  success: saveMedicalQuestionsSuccess,
  error: saveMedicalQuestionsError,
} = creators('SAVE_MEDICAL_QUESTIONS');
export const {
  watcher: sendClientPromotionalEmailWatcher,
  success: sendClientPromotionalEmailSuccess,
  error: sendClientPromotionalEmailError,
} = creators('SEND_CLIENT_PROMOTIONAL_EMAIL');
