import { creators } from '../creators';

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: prescriberDetailsWatcher,
  success: prescriberDetailsSuccess,
  error: prescriberDetailsError,
} = creators('PRESCRIBER_DETAILS');
export const {
  watcher: prescriberRegistrationWatcher,
  success: prescriberRegistrationSuccess,
  error: prescriberRegistrationError,
} = creators('PRESCRIBER_REGISTRATION');
export const {
  watcher: prescriberSaveSettingsWatcher,
  success: prescriberSaveSettingsSuccess,
  error: prescriberSaveSettingsError,
} = creators('PRESCRIBER_SAVE_SETTINGS');
