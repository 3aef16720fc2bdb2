import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { creators } from '../creators';
import { operation } from '../operation';

export const resendConsentFormDepositLinkActionWatcher = operation<{
  elementId: Id;
  type: 'consent_form';
  'request-from'?: 'calendar';
}>()({
  stem: 'RESEND_CONSENT_FORM_DEPOSIT_LINK',
  path: API_URL.RESEND_CONSENT_FORM_DEPOSIT_LINK,
});
export const {
  watcher: resendConsentFormDepositLinkWatcher,
  success: resendConsentFormDepositLinkSuccess,
  error: resendConsentFormDepositLinkError,
} = resendConsentFormDepositLinkActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: archiveDepositWatcher,
  success: archiveDepositSuccess,
  error: archiveDepositError,
} = creators('ARCHIVE_DIRECT_DEPOSIT');
export const {
  watcher: directDepositListingWatcher,
  success: directDepositListingSuccess,
  error: directDepositListingError,
} = creators('DIRECT_DEPOSIT_LISTING');
export const {
  watcher: submitDirectDepositWatcher,
  success: submitDirectDepositSuccess,
  error: submitDirectDepositError,
} = creators('DIRECT_DEPOSIT_SUBMIT');
export const {
  watcher: discountCodeDeleteWatcher,
  success: discountCodeDeleteSuccess,
  error: discountCodeDeleteError,
} = creators('DISCOUNT_CODE_DELETE');
export const {
  watcher: clientSubscriptionCancelWatcher,
  success: clientSubscriptionCancelSuccess,
  error: clientSubscriptionCancelError,
} = creators('GET_CLIENT_SUBSCRIPTION_CANCEL');
export const {
  watcher: clientSubscriptionIntervalWatcher,
  success: clientSubscriptionIntervalSuccess,
  error: clientSubscriptionIntervalError,
} = creators('GET_CLIENT_SUBSCRIPTION_INTERVALS');
export const {
  watcher: clientSubscriptionListWatcher,
  success: clientSubscriptionListSuccess,
  error: clientSubscriptionListError,
} = creators('GET_CLIENT_SUBSCRIPTION_LIST');
export const {
  watcher: clientSubscriptionPaymentsWatcher,
  success: clientSubscriptionPaymentsSuccess,
  error: clientSubscriptionPaymentsError,
} = creators('GET_CLIENT_SUBSCRIPTION_PAYMENTS');
export const {
  watcher: clientSubscriptionSendWatcher,
  success: clientSubscriptionSendSuccess,
  error: clientSubscriptionSendError,
} = creators('GET_CLIENT_SUBSCRIPTION_SEND');
export const {
  watcher: payoutListingWatcher,
  success: payoutListingSuccess,
  error: payoutListingError,
} = creators('PAYOUT_LISTING');
export const {
  watcher: discountCodeListingWatcher,
  success: discountCodeListingSuccess,
  error: discountCodeListingError,
} = creators('PRACTITIONER_DISCOUNT_CODE_LISTING');
export const {
  watcher: discountCodeSaveWatcher,
  success: discountCodeSaveSuccess,
  error: discountCodeSaveError,
} = creators('PRACTITIONER_DISCOUNT_CODE_SAVE');
export const {
  watcher: resendDirectDepositLinkWatcher,
  success: resendDirectDepositLinkSuccess,
  error: resendDirectDepositLinkError,
} = creators('RESEND_DIRECT_DEPOSIT_LINK');
