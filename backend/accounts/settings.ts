/*
 * Saves a user's booking, directory and verification code settings, takes inquiries, and deletes
 * accounts. The settings are written to the user object that the backend holds, an inquiry becomes
 * a mail in `backend.mails`, and a deletion touches both the sessions and the list of accounts.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type { ContactInquiryRequest, UserAnswer } from '@/store/accounts/types';
import { app, type Area, bit, endpoint, nothing, ok, refuse } from '../area';
import { liveSessionsOf } from './sessions';

export const settings: Area = {
  endpoints: [
    endpoint<{ overlap_booking: 0 | 1 }, UserAnswer>({
      path: API_URL.UPDATE_BOOKING_OVERLAP,
      body: z.strictObject({ overlap_booking: bit, 'request-from': app.optional() }),
      answer({ account: { user }, body }) {
        // The body carries 0 or 1 and not a boolean, and is stored as it came.
        user.usr_overlap_booking = body.overlap_booking;
        return ok({ user }, 'Booking settings updated successfully.');
      },
    }),

    endpoint<{ usr_use_password_for_directory: 0 | 1 }, UserAnswer>({
      path: API_URL.UPDATE_CLIENT_DIRECTORY_PASSWORD,
      body: z.strictObject({ usr_use_password_for_directory: bit }),
      answer({ account: { user }, body }) {
        user.usr_use_password_for_directory = body.usr_use_password_for_directory;
        return ok({ user }, 'Client directory settings updated successfully.');
      },
    }),

    endpoint({
      path: API_URL.CHANGE_VERIFICATION_CODE,
      body: z.strictObject({
        'verification-code': z.string().regex(/^\d{4}$/),
        'existing-verification-code': z.string(),
      }),
      answer({ account: { user }, body }) {
        // A user without a code yet has to send empty text as the existing one: a missing code
        // counts as ''. Later changes must repeat the stored four digits.
        if (body['existing-verification-code'] !== (user.usr_verification_code ?? '')) {
          return refuse('Your existing verification code is incorrect.');
        }
        user.usr_verification_code = body['verification-code'];
        return ok({ user }, 'Verification code updated successfully.');
      },
    }),

    endpoint<ContactInquiryRequest>({
      path: API_URL.CONTACT_INQUIRY,
      body: z.strictObject({ name: z.string(), email: z.string(), phone_no: z.string(), message: z.string() }),
      answer({ body, backend }) {
        const subject = `Inquiry from ${body.name} (${body.email}, ${body.phone_no})`;
        // Nothing is sent out; the mail is added to the backend's list, where a test can read it.
        // The sender's details are in the subject alone, as the text is just the message.
        backend.mails.push({ to: 'support@example.com', subject, text: body.message });
        return ok({}, 'Thank you. We will be in touch soon.');
      },
    }),

    endpoint({
      path: API_URL.DEACTIVE_ACCOUNT,
      body: nothing,
      answer({ account, backend }) {
        // Covers every device, the calling one included, so no live session is left for an account
        // that is gone from the list. `liveSessionsOf` returns a new array, so flagging sessions
        // during the loop does not disturb it.
        liveSessionsOf(backend, account).forEach((session) => (session.isEnded = true));
        // Removes the account from the list in place. Lookups by address no longer find it, so the
        // address can be registered again.
        backend.accounts.splice(backend.accounts.indexOf(account), 1);
        return ok({}, 'Your account has been deleted.');
      },
    }),
  ],
};
