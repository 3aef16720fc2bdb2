import { creators } from '../creators';

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: addConsentFormQuestionsWatcher,
  success: addConsentFormQuestionsSuccess,
  error: addConsentFormQuestionsError,
} = creators('ADD_CONSENT_FORM_QUESTION');
export const {
  watcher: consentFormStatusWatcher,
  success: consentFormStatusSuccess,
  error: consentFormStatusError,
} = creators('CONSENT_FORM_STATUS');
export const {
  watcher: getCustomizeConsentFormWatcher,
  success: getCustomizeConsentFormSuccess,
  error: getCustomizeConsentFormError,
} = creators('CUSTOMIZE_CONSENT_FORM_GET');
export const {
  watcher: saveCustomizeConsentFormWatcher,
  success: saveCustomizeConsentFormSuccess,
  error: saveCustomizeConsentFormError,
} = creators('CUSTOMIZE_CONSENT_FORM_SAVE');
export const {
  watcher: deleteConsentFormQuestionWatcher,
  success: deleteConsentFormQuestionSuccess,
  error: deleteConsentFormQuestionError,
} = creators('DELETE_CONSENT_FORM_QUESTION');
export const {
  watcher: getConsentFormCategoriesWatcher,
  success: getConsentFormCategoriesSuccess,
  error: getConsentFormCategoriesError,
} = creators('GET_CONSENT_FORM_CATEGORIES');
export const {
  watcher: getConsentFormListWatcher,
  success: getConsentFormListSuccess,
  error: getConsentFormListError,
} = creators('GET_CONSENT_FORM_LIST');
export const {
  watcher: getConsentFormQuestionDetailsWatcher,
  success: getConsentFormQuestionDetailsSuccess,
  error: getConsentFormQuestionDetailsError,
} = creators('GET_CONSENT_FORM_QUESTIONS_DETAILS');
