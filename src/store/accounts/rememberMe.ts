import { StorageKey } from '@/constants/Constants';
import { removeSecret, setSecret } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { logProblem } from '@/services/log';
import { readSecret } from '@/services/secrets';
import type { SignInRequest } from './types';

/** Keeps or clears what `Login` fills in next time. The sign-in stands even when this fails. */
export async function rememberSignIn({
  email,
  password,
  isRememberMe,
}: Pick<SignInRequest, 'email' | 'password' | 'isRememberMe'>) {
  await Promise.all([
    storage.setItem(StorageKey.ISREMEMBERME, isRememberMe ? '1' : '0'),
    storage.setItem(StorageKey.EMAIL, isRememberMe ? email : ''),
    isRememberMe ? setSecret(StorageKey.PASSWORD, password) : removeSecret(StorageKey.PASSWORD),
  ]).catch((error) => logProblem('The sign-in could not be remembered', error));
}

/** What the last sign-in left for `Login`. An entry that cannot be read counts as empty. */
export async function recallSignIn() {
  const reads = [
    storage.getItem(StorageKey.ISREMEMBERME),
    storage.getItem(StorageKey.EMAIL),
    readSecret(StorageKey.PASSWORD),
  ];
  const [choice, email, password] = await Promise.all(reads.map((read) => read.catch(() => null)));
  return { isRememberMe: choice === '1', email: email ?? '', password: password ?? '' };
}
