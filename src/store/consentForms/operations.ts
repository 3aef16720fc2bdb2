import { API_URL } from '@/constants/endpoints';
import type { Empty, ListOf } from '@/services/envelope';
import { ActionTypes } from '../ActionTypes';
import type { ClientRecord } from '../clients/types';
import { creators, plain } from '../creators';
import { operation } from '../operation';
import type { ConsentFormTemplateList, ConsentFormTemplateQuery } from '../practice/templateTypes';

export const allClientActionWatcher = operation<Empty, ListOf<ClientRecord>>()({
  stem: 'ALL_CLIENT',
  path: API_URL.GET_CLIENT_LIST,
  body: (query) => ({ ...query, limit: -1, 'request-from': 'filter-clients' }),
  loader: false,
  keep: (data) => data.elements,
});
export const { watcher: allClientWatcher, success: allClientSuccess, error: allClientError } = allClientActionWatcher;

/** The templates that can be filled, or those of `form_ids`. */
export const getConsentFormsActionWatcher = operation<ConsentFormTemplateQuery, ConsentFormTemplateList>()({
  stem: 'GET_CONSENT_FORMS',
  path: API_URL.GET_CONSENT_FORMS,
  keep: (data) => data.elements,
});
export const {
  watcher: getConsentFormsWatcher,
  success: getConsentFormsSuccess,
  error: getConsentFormsError,
} = getConsentFormsActionWatcher;

export const setConsentFormQuestions = plain<object[]>(ActionTypes.SET_CONSENT_FORM_QUESTIONS);
export const setAnswerOfQuestion = (index: number, data: unknown, type: 'answer' | 'comment') => ({
  type: ActionTypes.SET_ANSWER_OF_QUESTION,
  payload: { index, data, type },
});

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: sendConsentFormToClientWatcher,
  success: sendConsentFormToClientSuccess,
  error: sendConsentFormToClientError,
} = creators('CONSENT_FORM_SUBMIT_TO_CLIENT');
export const {
  watcher: consentFormImageUploadWatcher,
  success: consentFormImageUploadSuccess,
  error: consentFormImageUploadError,
} = creators('CONSENT_FORM_UPLOAD_IMAGES');
export const {
  watcher: deleteFilledConsentFormsWatcher,
  success: deleteFilledConsentFormsSuccess,
  error: deleteFilledConsentFormsError,
} = creators('DELETE_FILLED_CONSENT_FORM');
export const {
  watcher: forwardFilledConsentFormWatcher,
  success: forwardFilledConsentFormSuccess,
  error: forwardFilledConsentFormError,
} = creators('FORWARD_FILLED_CONSENT_FORM');
export const {
  watcher: getConsentFormDetailsWatcher,
  success: getConsentFormDetailsSuccess,
  error: getConsentFormDetailsError,
} = creators('GET_CONSENT_FORM_DETAILS');
export const {
  watcher: getConsentFormHistoryWatcher,
  success: getConsentFormHistorySuccess,
  error: getConsentFormHistoryError,
} = creators('GET_CONSENT_FORM_HISTORY');
export const {
  watcher: getFilledConsentFormsWatcher,
  success: getFilledConsentFormsSuccess,
  error: getFilledConsentFormsError,
} = creators('GET_FILLED_CONSENT_FORMS');
export const {
  watcher: saveConsentFormDetailsWatcher,
  success: saveConsentFormDetailsSuccess,
  error: saveConsentFormDetailsError,
} = creators('SAVE_CONSENT_FORM_DETAILS');
export const {
  watcher: sendConsentFormAftercaresWatcher,
  success: sendConsentFormAftercaresSuccess,
  error: sendConsentFormAftercaresError,
} = creators('SEND_CONSENT_FORM_AFTERCARES');
