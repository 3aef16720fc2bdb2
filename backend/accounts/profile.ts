/*
 * Reads and edits the signed-in user's profile: the form fields, the profile picture, the company
 * logo and the training provider role. The handlers that edit change the account's own user object
 * and return it whole, so the app can replace its copy from the answer. Pictures arrive as Base64
 * text, are kept by the backend, and appear on the user as addresses. Nothing here needs a
 * particular order of calls.
 */
import { basename } from 'node:path';
import { z } from 'zod';
import { USER_TYPE } from '@/constants/Constants';
import { API_URL } from '@/constants/endpoints';
import type { ProfileRequest, ProfileResponse, ProfileUpdateRequest, UserAnswer } from '@/store/accounts/types';
import { type Area, bit, endpoint, id, nothing, ok, platform, refuse } from '../area';
import { noPicture } from '../seed';
import { accountAt } from './mailedCodes';

/**
 * Keys of `OCCUPATIONS`, as text because object keys are text: Dentist, Doctor, Nurse and
 * Pharmacist.
 */
export const PRESCRIBER_OCCUPATIONS = ['3', '4', '5', '6'];

/**
 * Not every key is a number, so the update schema accepts one of these keys as well as an id.
 */
export const OCCUPATIONS: Record<string, string> = {
  1: 'Aesthetic Practitioner',
  2: 'Beauty Therapist',
  3: 'Dentist',
  4: 'Doctor',
  5: 'Nurse',
  6: 'Pharmacist',
  healthcare: 'Healthcare Assistant',
  other: 'Other',
};

const INSTITUTES = [
  { usr_id: 901, user_name: 'Northgate Aesthetics Academy' },
  { usr_id: 902, user_name: 'Riverside Training School' },
];

export const profile: Area = {
  endpoints: [
    endpoint<ProfileRequest, ProfileResponse>({
      path: API_URL.GET_PROFILE,
      body: z.strictObject({
        platform,
        'training-institutes-list': z.literal(1).optional(),
        'request-from': z.literal('stripe-connect').optional(),
        'check-yotta-onboarding': z.boolean().optional(),
      }),
      // `trainingInstitutes` stays undefined unless the body asks for the list.
      answer: ({ account, body }) =>
        ok({
          user: account.user,
          trainingInstitutes: body['training-institutes-list'] && INSTITUTES,
          occupationsList: OCCUPATIONS,
          prescriberOccupations: PRESCRIBER_OCCUPATIONS,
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
        overlap_booking: bit.optional(),
        occupation: z.union([id, z.enum(Object.keys(OCCUPATIONS))]).optional(),
        parent_training_institutes: id.optional(),
        'request-from-section': z.literal('update-country').optional(),
      }),
      answer({ account: { user }, body, backend }) {
        // `accountAt` ignores case, so an address that differs from another user's only in
        // capitals counts as taken. The caller may be the holder found, which is how an unchanged
        // address, or one with new capitals, gets through.
        const holder = accountAt(backend, body.email);
        if (holder && holder.user !== user) return refuse('This email address is already in use.');
        const institute = body.parent_training_institutes;
        // Runs only after the address check, so a refusal changes nothing. `usr_name` is derived
        // from the two names and has to be written along with them. An absent optional key keeps
        // the stored value, while an `overlap_booking` of 0 is saved, since `??` passes over only
        // null and undefined. An institute of '902' gives [902]; 0 becomes an empty list, because
        // `filter(Boolean)` drops it.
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

    endpoint<{ profile: string }, UserAnswer>({
      path: API_URL.UPLOAD_PROFILE_PICTURE,
      body: z.strictObject({ profile: z.base64().min(1) }),
      answer({ account: { user }, body, backend }) {
        user.usr_profile_img = backend.keepPicture(body.profile);
        // The last part of the address, "picture.png" or "picture.jpeg". These names hold nothing
        // that the address encodes, so no decoding is needed.
        user.usr_profile = basename(user.usr_profile_img);
        return ok({ user }, 'Profile picture updated successfully.');
      },
    }),

    endpoint<object, UserAnswer>({
      path: API_URL.REMOVE_PROFILE_PICTURE,
      body: nothing,
      answer({ account: { user }, backend }) {
        // Both fields change together, as they do on upload: the image falls back to what
        // `noPicture` gives for this site, and the file name is emptied.
        user.usr_profile_img = noPicture(backend.url);
        user.usr_profile = '';
        return ok({ user }, 'Profile picture removed successfully.');
      },
    }),

    endpoint<{ company_logo: string }, UserAnswer>({
      path: API_URL.UPLOAD_COMPANY_PICTURE,
      body: z.strictObject({ company_logo: z.base64().min(1) }),
      answer({ account: { user }, body, backend }) {
        // Unlike the profile picture, the logo has no separate file name to keep in step.
        user.usr_company_logo_img = backend.keepPicture(body.company_logo);
        return ok({ user }, 'Company logo updated successfully.');
      },
    }),

    endpoint<object, UserAnswer>({
      path: API_URL.REMOVE_COMPANY_PICTURE,
      body: nothing,
      answer({ account: { user }, backend }) {
        user.usr_company_logo_img = noPicture(backend.url);
        return ok({ user }, 'Company logo removed successfully.');
      },
    }),

    endpoint<object, UserAnswer>({
      path: API_URL.UPGRADE_TO_TRAINING_PROVIDER,
      body: z.strictObject({ platform }),
      answer({ account: { user } }) {
        // Keeps the role from being listed twice when the request is repeated.
        if (user.user_roles.includes(USER_TYPE.TRAINING_INSTITUTE))
          return refuse('You are a training provider already.');
        // Adds to the roles that the user has, so the earlier ones stay.
        user.user_roles.push(USER_TYPE.TRAINING_INSTITUTE);
        return ok({ user }, 'You are now listed as a training provider.');
      },
    }),
  ],
};
