import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import { creators } from '../creators';
import { operation } from '../operation';

export const sendFinanceEmailActionWatcher = operation<object, Partial<ListOf<unknown>>>()({
  stem: 'SEND_FINANCE_EMAIL',
  path: API_URL.SEND_FINANCE_EMAIL,
  keep: (data) => data?.elements,
});
export const {
  watcher: sendFinanceEmailWatcher,
  success: sendFinanceEmailSuccess,
  error: sendFinanceEmailError,
} = sendFinanceEmailActionWatcher;

export const onboardLoanSettingsActionWatcher = operation<object>()({
  stem: 'ONBOARD_LOAN_SETTINGS',
  path: API_URL.ONBOARD_LOAN_SETTINGS,
  sendAs: 'multipart',
  keep: (_, reply) => reply,
});
export const {
  watcher: onboardLoanSettingsWatcher,
  success: onboardLoanSettingsSuccess,
  error: onboardLoanSettingsError,
} = onboardLoanSettingsActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: financeLenderContactWatcher,
  success: financeLenderContactSuccess,
  error: financeLenderContactError,
} = creators('FINANCE_LENDER_CONTACT');
export const {
  watcher: financeLenderFetchWatcher,
  success: financeLenderFetchSuccess,
  error: financeLenderFetchError,
} = creators('FINANCE_LENDER_FETCH');
export const {
  watcher: financeLenderListingWatcher,
  success: financeLenderListingSuccess,
  error: financeLenderListingError,
} = creators('FINANCE_LENDER_LISTING');
export const {
  watcher: financeLenderSendToClientWatcher,
  success: financeLenderSendToClientSuccess,
  error: financeLenderSendToClientError,
} = creators('FINANCE_LENDER_SEND_TO_CLIENT');
export const {
  watcher: financeOrderCancelWatcher,
  success: financeOrderCancelSuccess,
  error: financeOrderCancelError,
} = creators('FINANCE_ORDER_CANCEL');
export const {
  watcher: financeOrderConfirmWatcher,
  success: financeOrderConfirmSuccess,
  error: financeOrderConfirmError,
} = creators('FINANCE_ORDER_CONFIRM');
export const {
  watcher: financeOrderFetchWatcher,
  success: financeOrderFetchSuccess,
  error: financeOrderFetchError,
} = creators('FINANCE_ORDER_FETCH');
export const {
  watcher: financeOrderGetTotalInfoWatcher,
  success: financeOrderGetTotalInfoSuccess,
  error: financeOrderGetTotalInfoError,
} = creators('FINANCE_ORDER_GET_TOTAL_INFO');
export const {
  watcher: financeOrderListingWatcher,
  success: financeOrderListingSuccess,
  error: financeOrderListingError,
} = creators('FINANCE_ORDER_LISTING');
export const {
  watcher: financeOrderUpdateTotalWatcher,
  success: financeOrderUpdateTotalSuccess,
  error: financeOrderUpdateTotalError,
} = creators('FINANCE_ORDER_UPDATE_TOTAL');
export const {
  watcher: financeRequestWatcher,
  success: financeRequestSuccess,
  error: financeRequestError,
} = creators('FINANCE_REQUEST');
export const { watcher: lsSubmitWatcher, success: lsSubmitSuccess, error: lsSubmitError } = creators('LS_SUBMIT');
