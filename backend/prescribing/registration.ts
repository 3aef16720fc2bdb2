/*
 * Takes in a prescriber's registration, either as three numbered steps or as one page that holds
 * them together. The value of `form_type` picks the schema, and after that the keys present in the
 * body decide which parts are kept, so the one-page post runs through the same code as the steps.
 * Results go onto the account's member, partly into the user record and partly into the settings.
 * Pharmacies are asked only once their list arrives, and a pay-later application is passed on only
 * when the form says so. A second endpoint takes the one-page body again for the pay-later
 * application and its documents.
 */
import { z } from 'zod';
import { USER_TYPE } from '@/constants/Constants';
import { API_URL } from '@/constants/endpoints';
import { hasRole } from '@/store/accounts/user';
import { app, type Area, endpoint, ok } from '../area';
import type { Backend } from '../Backend';
import { keepLoanSettings, SUBMITTED } from '../finance/registration';
import { type Member, memberOf } from '../prescribers/network';
import { pharmacyLinksOf } from '../prescribers/pharmacies';
import {
  callingCode,
  change,
  code,
  commonParts,
  countryCode,
  day,
  flag,
  keepCommonParts,
  keepDocuments,
  list,
  text,
} from './parts';

/**
 * Some fields have one permitted value: the landline must come empty and `require_items` must be
 * 1. Anything else fails the check before an answer is made.
 */
const basic = commonParts.extend({
  'request-from': app,
  fname: text,
  lname: text,
  business_name: text,
  dob: day,
  address_full: text,
  county: text,
  email: text,
  mobile: text,
  phone_no_country: callingCode,
  country_code: countryCode,
  landline_number: z.literal(''),
  registration_no: text,
  vat_no: text,
  require_items: z.literal('1'),
});

/**
 * The fee is kept as the text that was typed, and must not be empty. The type comes as a digit in
 * text and is made a number in `keepAdvanced`.
 */
const advanced = z.strictObject({
  prescribe_for_others: flag,
  prescription_fees: z.string().min(1),
  prescribe_for_type: z.enum(['0', '1', '2']),
  display_name: text,
  verification_code: code,
});

/**
 * The default of `list` puts the key in the parsed body even when no pharmacy was ticked, so the
 * third step is still recognised by that key.
 */
const terms = z.strictObject({ selected_pharmacies: list });

/**
 * Gives several fields the same schema: `each(z.literal('0'), 'a', 'b')` makes an object with `a`
 * and `b`. The cast brings back the names, which Object.fromEntries loses, so that the inferred
 * body type still knows each field.
 */
const each = <Name extends string, Part>(part: Part, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, part])) as Record<Name, Part>;

/** The three steps in one post, with the pay-later application. */
const onePageBody = basic.extend({
  ...advanced.shape,
  ...terms.shape,
  form_type: z.undefined().optional(),
  'process-loan-settings': z.enum(['true', 'false']),
  ...each(z.string(), 'ridi8ru_legal_business_name', 'ridi8ru_business_owner_name', 'ridi8ru_bank_name'),
  ...each(z.string(), 'ridi8ru_bank_account_number', 'ridi8ru_bank_sort_code', 'directors_name', 'business_address'),
  ...each(z.string(), 'website', 'facebook_url', 'instagram_url', 'twitter_url'),
  ...each(z.literal(''), 'clinic_name', 'business_type', 'registered_company_number', 'pin', 'prescriber_name'),
  ...each(z.literal('0'), 'six_months_trading', 'medical_professional', 'work_along_side_prescriber'),
  ...each(z.literal('0'), 'credit_brokering', 'appointed_representative_elsewhere'),
  business_status: z.enum(['', 'Sole trader', 'Limited Company', 'Partnership']),
  ridi8ru_esign: z.base64(),
});

/**
 * The one-page body is the case without a `form_type`. It declares the key as undefined because a
 * discriminated union needs a value of the key for each of its members.
 */
const submitBody = z.discriminatedUnion('form_type', [
  basic.extend({ form_type: z.literal('1') }),
  advanced.extend({ form_type: z.literal('2') }),
  terms.extend({ form_type: z.literal('3') }),
  onePageBody,
]);

