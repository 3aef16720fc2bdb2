import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { change, load } from '../operation';
import type {
  ArchiveDepositRequest,
  DepositListAnswer,
  DepositListRequest,
  DirectDepositSubmitRequest,
  PayoutListAnswer,
  PayoutListRequest,
} from './types';

export const directDepositListingActionWatcher = load<DepositListRequest, DepositListAnswer>()({
  stem: 'DIRECT_DEPOSIT_LISTING',
  path: API_URL.DIRECT_DEPOSIT_LIST,
});
export const {
  watcher: directDepositListingWatcher,
  success: directDepositListingSuccess,
  error: directDepositListingError,
} = directDepositListingActionWatcher;

export const directDepositSubmitActionWatcher = change<DirectDepositSubmitRequest>()({
  stem: 'DIRECT_DEPOSIT_SUBMIT',
  path: API_URL.DIRECT_DEPOSIT_SUBMIT,
  foundIn: 'your deposits',
});
export const {
  watcher: submitDirectDepositWatcher,
  success: submitDirectDepositSuccess,
  error: submitDirectDepositError,
} = directDepositSubmitActionWatcher;

export const resendDepositLinkActionWatcher = change<{ dir_dep_id: Id; type: 'direct_deposit' }>()({
  stem: 'RESEND_DIRECT_DEPOSIT_LINK',
  path: API_URL.RESEND_DIRECT_DEPOSIT_LINK,
});
export const {
  watcher: resendDirectDepositLinkWatcher,
  success: resendDirectDepositLinkSuccess,
  error: resendDirectDepositLinkError,
} = resendDepositLinkActionWatcher;

export const resendConsentFormDepositLinkActionWatcher = change<{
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

export const archiveDepositActionWatcher = change<ArchiveDepositRequest>()({
  stem: 'ARCHIVE_DIRECT_DEPOSIT',
  path: API_URL.ARCHIVE_DEPOSIT,
});
export const {
  watcher: archiveDepositWatcher,
  success: archiveDepositSuccess,
  error: archiveDepositError,
} = archiveDepositActionWatcher;

export const payoutListingActionWatcher = load<PayoutListRequest, PayoutListAnswer>()({
  stem: 'PAYOUT_LISTING',
  path: API_URL.PAYOUT_LIST,
});
export const {
  watcher: payoutListingWatcher,
  success: payoutListingSuccess,
  error: payoutListingError,
} = payoutListingActionWatcher;
