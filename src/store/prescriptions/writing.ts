/*
 * Defines the requests that create prescription requests, remove uploaded forms, fetch pharmacy
 * questions and handle the verification code. Each definition yields three action creators:
 * dispatching the watcher makes the request worker send the request, and the success and error
 * creators carry the outcome to the store. Whether a request is a `change` or a `load` matters:
 * changes run to their end, while a newer load replaces an older one of the same asker.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { keepUser } from '../accounts/getProfile';
import type { UserAnswer } from '../accounts/types';
import { change, load } from '../operation';
import type {
  CreatePrescriptionRequestRecord,
  PharmacyQuestionRecord,
  ProductPrescriptionRequestRecord,
} from './types';

/**
 * `sendAs` is worked out per payload just before sending. A payload with a non-empty
 * `request-from` becomes form data; without that key it is posted as plain JSON.
 */
export const productPrescriptionRequestActionWatcher = change<ProductPrescriptionRequestRecord>()({
  stem: 'PRODUCT_PRESCRIPTION_REQUEST',
  path: API_URL.PRODUCT_PRESCRIPTION_REQUEST,
  foundIn: 'your prescription requests',
  // Only the request form, which names itself, has files to send.
  sendAs: (request) => (request['request-from'] ? 'multipart' : 'json'),
});
export const {
  watcher: productPrescriptionRequestWatcher,
  success: productPrescriptionRequestSuccess,
  error: productPrescriptionRequestError,
} = productPrescriptionRequestActionWatcher;

/** Removes a file that was uploaded with a request; `elementId` is its `mcf_id`. */
export const deleteConsentFormActionWatcher = change<{ elementId: Id }>()({
  stem: 'DELETE_CONSENT_FORM',
  path: API_URL.DELETE_UPLOADED_CONSENT_FORM,
});
export const {
  watcher: deleteConsentFormWatcher,
  success: deleteConsentFormSuccess,
  error: deleteConsentFormError,
} = deleteConsentFormActionWatcher;

/**
 * Asking for ids [1] and then for [1, 2] before the first answer arrives leaves only the second in
 * force. `questions` is optional, so callers must cope with its absence.
 */
export const pharmacyQuestionsActionWatcher = load<{ ids: Id[] }, { questions?: PharmacyQuestionRecord[] }>()({
  stem: 'PHARMACY_QUESTIONS',
  path: API_URL.PHARMACY_QUESTIONS,
});
export const {
  watcher: pharmacyQuestionsWatcher,
  success: pharmacyQuestionsSuccess,
  error: pharmacyQuestionsError,
} = pharmacyQuestionsActionWatcher;

export const createPrescriptionRequestActionWatcher = change<CreatePrescriptionRequestRecord>()({
  stem: 'CREATE_PRESCRIPTION_REQUEST',
  path: API_URL.CREATE_PRESCRIPTION_REQUEST,
  foundIn: 'your prescriptions',
});
export const {
  watcher: createPrescriptionRequestWatcher,
  success: createPrescriptionRequestSuccess,
  error: createPrescriptionRequestError,
} = createPrescriptionRequestActionWatcher;

/**
 * As a load, it can be sent a second time for one dispatch: if another screen covers its own
 * meanwhile, the worker repeats it on return.
 */
export const prescriptionVerificationCodeActionWatcher = load<object>()({
  stem: 'PRESCRIPTION_VERIFICATION_CODE',
  path: API_URL.PRESCRIPTION_VERIFICATION_CODE,
});
export const {
  watcher: prescriptionVerificationCodeWatcher,
  success: prescriptionVerificationCodeSuccess,
  error: prescriptionVerificationCodeError,
} = prescriptionVerificationCodeActionWatcher;

/**
 * The worker waits for `keepUser` before it calls the caller back, so the caller hears of the new
 * code only after the user in the answer has been dealt with.
 */
export const changeVerificationCodeActionWatcher = change<
  { 'verification-code': string; 'existing-verification-code': string },
  UserAnswer
>()({
  stem: 'CHANGE_VERIFICATION_CODE',
  path: API_URL.CHANGE_VERIFICATION_CODE,
  onSuccess: keepUser,
});
export const {
  watcher: changeVerificationCodeWatcher,
  success: changeVerificationCodeSuccess,
  error: changeVerificationCodeError,
} = changeVerificationCodeActionWatcher;
