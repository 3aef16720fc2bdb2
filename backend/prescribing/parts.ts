// The parts that the settings and the registration share, and what they make of a prescribing profile.
import { basename } from 'node:path';
import { z } from 'zod';
import { reverseDate } from '@/constants/dates';
import type { PrescriberSettingsRecord } from '@/store/prescribing/types';
import { PRESCRIBER_OCCUPATIONS } from '../accounts/profile';
import type { Backend } from '../Backend';
import type { Member } from '../prescribers/network';

/** A form says "null" for no value. */
const orNone = (part: z.ZodString) => z.union([z.literal('null').transform(() => null), part]);

/**
 * Only the exact word null becomes a null. An empty text stays an empty text, so later code meets
 * both.
 */
export const text = orNone(z.string());
/**
 * Accepts just these two digits and turns them into the numbers 0 and 1, so the result can be
 * tested for truth; as text, '0' would count as true.
 */
export const flag = z.enum(['0', '1']).transform((it) => (it === '1' ? 1 : 0));
/**
 * Takes year-first days, an empty text or "null". Only the shape is checked, so 2024-99-99 passes.
 */
export const isoDay = orNone(z.string().regex(/^(\d{4}-\d\d-\d\d)?$/));
/** Comes day first, and is kept year first. */
export const day = orNone(z.string().regex(/^(\d\d-\d\d-\d{4})?$/)).transform((it) => it && reverseDate(it));
/**
 * Stays text, so that leading zeros survive: 0042 is not 42. Empty means that no code was given,
 * and "null" is refused here.
 */
export const code = z.string().regex(/^(\d{4})?$/);
/**
 * A form without this field gives an empty list, so readers need no check for a missing one.
 */
export const list = z.array(z.string()).default([]);
/**
 * Digits alone, without a plus sign; empty passes.
 */
export const callingCode = z.string().regex(/^\d*$/);
export const countryCode = z.string().regex(/^([a-z]{2})?$/);

/**
 * A missing field and the word "null" both end as `undefined`, so one truth test tells whether
 * there is a new file. Other text is refused.
 */
const document = z.union([z.literal('null').transform(() => undefined), z.instanceof(File)]).optional();

/**
 * Being strict, this refuses unknown keys, and the bodies that extend it must name whatever else
 * their form sends. The document count needs at least one digit, since Number would quietly turn
 * an empty text into 0.
 */
export const commonParts = z.strictObject({
  profile: z.base64(),
  title: z.enum(['', 'mr', 'dr', 'miss', 'mrs', 'sir', 'mx']),
  occupation: z.string(),
  display_name: text,
  address: text,
  address2: text,
  city: text,
  state: text,
  postcode: text,
  street_name: text,
  house_no: text,
  latitude: text,
  longitude: text,
  'total-documents-count': z.string().regex(/^\d+$/).transform(Number),
  existing_documents: list,
  pin_expire_date: day,
  insurance_document: document,
  identity_document: document,
  training_certificate: document,
  training_provider: text,
  trainer_name: text,
  trainer_phone_no: text,
  trainer_phone_no_country: callingCode,
  trainer_country_code: countryCode,
  insurance_company: text,
  insurance_expire_date: day,
});

/**
 * The shape after the transforms: days are year first, "null" is already null and the document
 * count is a number.
 */
type CommonParts = z.infer<typeof commonParts>;

/** Changes the profile, and the facts of the user record that follow from it. What is `undefined` stays. */
export function change({ user, settings }: Member, fields: PrescriberSettingsRecord) {
  // Without the filter, Object.assign would copy `undefined` over stored values. A null does pass
  // and clears the field, so callers choose between keeping and clearing by which of the two they
  // hand in.
  Object.assign(settings, Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)));
  // Read from the merged settings and not from `fields`, so a change that leaves the address out
  // still gives the right answer. All three parts are needed: a house number and a street with a
  // null postcode give false.
  user.prescriber_address_added = !!(settings.prr_house_no && settings.prr_street_name && settings.prr_zipcode);
  user.prescriber_valid_occupation = PRESCRIBER_OCCUPATIONS.includes(String(settings.prr_occupation));
}

/**
 * Writes straight into the settings, without `change`, because the two facts derived there do not
 * depend on documents. The registration also calls this by itself for the pay-later post.
 */
export async function keepDocuments(backend: Backend, member: Member, body: CommonParts) {
  for (const name of ['insurance_document', 'identity_document', 'training_certificate'] as const) {
    const file = body[name];
    // The form's name plus `_url` is the key, as in `insurance_document_url`. Without a new file
    // the address kept earlier stays.
    if (file) member.settings[`${name}_url`] = await backend.keepUpload(file);
  }
}

/**
 * Shared by the first registration step and the settings form. It must be awaited, since the
 * fields are written only after the uploads are kept.
 */
export async function keepCommonParts(backend: Backend, member: Member, body: CommonParts) {
  // An empty picture means no new one, and leaves both picture fields as they are.
  if (body.profile) {
    member.user.usr_profile_img = backend.keepPicture(body.profile);
    // Holds the last part of the picture's path, so it has to be set after the full path above.
    member.user.usr_profile = basename(member.user.usr_profile_img);
  }
  await keepDocuments(backend, member, body);
  // The coordinates are converted only when there is something in them: "51.5" becomes 51.5, while
  // null and an empty text stay as they are. A bare Number would turn both into 0, which is a real
  // position.
  change(member, {
    prr_dt_title: body.title,
    prr_occupation: body.occupation,
    prr_display_name: body.display_name,
    prr_address: body.address,
    prr_address_2: body.address2,
    prr_city: body.city,
    prr_state: body.state,
    prr_zipcode: body.postcode,
    prr_street_name: body.street_name,
    prr_house_no: body.house_no,
    prr_latitude: body.latitude && Number(body.latitude),
    prr_longitude: body.longitude && Number(body.longitude),
    prr_pin_expire: body.pin_expire_date,
    prr_training_provider: body.training_provider,
    prr_trainer_name: body.trainer_name,
    prr_trainer_phone_no: body.trainer_phone_no,
    prr_trainer_phone_country: body.trainer_phone_no_country,
    prr_trainer_country_code: body.trainer_country_code,
    prr_insurance_company: body.insurance_company,
    prr_insurance_expire: body.insurance_expire_date,
  });
}
