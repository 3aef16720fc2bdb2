/*
 * Keeps the results of signing in and registering, and the user record with the defaults of its
 * country. The record arrives by getProfileSuccess, whichever operation fetched it.
 */
import type { Failure } from '@/services/envelope';
import { slice } from '../slice';
import { authError, authSuccess, getProfileSuccess, registerError, registerSuccess } from './operations';
import type { UserRecord } from './types';

/**
 * Both reducers start from this one object, so it must not be written to.
 */
const noResult = { data: null as unknown, error: null as Failure | null };

export const authReducer = slice({
  initial: noResult,
  changes: (on) => [on(authSuccess, (data) => ({ data })), on(authError, (error) => ({ error }))],
});

export const registerReducer = slice({
  initial: noResult,
  changes: (on) => [on(registerSuccess, (data) => ({ data })), on(registerError, (error) => ({ error }))],
});

export const profileReducer = slice({
  initial: { data: null as UserRecord | null, defaultCurrency: '£', defaultCountryCode: 'GB', defaultPhoneCode: '44' },
  outliveSignOut: ['defaultCurrency', 'defaultCountryCode', 'defaultPhoneCode'],
  // A missing option keeps the previous default. A code "ie" becomes "IE", and a phone code 353
  // becomes the text "353", as the server may send a number.
  changes: (on) => [
    on(getProfileSuccess, (data, state) => ({
      data,
      defaultCurrency: data?.user_country_options?.currency ?? state.defaultCurrency,
      defaultCountryCode: data?.user_country_options?.code?.toUpperCase() ?? state.defaultCountryCode,
      defaultPhoneCode: String(data?.user_country_options?.phone_code ?? state.defaultPhoneCode),
    })),
  ],
});
