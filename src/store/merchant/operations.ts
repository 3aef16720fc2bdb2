import { API_URL } from '@/constants/endpoints';
import { creators } from '../creators';
import { operation } from '../operation';
import type { CardReaderApplicationAnswer, CardReaderApplicationRequest } from './types';

export const getCardReaderApplicationActionWatcher = operation<
  CardReaderApplicationRequest,
  CardReaderApplicationAnswer
>()({
  stem: 'GET_CARD_READER_APPLICATION',
  path: API_URL.GET_CARD_READER_APPLICATION,
  keep: (data) => data.application,
});
export const {
  watcher: getCardReaderApplicationWatcher,
  success: getCardReaderApplicationSuccess,
  error: getCardReaderApplicationError,
} = getCardReaderApplicationActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: affilitionOrderListingWatcher,
  success: affilitionOrderListingSuccess,
  error: affilitionOrderListingError,
} = creators('AFFILIATION_ORDER_LISTING');
export const {
  watcher: affiliationPayoutRequestWatcher,
  success: affiliationPayoutRequestSuccess,
  error: affiliationPayoutRequestError,
} = creators('AFFILIATION_PAYOUT_REQUEST');
export const {
  watcher: affilitionPrescriptionOrderListingWatcher,
  success: affilitionPrescriptionOrderListingSuccess,
  error: affilitionPrescriptionOrderListingError,
} = creators('AFFILIATION_PRESCRIPTION_ORDER_LISTING');
export const {
  watcher: affilitionAmountWatcher,
  success: affiliationAmountSuccess,
  error: affiliationAmountError,
} = creators('AFFILIATION_TOTAL_AMOUNT');
export const {
  watcher: getCardReaderCompanyWatcher,
  success: getCardReaderCompanySuccess,
  error: getCardReaderCompanyError,
} = creators('GET_CARD_READER_COMPANIES');
export const {
  watcher: getCardReaderCompanyDetailWatcher,
  success: getCardReaderCompanyDetailSuccess,
  error: getCardReaderCompanyDetailError,
} = creators('GET_CARD_READER_COMPANY_DETAIL');
export const {
  watcher: getCardReaderDataWatcher,
  success: getCardReaderDataSuccess,
  error: getCardReaderDataError,
} = creators('GET_CARD_READER_DATA');
export const {
  watcher: saveCardReaderApplicationWatcher,
  success: saveCardReaderApplicationSuccess,
  error: saveCardReaderApplicationError,
} = creators('SAVE_CARD_READER_APPLICATION');
export const {
  watcher: yottaCheckDirectPaymentStatusWatcher,
  success: yottaCheckDirectPaymentStatusSuccess,
  error: yottaCheckDirectPaymentStatusError,
} = creators('YOTTA_CHECK_DIRECT_PAYMENT_STATUS');
export const {
  watcher: yottaDirectPaymentListingWatcher,
  success: yottaDirectPaymentListingSuccess,
  error: yottaDirectPaymentListingError,
} = creators('YOTTA_DIRECT_PAYMENT_LISTING');
export const {
  watcher: yottaGenerateOnboardingWatcher,
  success: yottaGenerateOnboardingSuccess,
  error: yottaGenerateOnboardingError,
} = creators('YOTTA_GENERATE_ONBOARDING');
export const {
  watcher: yottaNewPaymentWatcher,
  success: yottaNewPaymentSuccess,
  error: yottaNewPaymentError,
} = creators('YOTTA_NEW_PAYMENT');
