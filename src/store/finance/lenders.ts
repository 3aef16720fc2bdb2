import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  FinanceLenderAnswer,
  FinanceLenderEnquiry,
  FinanceLenderRecord,
  FinanceLinkRequest,
  FinanceRequest,
  LoanSettingsSubmission,
} from './types';

/** An accepted change may come without any `data`. */
type Accepted = Partial<ListOf<unknown>> | undefined;

export const financeLenderListingActionWatcher = load<{ page: number }, ListOf<FinanceLenderRecord>>()({
  stem: 'FINANCE_LENDER_LISTING',
  path: API_URL.FINANCE_LENDER_LIST,
  keep: (data) => data?.elements,
});
export const {
  watcher: financeLenderListingWatcher,
  success: financeLenderListingSuccess,
  error: financeLenderListingError,
} = financeLenderListingActionWatcher;

/** Always asked with `elementId` 0: the server chooses the lender. */
export const financeLenderFetchActionWatcher = load<{ elementId: Id }, FinanceLenderAnswer>()({
  stem: 'FINANCE_LENDER_FETCH',
  path: API_URL.FINANCE_LENDER_DETAILS,
  keep: (data) => data,
});
export const {
  watcher: financeLenderFetchWatcher,
  success: financeLenderFetchSuccess,
  error: financeLenderFetchError,
} = financeLenderFetchActionWatcher;

export const financeLenderContactActionWatcher = change<FinanceLenderEnquiry>()({
  stem: 'FINANCE_LENDER_CONTACT',
  path: API_URL.FINANCE_LENDER_CONTACT,
});
export const {
  watcher: financeLenderContactWatcher,
  success: financeLenderContactSuccess,
  error: financeLenderContactError,
} = financeLenderContactActionWatcher;

/** No order is listed until the client has applied. */
const ASK_CLIENT = 'Please ask your client whether it has arrived before you try again.';

export const financeLenderSendToClientActionWatcher = change<FinanceLinkRequest>()({
  stem: 'FINANCE_LENDER_SEND_TO_CLIENT',
  path: API_URL.FINANCE_LENDER_SEND_TO_CLIENT,
  advice: ASK_CLIENT,
});
export const {
  watcher: financeLenderSendToClientWatcher,
  success: financeLenderSendToClientSuccess,
  error: financeLenderSendToClientError,
} = financeLenderSendToClientActionWatcher;

export const financeRequestActionWatcher = change<FinanceRequest, Accepted>()({
  stem: 'FINANCE_REQUEST',
  path: API_URL.FINANCE_REQUEST,
  advice: ASK_CLIENT,
});
export const {
  watcher: financeRequestWatcher,
  success: financeRequestSuccess,
  error: financeRequestError,
} = financeRequestActionWatcher;

export const lsSubmitActionWatcher = change<LoanSettingsSubmission, Accepted>()({
  stem: 'LS_SUBMIT',
  path: API_URL.LS_SUBMIT,
  sendAs: 'multipart',
});
export const { watcher: lsSubmitWatcher, success: lsSubmitSuccess, error: lsSubmitError } = lsSubmitActionWatcher;
