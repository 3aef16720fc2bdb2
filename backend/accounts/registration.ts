/*
 * Registers an account and proves its e-mail address. Registering stores an unverified account and
 * mails a code; presenting that code verifies the account and signs it in, and a lost code can be
 * replaced by a new one. The account lives in `backend.accounts`, its code in `codesOf`.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { MailedCode, RegistrationRequest, SignInAnswer } from '@/store/accounts/types';
import { type Area, ok, openEndpoint, platform, refuse } from '../area';
import { newUser } from '../seed';
import { accountAt, codesOf, mailCode, mailedCode, ownerOfCode, WRONG_CODE } from './mailedCodes';

/**
 * The app must send these keys, but with empty text: leaving one out fails the schema just as a
 * filled one does.
 */
const empty = z.literal('');

/** Above the seeded accounts and institutes, and never given twice. */
let nextUserId = 1001;

export const registration: Area = {
  endpoints: [
    openEndpoint<RegistrationRequest>({
      path: API_URL.REGISTER,
      body: z.strictObject({
        email: z.string(),
        password: z.string(),
        fname: z.string(),
        lname: z.string(),
        os: platform,
        platform,
        dob: empty,
        user_country: empty,
        user_country_code: empty,
        phone_no_country: empty,
      }),
      answer({ body, backend }) {
        const known = accountAt(backend, body.email);
        if (known) {
          // Someone who registered but never verified gets a new code, though the request is still
          // refused. The password and names sent this time are not stored.
          if (!known.isVerified) mailCode(backend, known, 'verification');
          return refuse('This email address is already registered.', { email_exists: 1 });
        }
        const user = newUser(backend.url, nextUserId++, body.fname, body.lname, body.email);
        // This same object has to go into the list and to `mailCode`, because codes are kept by
        // object and not by id. It has no `name`, which only seeded accounts carry.
        const account = { user, password: body.password, isVerified: false };
        backend.accounts.push(account);
        mailCode(backend, account, 'verification');
        return ok({ element: { usr_id: user.usr_id } }, 'We have sent a verification code to your email address.');
      },
    }),

    openEndpoint<MailedCode, SignInAnswer>({
      path: API_URL.VERIFY_EMAIL,
      body: mailedCode,
      answer({ body, backend }) {
        const account = ownerOfCode(backend, body, 'verification');
        if (!account) return refuse(WRONG_CODE);
        // A code works once; sending it again gets the wrong-code refusal.
        delete codesOf(account).verification;
        account.isVerified = true;
        // Verifying signs the user in without a password. The body names no device, so the session
        // gets a fixed one.
        const { token } = backend.startSession(account, 'android');
        return ok({ token, user: account.user }, 'Your email address has been verified.');
      },
    }),

    openEndpoint<{ email: string }>({
      path: API_URL.RESEND_EMAIL,
      body: z.strictObject({ email: z.string() }),
      answer({ body, backend }) {
        const account = accountAt(backend, body.email);
        // An unknown address and a verified one get the same answer.
        if (!account || account.isVerified) return refuse('This email address is not waiting to be verified.');
        mailCode(backend, account, 'verification');
        return ok({}, 'We have sent you a new verification code.');
      },
    }),
  ],
};
