import { API_URL } from '@/constants/endpoints';
import { type Id, isOn } from '@/constants/values';
import type { ElementOf, Empty, ListOf } from '@/services/envelope';
import { asApp } from '../bodies';
import type { ClientRecord } from '../clients/types';
import { change, load } from '../operation';
import type { ConsentFormTemplateList, ConsentFormTemplateQuery } from '../practice/templateTypes';
import type {
  ConsentFormHistoryEntry,
  ConsentFormImageUploadPayload,
  ConsentFormSavePayload,
  ConsentFormSendToClientPayload,
  FilledConsentFormListItem,
  FilledConsentFormQuery,
  FilledConsentFormRecord,
  ForwardFilledConsentFormRequest,
  UploadedImages,
} from './types';

type OneForm = { elementId: Id };

export const allClientActionWatcher = load<Empty, ListOf<ClientRecord>>()({
  stem: 'ALL_CLIENT',
  path: API_URL.GET_CLIENT_LIST,
  body: (query) => ({ ...query, limit: -1, 'request-from': 'filter-clients' }),
  loader: false,
  keep: (data) => data.elements,
});
export const { watcher: allClientWatcher, success: allClientSuccess, error: allClientError } = allClientActionWatcher;

/** The templates that can be filled, or those of `form_ids`. */
export const getConsentFormsActionWatcher = load<ConsentFormTemplateQuery, ConsentFormTemplateList>()({
  stem: 'GET_CONSENT_FORMS',
  path: API_URL.GET_CONSENT_FORMS,
});
export const {
  watcher: getConsentFormsWatcher,
  success: getConsentFormsSuccess,
  error: getConsentFormsError,
} = getConsentFormsActionWatcher;

/** Saves the record. Its pictures follow in an upload, under the id that comes back. */
export const saveConsentFormDetailsActionWatcher = change<ConsentFormSavePayload, ElementOf<OneForm>>()({
  stem: 'SAVE_CONSENT_FORM_DETAILS',
  path: API_URL.SAVE_CONSENT_FORM,
  // Its pictures have not followed. A record that has its id is not made twice.
  foundIn: ({ elementId, duplicate_element }) =>
    (!isOn(elementId) || !!duplicate_element) &&
    "the client's consent forms, where it would lack its signatures and photographs,",
  keep: (data) => data,
  // A client who was typed in has joined the directory.
  afterwards: (payload) => (isOn(payload.client_id) ? undefined : allClientWatcher({})),
});
export const {
  watcher: saveConsentFormDetailsWatcher,
  success: saveConsentFormDetailsSuccess,
  error: saveConsentFormDetailsError,
} = saveConsentFormDetailsActionWatcher;

export const consentFormUploadImagesActionWatcher = change<
  ConsentFormImageUploadPayload,
  Partial<ElementOf<UploadedImages>>
>()({
  stem: 'CONSENT_FORM_UPLOAD_IMAGES',
  path: API_URL.CONSENT_FORM_UPLOAD_IMAGE,
  foundIn: false,
});
export const {
  watcher: consentFormImageUploadWatcher,
  success: consentFormImageUploadSuccess,
  error: consentFormImageUploadError,
} = consentFormUploadImagesActionWatcher;

export const getFilledConsentsFormsActionWatcher = load<FilledConsentFormQuery, ListOf<FilledConsentFormListItem>>()({
  stem: 'GET_FILLED_CONSENT_FORMS',
  path: API_URL.GET_FILLED_CONSENT_FORMS,
});
export const {
  watcher: getFilledConsentFormsWatcher,
  success: getFilledConsentFormsSuccess,
  error: getFilledConsentFormsError,
} = getFilledConsentsFormsActionWatcher;

export const getConsentFormDetailsActionWatcher = load<OneForm, ElementOf<FilledConsentFormRecord>>()({
  stem: 'GET_CONSENT_FORM_DETAILS',
  path: API_URL.GET_CONSENT_FORM_DETAILS,
});
export const {
  watcher: getConsentFormDetailsWatcher,
  success: getConsentFormDetailsSuccess,
  error: getConsentFormDetailsError,
} = getConsentFormDetailsActionWatcher;

export const sendConsentFormToClientActionWatcher = change<ConsentFormSendToClientPayload>()({
  stem: 'CONSENT_FORM_SUBMIT_TO_CLIENT',
  path: API_URL.CONSENT_FORM_SUBMIT_TO_CLIENT,
  foundIn: 'Sent Consent Forms',
});
export const {
  watcher: sendConsentFormToClientWatcher,
  success: sendConsentFormToClientSuccess,
  error: sendConsentFormToClientError,
} = sendConsentFormToClientActionWatcher;

export const deleteFilledConsentFormsActionWatcher = change<OneForm>()({
  stem: 'DELETE_FILLED_CONSENT_FORM',
  path: API_URL.DELETE_FILLED_CONSENT_FORM,
  body: asApp,
});
export const {
  watcher: deleteFilledConsentFormsWatcher,
  success: deleteFilledConsentFormsSuccess,
  error: deleteFilledConsentFormsError,
} = deleteFilledConsentFormsActionWatcher;

export const forwardFilledConsentFormActionWatcher = change<ForwardFilledConsentFormRequest>()({
  stem: 'FORWARD_FILLED_CONSENT_FORM',
  path: API_URL.FORWARD_FILLED_CONSENT_FORM,
  body: asApp,
});
export const {
  watcher: forwardFilledConsentFormWatcher,
  success: forwardFilledConsentFormSuccess,
  error: forwardFilledConsentFormError,
} = forwardFilledConsentFormActionWatcher;

export const sendConsentFormAftercaresActionWatcher = change<OneForm>()({
  stem: 'SEND_CONSENT_FORM_AFTERCARES',
  path: API_URL.SEND_CONSENT_FORM_AFTERCARES,
  body: asApp,
});
export const {
  watcher: sendConsentFormAftercaresWatcher,
  success: sendConsentFormAftercaresSuccess,
  error: sendConsentFormAftercaresError,
} = sendConsentFormAftercaresActionWatcher;

export const getConsentFormHistoryActionWatcher = load<OneForm, { updates?: ConsentFormHistoryEntry[] | null }>()({
  stem: 'GET_CONSENT_FORM_HISTORY',
  path: API_URL.GET_CONSENT_FORM_HISTORY,
});
export const {
  watcher: getConsentFormHistoryWatcher,
  success: getConsentFormHistorySuccess,
  error: getConsentFormHistoryError,
} = getConsentFormHistoryActionWatcher;
