import { StorageKey } from '@/constants/Constants';
import { type Id, sameId } from '@/constants/values';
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

/** The pay-later bank details, and the code that signs prescriptions, which stands in two places. */
const NEVER_STORED = ['ridi8ru_loan_settings', 'usr_verification_code', 'verification_code'];

type StoredUser = { usr_id?: Id; usr_email?: string; usr_additional_data?: object | null };

/** The one way to write `USER`. A reply without a user leaves it alone. */
export async function persistUser(user: StoredUser | undefined) {
  if (!user) return;
  const token = heldToken;
  const before = await readStoredUser();
  // Signed out meanwhile.
  if (heldToken !== token) return;
  const text = JSON.stringify(user, (key, value) => (NEVER_STORED.includes(key) ? undefined : value));
  await storage.setItem(StorageKey.USER, text);
  await renewEmail(before, user);
}

/** A remembered address follows its account's own, wherever that was changed. */
async function renewEmail(before: string, { usr_id, usr_email }: StoredUser) {
  try {
    const old = JSON.parse(before || '{}') as StoredUser;
    if (!usr_email || !old.usr_email || old.usr_email === usr_email || !sameId(old.usr_id, usr_id)) return;
    const remembered = await storage.getItem(StorageKey.EMAIL);
    if (remembered?.toLowerCase() === old.usr_email.toLowerCase()) await storage.setItem(StorageKey.EMAIL, usr_email);
  } catch (error) {
    logProblem('The remembered address could not be renewed', error);
  }
}

const tidy = (...work: Promise<unknown>[]) =>
  void Promise.all(work).catch((error) => logProblem('The device could not be tidied', error));

export async function startSession(token: string, user: Parameters<typeof persistUser>[0]) {
  // The token first: a stored user without one would start the app signed in, to no avail.
  await setSecret(StorageKey.TOKEN, token);
  await persistUser(user);
  heldToken = token;
  // What has come since the last sign-out was meant for whoever was signed in before.
  tidy(emptyTray());
}

/** With what an earlier version has left in the open. */
export const forgetPassword = () =>
  Promise.all([removeSecret(StorageKey.PASSWORD), storage.removeItem(StorageKey.PASSWORD)]).catch((error) =>
    logProblem('The remembered password could not be removed', error),
  );

/**
 * Every sign-out ends here, whether chosen, forced, remote or by deletion. The caller then resets the navigation.
 * One that the user did not choose `locksOut`: the phone may be lost, and its finder must not find the password filled in.
 */
export async function endSession({ locksOut = false } = {}) {
  heldToken = undefined;
  dropAlerts();
  signOutListeners.forEach((listener) => listener());
  void tidyFacialFiles();
  const forgetting = locksOut && forgetPassword();
  await Promise.all([storage.removeItem(StorageKey.USER), removeSecret(StorageKey.TOKEN)]).catch((error) =>
    logProblem('The stored session could not be removed', error),
  );
  await forgetting;
  tidy(removeCopies(), emptyTray());
}

export const onSignOut = (listener: () => void) => void signOutListeners.add(listener);
