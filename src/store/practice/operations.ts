import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import { ActionTypes } from '../ActionTypes';
import { creators, plain } from '../creators';
import { operation } from '../operation';
import type { ClinicListRequest, ClinicRecord } from './types';

export const allClinicActionWatcher = operation<ClinicListRequest | undefined, ListOf<ClinicRecord>>()({
  stem: 'ALL_CLINIC',
  path: API_URL.CLINICS_LIST,
  body: (query) => ({ ...query, limit: -1, 'request-from': 'filter-clinics' }),
  loader: false,
  // It follows a clinic's save, after which another screen takes the focus.
  survivesFocus: true,
  keep: (data) => data.elements,
});
export const { watcher: allClinicWatcher, success: allClinicSuccess, error: allClinicError } = allClinicActionWatcher;

export const treatmentSelectionSuccess = plain<object>(ActionTypes.TREATMENT_SELECTION_SUCCESS);

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: addConsentFormQuestionsWatcher,
  success: addConsentFormQuestionsSuccess,
  error: addConsentFormQuestionsError,
} = creators('ADD_CONSENT_FORM_QUESTION');
export const {
  watcher: aftercareTemplateDeleteWatcher,
  success: aftercareTemplateDeleteSuccess,
  error: aftercareTemplateDeleteError,
} = creators('AFTERCARE_TEMPLATE_DELETE');
export const {
  watcher: aftercareTemplateForwardWatcher,
  success: aftercareTemplateForwardSuccess,
  error: aftercareTemplateForwardError,
} = creators('AFTERCARE_TEMPLATE_FORWARD');
export const {
  watcher: aftercareTemplateListingWatcher,
  success: aftercareTemplateListingSuccess,
  error: aftercareTemplateListingError,
} = creators('AFTERCARE_TEMPLATE_LISTING');
export const {
  watcher: aftercareTemplateSaveWatcher,
  success: aftercareTemplateSaveSuccess,
  error: aftercareTemplateSaveError,
} = creators('AFTERCARE_TEMPLATE_SAVE');
export const {
  watcher: clinicDeleteWatcher,
  success: clinicDeleteSuccess,
  error: clinicDeleteError,
} = creators('CLINIC_DELETE');
export const {
  watcher: clinicDetailWatcher,
  success: clinicDetailSuccess,
  error: clinicDetailError,
} = creators('CLINIC_DETAIL');
export const {
  watcher: clinicListingWatcher,
  success: clinicListingSuccess,
  error: clinicListingError,
} = creators('CLINIC_LISTING');
export const {
  watcher: clinicRemoveImageWatcher,
  success: clinicRemoveImageSuccess,
  error: clinicRemoveImageError,
} = creators('CLINIC_REMOVE_IMAGE');
export const {
  watcher: clinicSaveWatcher,
  success: clinicSaveSuccess,
  error: clinicSaveError,
} = creators('CLINIC_SAVE');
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
  watcher: defaultTreatmentWatcher,
  success: defaultTreatmentSuccess,
  error: defaultTreatmentError,
} = creators('DEFAULT_TREATMENT');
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
export const {
  watcher: getTreatmentTimingsWatcher,
  success: getTreatmentTimingsSuccess,
  error: getTreatmentTimingsError,
} = creators('GET_TREATMENT_TIMINGS');
export const {
  watcher: listTreatmentsWatcher,
  success: listTreatmentsSuccess,
  error: listTreatmentsError,
} = creators('LIST_TREATMENTS');
export const {
  watcher: saveTreatmentWatcher,
  success: saveTreatmentSuccess,
  error: saveTreatmentError,
} = creators('SAVE_TREATMENT');
export const {
  watcher: treatmentDeleteWatcher,
  success: treatmentDeleteSuccess,
  error: treatmentDeleteError,
} = creators('TREATMENT_DELETE');
export const {
  watcher: treatmentListWatcher,
  success: treatmentListSuccess,
  error: treatmentListError,
} = creators('TREATMENT_LIST');
export const {
  watcher: treatmentUpdateWatcher,
  success: treatmentUpdateSuccess,
  error: treatmentUpdateError,
} = creators('TREATMENT_UPDATE');
