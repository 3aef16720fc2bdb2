import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  DirectPaymentRecord,
  NewPaymentAnswer,
  NewPaymentRequest,
  OnboardingAnswer,
  OnboardingRequest,
  PaymentStatusAnswer,
} from './types';

export const yottaDirectPaymentListingActionWatcher = load<
  { page: number; 'request-from': 'app' },
  ListOf<DirectPaymentRecord>
>()({
  stem: 'YOTTA_DIRECT_PAYMENT_LISTING',
  path: API_URL.YOTTA_DIRECT_PAYMENT_LIST,
  sendAs: 'query',
});
export const {
  watcher: yottaDirectPaymentListingWatcher,
  success: yottaDirectPaymentListingSuccess,
  error: yottaDirectPaymentListingError,
} = yottaDirectPaymentListingActionWatcher;

export const yottaGenerateOnboardingActionWatcher = load<OnboardingRequest, OnboardingAnswer>()({
  stem: 'YOTTA_GENERATE_ONBOARDING',
  path: API_URL.YOTTA_GENERATE_ONBOARDING,
});
export const {
  watcher: yottaGenerateOnboardingWatcher,
  success: yottaGenerateOnboardingSuccess,
  error: yottaGenerateOnboardingError,
} = yottaGenerateOnboardingActionWatcher;

export const yottaNewPaymentActionWatcher = change<NewPaymentRequest, NewPaymentAnswer>()({
  stem: 'YOTTA_NEW_PAYMENT',
  path: API_URL.YOTTA_NEW_PAYMENT,
  foundIn: 'your payments',
});
export const {
  watcher: yottaNewPaymentWatcher,
  success: yottaNewPaymentSuccess,
  error: yottaNewPaymentError,
} = yottaNewPaymentActionWatcher;

export const yottaCheckDirectPaymentStatusActionWatcher = load<{ elementId: Id }, PaymentStatusAnswer>()({
  stem: 'YOTTA_CHECK_DIRECT_PAYMENT_STATUS',
  path: API_URL.YOTTA_CHECK_DIRECT_PAYMENT_STATUS,
  // It is asked again and again while the user shows the code to a client.
  loader: false,
  failsSilently: true,
});
export const {
  watcher: yottaCheckDirectPaymentStatusWatcher,
  success: yottaCheckDirectPaymentStatusSuccess,
  error: yottaCheckDirectPaymentStatusError,
} = yottaCheckDirectPaymentStatusActionWatcher;
