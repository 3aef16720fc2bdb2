/*
 * Defines the requests of the settings pages: e-mail preferences, a contact message, the address
 * of a payment set-up page, and the deletion of the account. Only the deletion has an effect on
 * the device, where it clears the remembered sign-in and ends the session.
 */
import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import { endSession } from '@/services/session';
import { change, load } from '../operation';
import { rememberSignIn } from './rememberMe';
import type { ContactInquiryRequest, EmailSettingsAnswer, EmailSettingsRequest } from './types';

export const getEmailSettingsActionWatcher = load<Empty, EmailSettingsAnswer | undefined>()({
  stem: 'GET_EMAIL_SETTINGS',
  path: API_URL.GET_EMAIL_SETTINGS,
});
export const {
  watcher: getEmailSettingsWatcher,
  success: getEmailSettingsSuccess,
  error: getEmailSettingsError,
} = getEmailSettingsActionWatcher;

/**
 * The request describes the whole selection, not a difference: a caller that sends only the
 * changed e-mail switches the others off.
 */
export const saveEmailSettingsActionWatcher = change<EmailSettingsRequest>()({
  stem: 'SAVE_EMAIL_SETTINGS',
  path: API_URL.SAVE_EMAIL_SETTINGS,
});
export const {
  watcher: saveEmailSettingsWatcher,
  success: saveEmailSettingsSuccess,
  error: saveEmailSettingsError,
} = saveEmailSettingsActionWatcher;

export const contactInquiryActionWatcher = change<ContactInquiryRequest>()({
  stem: 'CONTACT_INQUIRY',
  path: API_URL.CONTACT_INQUIRY,
});
export const {
  watcher: contactInquiryWatcher,
  success: contactInquirySuccess,
  error: contactInquiryError,
} = contactInquiryActionWatcher;

/**
 * The address may be absent from the reply. connectRyft passes it on even then, and the user gets
 * a warning instead of a page.
 */
export const ryftOnboardingActionWatcher = load<Empty, { onboardingUrl?: string }>()({
  stem: 'RYFT_ONBOARDING',
  path: API_URL.RYFT_ONBOARDING,
});
export const {
  watcher: ryftOnboardingWatcher,
  success: ryftOnboardingSuccess,
  error: ryftOnboardingError,
} = ryftOnboardingActionWatcher;

export const deactiveAccountActionWatcher = change<Empty>()({
  stem: 'DEACTIVE_ACCOUNT',
  path: API_URL.DEACTIVE_ACCOUNT,
  async onSuccess() {
    // Needed because endSession keeps the remembered password unless it is told to lock out. This
    // writes "0" and an empty address and removes the password; a failure is logged, so the
    // session still ends.
    await rememberSignIn({ email: '', password: '', isRememberMe: false });
    await endSession();
  },
});
export const {
  watcher: deactiveAccountWatcher,
  success: deactiveAccountSuccess,
  error: deactiveAccountError,
} = deactiveAccountActionWatcher;
