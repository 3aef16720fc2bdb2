import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import { operation } from '../operation';

export * from './lenders';
export * from './orders';

export const sendFinanceEmailActionWatcher = operation<object, Partial<ListOf<unknown>>>()({
  stem: 'SEND_FINANCE_EMAIL',
  path: API_URL.SEND_FINANCE_EMAIL,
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
});
export const {
  watcher: onboardLoanSettingsWatcher,
  success: onboardLoanSettingsSuccess,
  error: onboardLoanSettingsError,
} = onboardLoanSettingsActionWatcher;
