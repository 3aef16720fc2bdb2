/*
 * Answers sign-in, sign-out, profile reading and profile saving from the records that a `Backend`
 * holds in memory. An entry pairs a strict body schema with an `answer` that replies through `ok`
 * or `refuse`. Sign-in is open and starts a session; the other three need a signed-in caller and
 * work on its `account` or `session`. Saving changes the stored user object itself, so a later
 * profile request sees the new values.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import type {
  ProfileRequest,
  ProfileResponse,
  ProfileUpdateRequest,
  SignInAnswer,
  SignInRequest,
  UserAnswer,
} from '@/store/accounts/types';
import { type Area, endpoint, id, ok, openEndpoint, refuse } from './area';

const platform = z.literal('android');

/**
 * JavaScript turns these number keys into text, which is why `prescriberOccupations` below names
 * them as '3' to '6'.
 */
const OCCUPATIONS = {
  1: 'Aesthetic Practitioner',
  2: 'Beauty Therapist',
  3: 'Dentist',
  4: 'Doctor',
  5: 'Nurse',
  6: 'Pharmacist',
};

const INSTITUTES = [
  { usr_id: 901, user_name: 'Northgate Aesthetics Academy' },
  { usr_id: 902, user_name: 'Riverside Training School' },
];

export const accounts: Area = {
  endpoints: [
    openEndpoint<SignInRequest, SignInAnswer>({
      path: API_URL.LOGIN,
      body: z.strictObject({
        email: z.string(),
        password: z.string(),
        'device-token': z.string(),
        isRememberMe: z.boolean(),
        os: platform,
        device_name: z.string().min(1),
        platform,
      }),
      answer({ body, backend }) {
        const account = backend.accounts.find(({ user }) => user.usr_email.toLowerCase() === body.email.toLowerCase());
        // An unknown address leaves `account` undefined, and undefined never equals the typed
        // text, so it gets the same refusal as a wrong password. Past this line the account is
        // known to exist.
        if (account?.password !== body.password) return refuse('Invalid email or password.');
        // Comes after the password check, so the unverified flag goes only to a caller who knows
        // the password.
        if (!account.isVerified) return refuse('Please verify your email address.', { user_email_unverified: 1 });
        return ok({ token: backend.startSession(account, body.device_name).token, user: account.user });
      },
    }),

    endpoint({
      path: API_URL.LOGOUT,
      takesEndedSession: true,
      body: z.strictObject({ remote_request: z.literal(1).optional() }),
      answer({ session }) {
        // A session that another device has ended may still call this; setting the flag again
        // changes nothing.
        session.isEnded = true;
        return ok({});
      },
    }),

    endpoint<ProfileRequest, ProfileResponse>({
      path: API_URL.GET_PROFILE,
      body: z.strictObject({ platform, 'training-institutes-list': z.literal(1).optional() }),
      // Without 'training-institutes-list' in the body, `trainingInstitutes` is undefined. The
      // other lists are sent regardless.
      answer: ({ account, body }) =>
        ok({
          user: account.user,
          trainingInstitutes: body['training-institutes-list'] && INSTITUTES,
          occupationsList: OCCUPATIONS,
          prescriberOccupations: ['3', '4', '5', '6'],
        }),
    }),

    endpoint<ProfileUpdateRequest, UserAnswer>({
      path: API_URL.UPDATE_PROFILE,
      body: z.strictObject({
        fname: z.string(),
        lname: z.string(),
        company_name: z.string(),
        email: z.string(),
        phone_no: z.string(),
        dob: z.string().regex(/^(\d\d-\d\d-\d{4})?$/),
        phone_no_country: z.string().regex(/^\d*$/),
        user_country_code: z.string().lowercase(),
        user_country: z.string().lowercase(),
        overlap_booking: z.literal([0, 1]).optional(),
        occupation: id.optional(),
        parent_training_institutes: id.optional(),
        'request-from-section': z.literal('update-country').optional(),
      }),
      answer({ account: { user }, body, backend }) {
        // Skips the caller's own record, or saving a profile with an unchanged address would be
        // refused.
        if (backend.accounts.some((other) => other.user !== user && other.user.usr_email === body.email)) {
          return refuse('This email address is already in use.');
        }
        const institute = body.parent_training_institutes;
        // Required keys overwrite what was stored, even with empty text. The optional ones keep
        // the old value when absent; `??` lets an `overlap_booking` of 0 through, which `||` would
        // drop. For the institute, '901' gives [901], 0 gives an empty list, and a missing key
        // leaves the list as it was.
        Object.assign(user, {
          usr_fname: body.fname,
          usr_lname: body.lname,
          usr_name: `${body.fname} ${body.lname}`,
          usr_company_name: body.company_name,
          usr_email: body.email,
          usr_phone_no: body.phone_no,
          usr_readable_dob: body.dob,
          usr_phone_country: body.phone_no_country,
          usr_country_code: body.user_country_code,
          usr_country: body.user_country,
          usr_overlap_booking: body.overlap_booking ?? user.usr_overlap_booking,
          usr_occupation: body.occupation ?? user.usr_occupation,
          user_parent_ids: institute === undefined ? user.user_parent_ids : [Number(institute)].filter(Boolean),
        });
        return ok({ user }, 'Profile updated successfully.');
      },
    }),
  ],
};
