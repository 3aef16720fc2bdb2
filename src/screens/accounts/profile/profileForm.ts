/*
 * Turns a user record into an editable profile form, checks it and turns it into an update
 * request. `choicesOf` prepares the lists to choose from, and `profileFormOf` needs its institutes
 * to find the user's current one.
 */
import { type Check, type PhoneCountry, phoneCountryOf, phoneCountryOnWire, rule } from '@/components/ui';
import { bit, dobValidation, type Flag, type Id, sameId, textOf, USER_TYPE } from '@/constants';
import type { ProfileResponse, ProfileUpdateRequest, UserRecord } from '@/store/accounts/types';
import { hasRole } from '@/store/accounts/user';
import { nameChecks } from '../accountChecks';

export type Choice = { id: Id; title: string };

export type ProfileForm = {
  fname: string;
  lname: string;
  companyName: string;
  email: string;
  /** "DD-MM-YYYY" or empty. */
  dob: string;
  phoneNo: string;
  country: PhoneCountry;
  /**
   * Undefined when no parent id of the user is among the institutes passed in.
   */
  institute?: Choice;
  /**
   * `profileFormOf` leaves this unset, so the caller fills it in before `occupationChecks` can
   * pass.
   */
  occupation?: Choice;
  /** Not shown here, but a save sends it too. */
  overlapsBookings: Flag;
};

/**
 * An empty date of birth passes; otherwise the result of `dobValidation` is both the test and the
 * message.
 */
export const profileChecks: Check<ProfileForm>[] = [
  ...nameChecks,
  rule('email', 'customEmail'),
  rule('phoneNo', 'validPhoneNo'),
  { field: 'dob', when: ({ dob }) => !!dob && !!dobValidation(dob), message: ({ dob }) => dobValidation(dob) },
];

/** The occupations come with the profile, so this also stops a save over a profile that was never loaded. */
export const occupationChecks: Check<ProfileForm>[] = [
  { field: 'occupation', when: ({ occupation }) => !occupation, message: 'Please select your occupation' },
];

export const choosesInstitute = (user?: UserRecord) =>
  hasRole(user, USER_TYPE.USER) && !hasRole(user, USER_TYPE.TRAINING_INSTITUTE);

/**
 * Id 0 is the same value that `profileRequestOf` falls back to when nothing is chosen. Occupation
 * ids are object keys and therefore strings, and JavaScript lists integer-like keys in ascending
 * order, whatever order they arrived in.
 */
export const choicesOf = ({ trainingInstitutes, occupationsList }: ProfileResponse) => ({
  institutes: [
    { id: 0, title: 'N/A' },
    ...(trainingInstitutes ?? []).map(({ usr_id, user_name }) => ({ id: usr_id, title: user_name })),
  ],
  occupations: Object.entries(occupationsList ?? {}).map(([id, title]) => ({ id, title })),
});

/** Everything but the occupation, which is set once and then only by the user. */
export const profileFormOf = (user?: UserRecord, institutes: Choice[] = []): ProfileForm => ({
  fname: user?.usr_fname ?? '',
  lname: user?.usr_lname ?? '',
  companyName: user?.usr_company_name ?? '',
  email: user?.usr_email ?? '',
  dob: user?.usr_readable_dob ?? '',
  phoneNo: textOf(user?.usr_phone_no),
  country: phoneCountryOf(user?.usr_phone_country, user?.usr_country_code),
  institute: institutes.find(({ id }) => user?.user_parent_ids?.some((parentId) => sameId(parentId, id))),
  overlapsBookings: bit(user?.usr_overlap_booking),
});

/**
 * Spreading false adds nothing, so `parent_training_institutes` is absent, not 0, for a user who
 * may not choose one.
 */
export function profileRequestOf(form: ProfileForm, user?: UserRecord): ProfileUpdateRequest {
  const { code, country } = phoneCountryOnWire(form.country);
  return {
    fname: form.fname,
    lname: form.lname,
    company_name: form.companyName,
    email: form.email,
    phone_no: form.phoneNo,
    dob: form.dob,
    phone_no_country: code,
    user_country_code: country,
    user_country: country,
    overlap_booking: bit(form.overlapsBookings),
    occupation: form.occupation?.id,
    ...(choosesInstitute(user) && { parent_training_institutes: form.institute?.id ?? 0 }),
  };
}
