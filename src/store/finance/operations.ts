import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import { change } from '../operation';

export * from './lenders';
export * from './orders';

export const sendFinanceEmailActionWatcher = change<object, Partial<ListOf<unknown>>>()({
  stem: 'SEND_FINANCE_EMAIL',
  path: API_URL.SEND_FINANCE_EMAIL,
});
export const {
  watcher: sendFinanceEmailWatcher,
  success: sendFinanceEmailSuccess,
  error: sendFinanceEmailError,
} = sendFinanceEmailActionWatcher;

export const onboardLoanSettingsActionWatcher = change<object>()({
  stem: 'ONBOARD_LOAN_SETTINGS',
  path: API_URL.ONBOARD_LOAN_SETTINGS,
  sendAs: 'multipart',
});
export const {
  watcher: onboardLoanSettingsWatcher,
  success: onboardLoanSettingsSuccess,
  error: onboardLoanSettingsError,
} = onboardLoanSettingsActionWatcher;
