import { API_URL } from '@/constants/endpoints';
import { PLATFORM_NAME } from '@/platform/device';
import type { Empty } from '@/services/envelope';
import { endSession, persistUser, startSession } from '@/services/session';
import { creators } from '../creators';
import { operation, type Put } from '../operation';
import { rememberSignIn } from './rememberMe';
import type {
  ProfileRequest,
  ProfileResponse,
  ProfileUpdateRequest,
  SignInAnswer,
  SignInRequest,
  UserAnswer,
  UserRecord,
} from './types';

const withPlatform = (payload?: object) => ({ ...payload, platform: PLATFORM_NAME });

/** Follows every reply that carries the user record. */
async function keepUser({ user }: UserAnswer, { put }: { put: Put }) {
  put(getProfileSuccess(user));
  await persistUser(user);
}

export const getProfileActionWatcher = operation<ProfileRequest, ProfileResponse>()({
  stem: 'GET_PROFILE',
  path: API_URL.GET_PROFILE,
  body: withPlatform,
  keep: (data): UserRecord | null => data.user,
  onSuccess: (data) => persistUser(data.user),
  putsFailure: false,
});
export const {
  watcher: getProfileWatcher,
  success: getProfileSuccess,
  error: getProfileError,
} = getProfileActionWatcher;

export const updateProfileActionWatcher = operation<ProfileUpdateRequest, UserAnswer>()({
  stem: 'UPDATE_PROFILE',
  path: API_URL.UPDATE_PROFILE,
  body: (payload) => (payload['request-from'] ? { ...payload, 'request-from': 'app' } : payload),
  onSuccess: keepUser,
  putsFailure: false,
});
export const {
  watcher: updateProfileWatcher,
  success: updateProfileSuccess,
  error: updateProfileError,
} = updateProfileActionWatcher;

export const authActionWatcher = operation<SignInRequest, SignInAnswer>()({
  stem: 'AUTH',
  path: API_URL.LOGIN,
  body: withPlatform,
  async onSuccess({ token, user }, { payload, put }) {
    await startSession(token, user);
    await rememberSignIn(payload);
    put(getProfileSuccess(user));
  },
  keep: (data) => data.element,
  putsFailure: false,
});
export const { watcher: authWatcher, success: authSuccess, error: authError } = authActionWatcher;

export const logoutActionWatcher = operation<{ remote_request?: 1 }>()({
  stem: 'LOG_OUT',
  path: API_URL.LOGOUT,
  survivesFocus: true,
  onSuccess: endSession,
  putsFailure: false,
});
export const { watcher: logoutWatcher, success: logoutSuccess, error: logoutError } = logoutActionWatcher;

export const checkPasswordActionWatcher = operation<{ password: string }>()({
  stem: 'CHECK_PASSWORD',
  path: API_URL.CHECK_PASSWORD,
  keep: (_, reply) => reply,
});
export const {
  watcher: checkPasswordWatcher,
  success: checkPasswordSuccess,
  error: checkPasswordError,
} = checkPasswordActionWatcher;

export const ryftOnboardingActionWatcher = operation<Empty, { onboardingUrl?: string }>()({
  stem: 'RYFT_ONBOARDING',
  path: API_URL.RYFT_ONBOARDING,
  keep: (_, reply) => reply,
});
export const {
  watcher: ryftOnboardingWatcher,
  success: ryftOnboardingSuccess,
  error: ryftOnboardingError,
} = ryftOnboardingActionWatcher;

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: assignNewRoleToUserWatcher,
  success: assignNewRoleToUserSuccess,
  error: assignNewRoleToUserError,
} = creators('ASSIGN_NEW_ROLE_TO_USER');
export const {
  watcher: changePasswordWatcher,
  success: changePasswordSuccess,
  error: changePasswordError,
} = creators('CHANGE_PASSWORD');
export const {
  watcher: contactInquiryWatcher,
  success: contactInquirySuccess,
  error: contactInquiryError,
} = creators('CONTACT_INQUIRY');
export const {
  watcher: deactiveAccountWatcher,
  success: deactiveAccountSuccess,
  error: deactiveAccountError,
} = creators('DEACTIVE_ACCOUNT');
export const {
  watcher: emailVerifyCodedWatcher,
  success: emailVerifyCodeSuccess,
  error: emailVerifyCodeError,
} = creators('EMAIL_VERIFY_CODE');
export const {
  watcher: forgotPasswordWatcher,
  success: forgotPasswordSuccess,
  error: forgotPasswordError,
} = creators('FORGOT_PASSWORD');
export const {
  watcher: forgotPassworVerifyCodedWatcher,
  success: forgotPassworVerifyCodeSuccess,
  error: forgotPassworVerifyCodeError,
} = creators('FORGOT_PASSWORD_VERIFY_CODE');
export const {
  watcher: forgotPasswordWithCodeWatcher,
  success: forgotPasswordWithCodeSuccess,
  error: forgotPasswordWithCodeError,
} = creators('FORGOT_PASSWORD_WITH_CODE');
export const {
  watcher: getEmailSettingsWatcher,
  success: getEmailSettingsSuccess,
  error: getEmailSettingsError,
} = creators('GET_EMAIL_SETTINGS');
export const {
  watcher: getUerSessionsWatcher,
  success: getUerSessionsSuccess,
  error: getUerSessionsError,
} = creators('GET_USER_SESSIONS');
export const {
  watcher: logoutUerSessionsWatcher,
  success: logoutUerSessionsSuccess,
  error: logoutUerSessionsError,
} = creators('LOGOUT_USER_SESSIONS');
export const { watcher: registerWatcher, success: registerSuccess, error: registerError } = creators('REGISTER');
export const {
  watcher: removeCompanyPictureWatcher,
  success: removeCompanyPictureSuccess,
  error: removeCompanyPictureError,
} = creators('REMOVE_COMPANY_PICTURE');
export const {
  watcher: removeProfilePictureWatcher,
  success: removeProfilePictureSuccess,
  error: removeProfilePictureError,
} = creators('REMOVE_PROFILE_PICTURE');
export const {
  watcher: resendEmailWatcher,
  success: resendEmailSuccess,
  error: resendEmailError,
} = creators('RESEND_EMAIL');
export const {
  watcher: saveEmailSettingsWatcher,
  success: saveEmailSettingsSuccess,
  error: saveEmailSettingsError,
} = creators('SAVE_EMAIL_SETTINGS');
export const {
  watcher: updateCompanyPictureWatcher,
  success: updateCompanyPictureSuccess,
  error: updateCompanyPictureError,
} = creators('UPDATE_COMPANY_PICTURE');
export const {
  watcher: updateDocumentDataWatcher,
  success: updateDocumentDataSuccess,
  error: updateDocumentDataError,
} = creators('UPDATE_DOCUMENT_DATA');
export const {
  watcher: updateProfilePictureWatcher,
  success: updateProfilePictureSuccess,
  error: updateProfilePictureError,
} = creators('UPDATE_PROFILE_PICTURE');
export const {
  watcher: updateRegistrationNoWatcher,
  success: updateRegistrationNoSuccess,
  error: updateRegistrationNoError,
} = creators('UPDATE_REGISTRATION_NO');
export const {
  watcher: upgradeToTrainingProviderWatcher,
  success: upgradeToTrainingProviderSuccess,
  error: upgradeToTrainingProviderError,
} = creators('UPGRADE_TO_TRAINING_PROVIDER');
export const {
  watcher: uploadDocumentWatcher,
  success: uploadDocumentSuccess,
  error: uploadDocumentError,
} = creators('UPLOAD_DOCUMENT');
