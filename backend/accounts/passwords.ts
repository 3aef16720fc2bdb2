/*
 * Resets a forgotten password by a mailed code, and checks or changes the password of a signed-in
 * user. A reset takes three calls in order: the first mails a code, the second tests it, and the
 * third sends it again with the new password. The code is kept per account in `codesOf` between
 * them.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { MailedCode, PasswordChangeRequest, PasswordResetRequest } from '@/store/accounts/types';
import { type Area, endpoint, ok, openEndpoint, refuse } from '../area';
import { accountAt, codesOf, mailCode, mailedCode, ownerOfCode, WRONG_CODE } from './mailedCodes';

export const passwords: Area = {
  endpoints: [
    openEndpoint<{ email: string }>({
      path: API_URL.FORGOT_PASSWORD,
      body: z.strictObject({ email: z.string() }),
      answer({ body, backend }) {
        const account = accountAt(backend, body.email);
        if (!account) return refuse('There is no account with this email address.');
        // Asking again replaces the stored code, so only the latest mail works.
        mailCode(backend, account, 'reset');
        return ok({}, 'We have sent a verification code to your email address.');
      },
    }),

    openEndpoint<MailedCode>({
      path: API_URL.FORGOT_PASSWORD_VERIFY_CODE,
      body: mailedCode,
      // Leaves the code in place, because the last step has to present it once more.
      answer: ({ body, backend }) => (ownerOfCode(backend, body, 'reset') ? ok({}) : refuse(WRONG_CODE)),
    }),

    openEndpoint<PasswordResetRequest>({
      path: API_URL.FORGOT_PASSWORD_WITH_CODE,
      body: mailedCode.extend({ password: z.string() }),
      answer({ body, backend }) {
        // Checks the code itself and does not rely on the step before, so a caller that skips that
        // step is held to the same rule.
        const account = ownerOfCode(backend, body, 'reset');
        if (!account) return refuse(WRONG_CODE);
        // Uses the code up: the same request sent again finds no stored code and is refused.
        delete codesOf(account).reset;
        account.password = body.password;
        return ok({}, 'Your password has been reset.');
      },
    }),

    endpoint<{ password: string }>({
      path: API_URL.CHECK_PASSWORD,
      body: z.strictObject({ password: z.string() }),
      answer: ({ account, body }) => (body.password === account.password ? ok({}) : refuse('Incorrect password.')),
    }),

    endpoint<PasswordChangeRequest>({
      path: API_URL.CHANGE_PASSWORD,
      body: z.strictObject({ password: z.string(), 'old-password': z.string() }),
      answer({ account, body }) {
        // Runs before the assignment, so a refused change leaves the password as it was.
        if (body['old-password'] !== account.password) return refuse('Your old password is incorrect.');
        account.password = body.password;
        return ok({}, 'Your password has been changed.');
      },
    }),
  ],
};
