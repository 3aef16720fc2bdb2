// The six-digit codes with which a user proves an e-mail address.
import { randomInt } from 'node:crypto';
import { z } from 'zod';
import type { MailedCode } from '@/store/accounts/types';
import { perAccount } from '../area';
import type { Account, Backend } from '../Backend';

const SUBJECTS = { verification: 'Verify your email address', reset: 'Reset your password' };

type Purpose = keyof typeof SUBJECTS;

export const WRONG_CODE = 'Invalid verification code.';

export const mailedCode = z.strictObject({ code: z.string(), email: z.string() });

/** The latest code for each purpose, until it has been used. */
export const codesOf = perAccount((): Partial<Record<Purpose, string>> => ({}));

export const accountAt = (backend: Backend, email: string) =>
  backend.accounts.find(({ user }) => user.usr_email.toLowerCase() === email.toLowerCase());

export function mailCode(backend: Backend, account: Account, purpose: Purpose) {
  const code = String(randomInt(100_000, 1_000_000));
  codesOf(account)[purpose] = code;
  backend.mails.push({ to: account.user.usr_email, subject: SUBJECTS[purpose], text: `Your code is ${code}.` });
}

/** The account at that address, if the code is the one that it was mailed. */
export function ownerOfCode(backend: Backend, { code, email }: MailedCode, purpose: Purpose) {
  const account = accountAt(backend, email);
  return account && codesOf(account)[purpose] === code ? account : undefined;
}
