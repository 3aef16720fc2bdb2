import { API_URL } from '@/constants/endpoints';
import { keepUser } from '../accounts/getProfile';
import type { UserAnswer } from '../accounts/types';
import { ActionTypes } from '../ActionTypes';
import { creators, plain } from '../creators';
import { operation } from '../operation';

export const productPrescriptionRequestsSearchChange = plain<string>(ActionTypes.PRODUCT_PRESCRIPTION_SEARCH_CHANGE);
export const prescriptionRequestsSearchChange = plain<string>(ActionTypes.PRESCRIPTION_REQUESTS_SEARCH_CHANGE);

export const changeVerificationCodeActionWatcher = operation<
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

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: createPrescriptionRequestWatcher,
  success: createPrescriptionRequestSuccess,
  error: createPrescriptionRequestError,
} = creators('CREATE_PRESCRIPTION_REQUEST');
export const {
  watcher: deleteConsentFormWatcher,
  success: deleteConsentFormSuccess,
  error: deleteConsentFormError,
} = creators('DELETE_CONSENT_FORM');
export const {
  watcher: paidPrescriptionFeesListingWatcher,
  success: paidPrescriptionFeesListingSuccess,
  error: paidPrescriptionFeesListingError,
} = creators('PAID_PRESCRIPTION_FEES_LISTING');
export const {
  watcher: pharmacyQuestionsWatcher,
  success: pharmacyQuestionsSuccess,
  error: pharmacyQuestionsError,
} = creators('PHARMACY_QUESTIONS');
export const {
  watcher: prescriptionFeesWatcher,
  success: prescriptionFeesSuccess,
  error: prescriptionFeesError,
} = creators('PRESCRIPTION_FEES');
export const {
  watcher: prescriptionRequestsArchiveWatcher,
  success: prescriptionRequestsArchiveSuccess,
  error: prescriptionRequestsArchiveError,
} = creators('PRESCRIPTION_REQUESTS_ARCHIVE');
export const {
  watcher: prescriptionRequestsListWatcher,
  success: prescriptionRequestsListSuccess,
  error: prescriptionRequestsListError,
} = creators('PRESCRIPTION_REQUESTS_LIST');
export const {
  watcher: prescriptionRequestsUnarchiveWatcher,
  success: prescriptionRequestsUnarchiveSuccess,
  error: prescriptionRequestsUnarchiveError,
} = creators('PRESCRIPTION_REQUESTS_UNARCHIVE');
export const {
  watcher: prescriptionRequestDetailsWatcher,
  success: prescriptionRequestDetailsSuccess,
  error: prescriptionRequestDetailsError,
} = creators('PRESCRIPTION_REQUEST_DETAILS');
export const {
  watcher: prescriptionRequestPaymentReminderWatcher,
  success: prescriptionRequestPaymentReminderSuccess,
  error: prescriptionRequestPaymentReminderError,
} = creators('PRESCRIPTION_REQUEST_PAYMENT_REMINDER');
export const {
  watcher: prescriptionRerequestNotifyWatcher,
  success: prescriptionRerequestNotifySuccess,
  error: prescriptionRerequestNotifyError,
} = creators('PRESCRIPTION_REREQUEST_NOTIFY');
export const {
  watcher: prescriptionVerificationCodeWatcher,
  success: prescriptionVerificationCodeSuccess,
  error: prescriptionVerificationCodeError,
} = creators('PRESCRIPTION_VERIFICATION_CODE');
export const {
  watcher: productPrescriptionRejectWatcher,
  success: productPrescriptionRejectSuccess,
  error: productPrescriptionRejectError,
} = creators('PRODUCT_PRESCRIPTION_REJECT');
export const {
  watcher: productPrescriptionRequestWatcher,
  success: productPrescriptionRequestSuccess,
  error: productPrescriptionRequestError,
} = creators('PRODUCT_PRESCRIPTION_REQUEST');
export const {
  watcher: productPrescriptionRequestsListWatcher,
  success: productPrescriptionRequestsListSuccess,
  error: productPrescriptionRequestsListError,
} = creators('PRODUCT_PRESCRIPTION_REQUESTS_LIST');
export const {
  watcher: refundPrescriptionFeesWatcher,
  success: refundPrescriptionFeesSuccess,
  error: refundPrescriptionFeesError,
} = creators('REFUND_PRESCRIPTION_FEES');
