/*
 * Declares the requests for consent form templates, their categories and the settings that decide
 * which fields a filled form shows. Loads fetch the lists, one template and the settings; changes
 * save, switch and delete templates and store the settings. None of the changes asks for a fresh
 * list afterwards, so a screen that needs one must dispatch the load itself. Several exported
 * action names differ slightly from the name of the declaration they come from.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { type ElementOf, type Empty, listOf } from '@/services/envelope';
import { asApp } from '../bodies';
import { change, load } from '../operation';
import type {
  ConsentFormCategory,
  ConsentFormTemplateList,
  ConsentFormTemplateQuery,
  ConsentFormTemplateRecord,
  ConsentFormTemplateSavePayload,
  FormSetting,
  FormSettingsSavePayload,
} from './templateTypes';

/**
 * The payload for a request that needs nothing but the template's id.
 */
type OneTemplate = { elementId: Id };

export const getConsentFormCategoriesActionWatcher = load<{ limit: -1 }, { elements: ConsentFormCategory[] }>()({
  stem: 'GET_CONSENT_FORM_CATEGORIES',
  path: API_URL.GET_CONSENT_FORM_CATEGORIES,
  loader: false,
  // The list asks once, for the editor, which may take the focus before the answer is there.
  survivesFocus: true,
  // Stores the categories as a plain array. The editor can therefore find them in the store even
  // if it opened while the request was still running.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: getConsentFormCategoriesWatcher,
  success: getConsentFormCategoriesSuccess,
  error: getConsentFormCategoriesError,
} = getConsentFormCategoriesActionWatcher;

/** Despite its name, it lists the templates. */
export const getFilledConsentsFormListActionWatcher = load<ConsentFormTemplateQuery, ConsentFormTemplateList>()({
  stem: 'GET_CONSENT_FORM_LIST',
  path: API_URL.GET_CONSENT_FORM_LIST,
  body: asApp,
});
/**
 * These drop the "Filled" of the declaration above and match its stem, `GET_CONSENT_FORM_LIST`.
 */
export const {
  watcher: getConsentFormListWatcher,
  success: getConsentFormListSuccess,
  error: getConsentFormListError,
} = getFilledConsentsFormListActionWatcher;

/**
 * The requester finds the template under `element`. Its `questions` may be missing, null or
 * contain null entries, so they need filling in before they are edited.
 */
export const getConsentFormQuestionsDetailsActionWatcher = load<OneTemplate, ElementOf<ConsentFormTemplateRecord>>()({
  stem: 'GET_CONSENT_FORM_QUESTIONS_DETAILS',
  path: API_URL.GET_CONSENT_FORM_QUESTIONS_DETAILS,
});
export const {
  watcher: getConsentFormQuestionDetailsWatcher,
  success: getConsentFormQuestionDetailsSuccess,
  error: getConsentFormQuestionDetailsError,
} = getConsentFormQuestionsDetailsActionWatcher;

/** Saves a whole template, new or changed. */
export const addConsentFormQuestionActionWatcher = change<ConsentFormTemplateSavePayload>()({
  stem: 'ADD_CONSENT_FORM_QUESTION',
  path: API_URL.ADD_CONSENT_FORM_QUESTION,
  foundIn: 'your consent form templates',
});
/**
 * The actions say "Questions" where the declaration says "Question"; imports have to follow the
 * spelling here.
 */
export const {
  watcher: addConsentFormQuestionsWatcher,
  success: addConsentFormQuestionsSuccess,
  error: addConsentFormQuestionsError,
} = addConsentFormQuestionActionWatcher;

/** The request names no status: the server switches to the other one. */
export const consentFormStatusActionWatcher = change<OneTemplate, ElementOf<ConsentFormTemplateRecord>>()({
  stem: 'CONSENT_FORM_STATUS',
  path: API_URL.CONSENT_FORM_STATUS,
  body: asApp,
});
/**
 * Since the request only flips the status, sending it twice brings the template back to where it
 * was. The answer carries the template, so its new status can be read from `element`.
 */
export const {
  watcher: consentFormStatusWatcher,
  success: consentFormStatusSuccess,
  error: consentFormStatusError,
} = consentFormStatusActionWatcher;

/**
 * Removes a whole template by its id, not a single question; questions are changed by saving the
 * template with a new list.
 */
export const deleteConsentFormQuestionActionWatcher = change<OneTemplate>()({
  stem: 'DELETE_CONSENT_FORM_QUESTION',
  path: API_URL.DELETE_CONSENT_FORM_QUESTION,
});
export const {
  watcher: deleteConsentFormQuestionWatcher,
  success: deleteConsentFormQuestionSuccess,
  error: deleteConsentFormQuestionError,
} = deleteConsentFormQuestionActionWatcher;

export const getCustomizeConsentFormActionWatcher = load<Empty, { elements: FormSetting[] }>()({
  stem: 'CUSTOMIZE_CONSENT_FORM_GET',
  path: API_URL.CUSTOMIZE_CONSENT_FORM_GET,
  // `useFieldsData` reads these rows back from the store inside its success callback and loops
  // over them, so they must be a plain array and be stored before that callback runs.
  keep: (data) => listOf(data).elements,
});
export const {
  watcher: getCustomizeConsentFormWatcher,
  success: getCustomizeConsentFormSuccess,
  error: getCustomizeConsentFormError,
} = getCustomizeConsentFormActionWatcher;

/**
 * The payload maps each setting's name to its value, unlike the load, which gives a list of rows.
 * A screen that has already taken its settings through `useFieldsData` keeps its old copy until it
 * calls `load` again.
 */
export const saveCustomizeConsentFormActionWatcher = change<FormSettingsSavePayload>()({
  stem: 'CUSTOMIZE_CONSENT_FORM_SAVE',
  path: API_URL.CUSTOMIZE_CONSENT_FORM_SAVE,
});
export const {
  watcher: saveCustomizeConsentFormWatcher,
  success: saveCustomizeConsentFormSuccess,
  error: saveCustomizeConsentFormError,
} = saveCustomizeConsentFormActionWatcher;