/**
 * The basic step. The shared parts go first and are awaited, so a failed upload rejects before the
 * registration mark and the names are written.
 */
async function keepBasic(backend: Backend, member: Member, body: z.infer<typeof basic>) {
  await keepCommonParts(backend, member, body);
  // Marks the user as having begun to register. Sending the step again writes the same id.
  member.user.prescriber_registration = { id: member.id };
  // Some names differ between form and settings: `address_full` is kept as `address_string` and
  // `mobile` as `prr_phone_no`. A null from the form clears the stored value.
  change(member, {
    prr_fname: body.fname,
    prr_lname: body.lname,
    prr_business_name: body.business_name,
    prr_dob: body.dob,
    address_string: body.address_full,
    prr_county: body.county,
    prr_email: body.email,
    prr_phone_no: body.mobile,
    prr_phone_country: body.phone_no_country,
    prr_country_code: body.country_code,
    prr_registration_no: body.registration_no,
    prr_vat_no: body.vat_no,
  });
}

function keepAdvanced(member: Member, body: z.infer<typeof advanced>) {
  // An empty code is stored as null, so sending the step with a blank code removes an earlier one.
  member.user.usr_verification_code = body.verification_code || null;
  // When prescribing for others is off, the type becomes 0 whatever was picked; when it is on, "2"
  // becomes 2. So a stored 0 can come from either field.
  change(member, {
    prr_display_name: body.display_name,
    prr_prescription_fee: body.prescription_fees,
    prr_prescribe_for_type: body.prescribe_for_others && Number(body.prescribe_for_type),
  });
}

/**
 * Asks the chosen pharmacies and gives the user a role. An empty list asks nobody, but the role is
 * still seen to.
 */
function apply({ user }: Member, pharmacyIds: string[]) {
  const links = pharmacyLinksOf(user);
  // An existing link is left alone, so applying again neither resets its status nor its date, and
  // an id that is listed twice makes one link.
  for (const id of pharmacyIds) links[id] ??= { status: 'requested', date: new Date().toISOString() };
  // The roles are a plain array that would take the same role twice, hence the check before the
  // push.
  if (!hasRole(user, USER_TYPE.PRESCRIBER, USER_TYPE.NON_PRESCRIBER, USER_TYPE.NON_REGISTERED_PRESCRIBER))
    user.user_roles.push(USER_TYPE.NON_REGISTERED_PRESCRIBER);
}

export const registration: Area = {
  endpoints: [
    endpoint<z.infer<typeof submitBody>>({
      path: API_URL.PRESCRIBER_REGISTRATION,
      body: submitBody,
      async answer({ account, body, backend }) {
        const member = memberOf(account.user);
        // The steps are told apart by a key that only they bring. The one-page body has all three
        // keys and passes through each part in turn.
        if ('fname' in body) await keepBasic(backend, member, body);
        if ('prescribe_for_others' in body) keepAdvanced(member, body);
        // The first and second step end here without a message, as nothing has been sent to a
        // pharmacy yet.
        if (!('selected_pharmacies' in body)) return ok({});

        apply(member, body.selected_pharmacies);
        // The third step has no loan fields, and the test of `form_type` narrows the body to the
        // one-page form. The choice is compared as text because "false" would count as true.
        if (!body.form_type && body['process-loan-settings'] === 'true') await keepLoanSettings(account, body, backend);
        return ok({}, 'Your application has been sent to the pharmacies for approval.');
      },
    }),

    endpoint<z.infer<typeof onePageBody>>({
      path: API_URL.ONBOARD_LOAN_SETTINGS,
      body: onePageBody,
      // Requires the complete one-page body, but writes only its documents to the settings here.
      // The rest is handed to `keepLoanSettings` when the application is wanted, and the message
      // is the same either way.
      async answer({ account, body, backend }) {
        await keepDocuments(backend, memberOf(account.user), body);
        if (body['process-loan-settings'] === 'true') await keepLoanSettings(account, body, backend);
        return ok({}, SUBMITTED);
      },
    }),
  ],
};
