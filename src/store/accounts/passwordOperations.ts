/*
 * Defines the requests around a password: checking it, changing it, and replacing a forgotten one.
 * The last takes three steps: the address is sent, the mailed code is verified, and then the code
 * goes out again with the new password. The two operations that set a new password also remove the
 * remembered one, which would no longer fit.
 */
import { API_URL } from '@/constants/endpoints';
import { forgetPassword } from '@/services/session';
import { change } from '../operation';
import type { MailedCode, PasswordChangeRequest, PasswordResetRequest } from './types';

/**
 * Waits for the removal but hands on no result. A failed removal is logged inside forgetPassword
 * and does not reject, so it cannot spoil a change that the server has accepted.
 */
const forgetOldPassword = async () => void (await forgetPassword());

export const checkPasswordActionWatcher = change<{ password: string }>()({
  stem: 'CHECK_PASSWORD',
  path: API_URL.CHECK_PASSWORD,
  foundIn: false,
});
export const {
  watcher: checkPasswordWatcher,
  success: checkPasswordSuccess,
  error: checkPasswordError,
} = checkPasswordActionWatcher;

export const changePasswordActionWatcher = change<PasswordChangeRequest>()({
  stem: 'CHANGE_PASSWORD',
  path: API_URL.CHANGE_PASSWORD,
  advice: 'Please sign in with the new password to see whether it did.',
  onSuccess: forgetOldPassword,
});
export const {
  watcher: changePasswordWatcher,
  success: changePasswordSuccess,
  error: changePasswordError,
} = changePasswordActionWatcher;

export const forgotPasswordActionWatcher = change<{ email: string }>()({
  stem: 'FORGOT_PASSWORD',
  path: API_URL.FORGOT_PASSWORD,
  foundIn: false,
});
export const {
  watcher: forgotPasswordWatcher,
  success: forgotPasswordSuccess,
  error: forgotPasswordError,
} = forgotPasswordActionWatcher;

export const forgotPassworVerifyCodeActionWatcher = change<MailedCode>()({
  stem: 'FORGOT_PASSWORD_VERIFY_CODE',
  path: API_URL.FORGOT_PASSWORD_VERIFY_CODE,
  foundIn: false,
});
export const {
  watcher: forgotPassworVerifyCodedWatcher,
  success: forgotPassworVerifyCodeSuccess,
  error: forgotPassworVerifyCodeError,
} = forgotPassworVerifyCodeActionWatcher;

/**
 * Carries the address and the code once more beside the password, so the caller has to keep both
 * from the step before.
 */
export const forgotPasswordWithCodeActionWatcher = change<PasswordResetRequest>()({
  stem: 'FORGOT_PASSWORD_WITH_CODE',
  path: API_URL.FORGOT_PASSWORD_WITH_CODE,
  advice: 'Please sign in with the new password to see whether it did.',
  onSuccess: forgetOldPassword,
});
export const {
  watcher: forgotPasswordWithCodeWatcher,
  success: forgotPasswordWithCodeSuccess,
  error: forgotPasswordWithCodeError,
} = forgotPasswordWithCodeActionWatcher;
