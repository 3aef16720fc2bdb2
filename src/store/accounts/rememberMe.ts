import { StorageKey } from '@/constants/Constants';
import { removeSecret, setSecret } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { logProblem } from '@/services/log';
import type { SignInRequest } from './types';

/** Keeps or clears what `Login` fills in next time. The sign-in stands even when this fails. */
export async function rememberSignIn({ email, password, isRememberMe }: SignInRequest) {
  await Promise.all([
    storage.setItem(StorageKey.ISREMEMBERME, isRememberMe ? '1' : '0'),
    storage.setItem(StorageKey.EMAIL, isRememberMe ? email : ''),
    isRememberMe ? setSecret(StorageKey.PASSWORD, password) : removeSecret(StorageKey.PASSWORD),
  ]).catch((error) => logProblem('The sign-in could not be remembered', error));
}
