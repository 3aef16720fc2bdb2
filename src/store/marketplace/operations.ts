import { creators } from '../creators';

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: cpdServiceContactWatcher,
  success: cpdServiceContactSuccess,
  error: cpdServiceContactError,
} = creators('CPD_SERVICE_CONTACT');
export const {
  watcher: cpdServiceFetchWatcher,
  success: cpdServiceFetchSuccess,
  error: cpdServiceFetchError,
} = creators('CPD_SERVICE_FETCH');
export const {
  watcher: cpdServiceListingWatcher,
  success: cpdServiceListingSuccess,
  error: cpdServiceListingError,
} = creators('CPD_SERVICE_LISTING');
export const {
  watcher: deleteReviewWatcher,
  success: deleteReviewSuccess,
  error: deleteReviewError,
} = creators('DELETE_REVIEW');
export const {
  watcher: insuranceContactWatcher,
  success: insuranceContactSuccess,
  error: insuranceContactError,
} = creators('INSURANCE_CONTACT');
export const {
  watcher: insuranceFetchWatcher,
  success: insuranceFetchSuccess,
  error: insuranceFetchError,
} = creators('INSURANCE_FETCH');
export const {
  watcher: insuranceListingWatcher,
  success: insuranceListingSuccess,
  error: insuranceListingError,
} = creators('INSURANCE_LISTING');
export const {
  watcher: reviewListingWatcher,
  success: reviewListingSuccess,
  error: reviewListingError,
} = creators('REVIEW_LISTING');
export const {
  watcher: sharpServiceContactWatcher,
  success: sharpServiceContactSuccess,
  error: sharpServiceContactError,
} = creators('SHARP_SERVICE_CONTACT');
export const {
  watcher: sharpServiceFetchWatcher,
  success: sharpServiceFetchSuccess,
  error: sharpServiceFetchError,
} = creators('SHARP_SERVICE_FETCH');
export const {
  watcher: sharpServiceListingWatcher,
  success: sharpServiceListingSuccess,
  error: sharpServiceListingError,
} = creators('SHARP_SERVICE_LISTING');
export const {
  watcher: socialMediaContactWatcher,
  success: socialMediaContactSuccess,
  error: socialMediaContactError,
} = creators('SOCIAL_MEDIA_CONTACT');
export const {
  watcher: submitReviewWatcher,
  success: submitReviewSuccess,
  error: submitReviewError,
} = creators('SUBMIT_REVIEW');
export const {
  watcher: trainingCategoryListingWatcher,
  success: trainingCategoryListingSuccess,
  error: trainingCategoryListingError,
} = creators('TRAINING_CATEGORY_LISTING');
export const {
  watcher: trainingContactWatcher,
  success: trainingContactSuccess,
  error: trainingContactError,
} = creators('TRAINING_CONTACT');
export const {
  watcher: trainingFetchWatcher,
  success: trainingFetchSuccess,
  error: trainingFetchError,
} = creators('TRAINING_FETCH');
export const {
  watcher: trainingInquiryFetchWatcher,
  success: trainingInquiryFetchSuccess,
  error: trainingInquiryFetchError,
} = creators('TRAINING_INQUIRY_FETCH');
export const {
  watcher: trainingInquiryListingWatcher,
  success: trainingInquiryListingSuccess,
  error: trainingInquiryListingError,
} = creators('TRAINING_INQUIRY_LISTING');
export const {
  watcher: trainingInquirySendMessageWatcher,
  success: trainingInquirySendMessageSuccess,
  error: trainingInquirySendMessageError,
} = creators('TRAINING_INQUIRY_SEND_MESSAGE');
export const {
  watcher: trainingListingWatcher,
  success: trainingListingSuccess,
  error: trainingListingError,
} = creators('TRAINING_LISTING');
