/*
 * Defines how an account is registered, verified, signed in and signed out, and how its sessions
 * are listed. Signing in and verifying an e-mail address both open a session: startSession stores
 * the token and the user, and getProfileSuccess then brings the record into the store. Signing out
 * goes the other way through endSession.
 */
import { API_URL } from '@/constants/endpoints';
import type { ListOf } from '@/services/envelope';
import { endSession, startSession } from '@/services/session';
import { withPlatform } from '../bodies';
import { change, load } from '../operation';
import { getProfileSuccess } from './getProfile';
import { rememberSignIn } from './rememberMe';
import type {
  MailedCode,
  RegistrationRequest,
  SessionQuery,
  SignInAnswer,
  SignInRequest,
  UserSessionRecord,
} from './types';

export const authActionWatcher = change<SignInRequest, SignInAnswer>()({
  stem: 'AUTH',
  path: API_URL.LOGIN,
  foundIn: false,
  body: withPlatform,
  async onSuccess({ token, user }, { payload, put }) {
    // When the token cannot be stored this rejects, and the steps below do not run: no sign-in is
    // remembered and no record reaches the store.
    await startSession(token, user);
    await rememberSignIn(payload);
    // Comes last so that the token is already held when screens react to the record with requests
    // of their own.
    put(getProfileSuccess(user));
  },
  // Only this part goes into the success action, so the token does not end up in authReducer.
  keep: (data) => data.element,
});
export const { watcher: authWatcher, success: authSuccess, error: authError } = authActionWatcher;

export const logoutActionWatcher = change<{ remote_request?: 1 }>()({
  stem: 'LOG_OUT',
  path: API_URL.LOGOUT,
  foundIn: false,
  // A payload of {} gives locksOut false and keeps the remembered password; remote_request 1 gives
  // true and removes it.
  onSuccess: (_, { payload }) => endSession({ locksOut: !!payload.remote_request }),
});
export const { watcher: logoutWatcher, success: logoutSuccess, error: logoutError } = logoutActionWatcher;

export const registerActionWatcher = change<RegistrationRequest, { element?: unknown }>()({
  stem: 'REGISTER',
  path: API_URL.REGISTER,
  foundIn: 'your e-mail for a code',
  body: withPlatform,
  // The reply may come without data, hence the question mark; the result is then undefined.
  keep: (data) => data?.element,
});
export const { watcher: registerWatcher, success: registerSuccess, error: registerError } = registerActionWatcher;

export const emailVerifyCodeActionWatcher = change<MailedCode, SignInAnswer>()({
  stem: 'EMAIL_VERIFY_CODE',
  path: API_URL.VERIFY_EMAIL,
  advice: 'Please sign in to see whether it did.',
  // Opens the session as a sign-in does, but remembers nothing: the request holds a code and an
  // address, and no password.
  async onSuccess({ token, user }, { put }) {
    await startSession(token, user);
    put(getProfileSuccess(user));
  },
});
export const {
  watcher: emailVerifyCodedWatcher,
  success: emailVerifyCodeSuccess,
  error: emailVerifyCodeError,
} = emailVerifyCodeActionWatcher;

export const resendEmailActionWatcher = change<{ email: string }, { elements?: unknown }>()({
  stem: 'RESEND_EMAIL',
  path: API_URL.RESEND_EMAIL,
});
export const {
  watcher: resendEmailWatcher,
  success: resendEmailSuccess,
  error: resendEmailError,
} = resendEmailActionWatcher;

export const getUserSessionsActionWatcher = load<SessionQuery, ListOf<UserSessionRecord>>()({
  stem: 'GET_USER_SESSIONS',
  path: API_URL.GET_USER_SESSIONS,
});
export const {
  watcher: getUerSessionsWatcher,
  success: getUerSessionsSuccess,
  error: getUerSessionsError,
} = getUserSessionsActionWatcher;

/**
 * The token in the payload names the session to end. There is no onSuccess, so the session on this
 * phone and its held token stay as they are.
 */
export const logoutUserSessionsActionWatcher = change<{ token: string }>()({
  stem: 'LOGOUT_USER_SESSIONS',
  path: API_URL.LOGOUT_REQUEST,
});
export const {
  watcher: logoutUerSessionsWatcher,
  success: logoutUerSessionsSuccess,
  error: logoutUerSessionsError,
} = logoutUserSessionsActionWatcher;
