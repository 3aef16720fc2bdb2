/*
 * Loads and saves a prescriber's settings and sends the registration. Both writes go as multipart,
 * since their payloads can carry picked files beside the texts. Either one may be followed by a
 * new fetch of the account's profile, which would otherwise keep showing what was loaded before
 * the change.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { getProfileWatcher } from '../accounts/getProfile';
import { unseen } from '../creators';
import { change, load } from '../operation';
import type { PrescriberRegistrationPayload, PrescriberSettingsAnswer, PrescriberSettingsSavePayload } from './types';

/** The settings of the prescriber with this record id; without one, the user's own. */
export const prescriberDetailsActionWatcher = load<{ elementId?: Id }, PrescriberSettingsAnswer>()({
  stem: 'PRESCRIBER_DETAILS',
  path: API_URL.PRESCRIBER_SETTINGS_DETAIL,
});
export const {
  watcher: prescriberDetailsWatcher,
  success: prescriberDetailsSuccess,
  error: prescriberDetailsError,
} = prescriberDetailsActionWatcher;

/**
 * `profile` is empty when no new picture was picked, and then nothing is fetched after the save.
 */
export const prescriberSaveSettingsActionWatcher = change<PrescriberSettingsSavePayload>()({
  stem: 'PRESCRIBER_SAVE_SETTINGS',
  path: API_URL.PRESCRIBER_SAVE_SETTINGS_SAVE,
  sendAs: 'multipart',
  // A new picture is the account's own, which Home shows.
  afterwards: ({ profile }) => (profile ? unseen(getProfileWatcher({})) : undefined),
});
export const {
  watcher: prescriberSaveSettingsWatcher,
  success: prescriberSaveSettingsSuccess,
  error: prescriberSaveSettingsError,
} = prescriberSaveSettingsActionWatcher;

/**
 * The payload is one of the steps, told apart by `form_type` "1", "2" or "3", or a one-page
 * application that holds all three and has no `form_type`.
 */
export const prescriberRegistrationActionWatcher = change<PrescriberRegistrationPayload, { element?: unknown }>()({
  stem: 'PRESCRIBER_REGISTRATION',
  path: API_URL.PRESCRIBER_REGISTRATION,
  sendAs: 'multipart',
  foundIn: 'My Stockists',
  // The payload is ignored, so the profile is fetched again after any successful step, not just
  // the last.
  onSuccess: (_, { put }) => put(getProfileWatcher({})),
});
export const {
  watcher: prescriberRegistrationWatcher,
  success: prescriberRegistrationSuccess,
  error: prescriberRegistrationError,
} = prescriberRegistrationActionWatcher;
