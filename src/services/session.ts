import { StorageKey } from '@/constants/Constants';
import { removeCopies } from '@/platform/files';
import { emptyTray } from '@/platform/push';
import { removeSecret, setSecret } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { dropAlerts } from './alerts';
import { tidyFacialFiles } from './facialFiles';
import { logProblem } from './log';
import { readSecret } from './secrets';

let heldToken: string | undefined;
const signOutListeners = new Set<() => void>();

/** The token holder: requests take the token from memory. */
export const API = {
  getUserToken: () => heldToken,

  /** Loads the stored token. When it cannot be read, the held one stays. */
  async updateLoginStatus() {
    try {
      heldToken = (await readSecret(StorageKey.TOKEN)) || undefined;
      return heldToken ?? '';
    } catch {
      return '';
    }
  },
};

/** The stored user as text; empty when nobody is signed in or the store cannot be read. */
export const readStoredUser = async () => (await storage.getItem(StorageKey.USER).catch(() => null)) ?? '';

/** The pay-later bank details, and the code that signs prescriptions. */
const NEVER_STORED = ['ridi8ru_loan_settings', 'usr_verification_code'];

/** The one way to write `USER`. A reply without a user leaves it alone. */
export async function persistUser(user: { usr_additional_data?: object | null } | undefined) {
  if (!user) return;
  const text = JSON.stringify(user, (key, value) => (NEVER_STORED.includes(key) ? undefined : value));
  await storage.setItem(StorageKey.USER, text);
}

export async function startSession(token: string, user: Parameters<typeof persistUser>[0]) {
  // The token first: a stored user without one would start the app signed in, to no avail.
  await setSecret(StorageKey.TOKEN, token);
  await persistUser(user);
  heldToken = token;
}

/** Every sign-out ends here, whether chosen, forced, remote or by deletion. The caller resets the navigation. */
export async function endSession() {
  heldToken = undefined;
  dropAlerts();
  signOutListeners.forEach((listener) => listener());
  void tidyFacialFiles();
  await Promise.all([
    storage.removeItem(StorageKey.USER),
    storage.removeItem(StorageKey.OPEN_PAYMENT),
    removeSecret(StorageKey.TOKEN),
  ]).catch((error) => logProblem('The stored session could not be removed', error));
  Promise.all([removeCopies(), emptyTray()]).catch((error) => logProblem('The device could not be tidied', error));
}

export const onSignOut = (listener: () => void) => void signOutListeners.add(listener);
