/*
 * Defines the demonstration accounts and the blank user record that they build on. One table
 * supplies the account names, the email addresses, the differences between the users and the
 * sign-in help. `seedAccounts` lays three layers over each other: the record of a new user, the
 * values of an established practice, and the account's own exceptions. Nothing is kept here
 * between calls, so each call gives new records.
 */
import type { UserRecord } from '@/store/accounts/types';
import type { Account } from './Backend';

/** The password of every demonstration account. */
export const PASSWORD = 'Demo!pass1';

/**
 * `about` appears only in the sign-in help. `user` holds just what differs from the common values.
 */
type Seed = { about: string; first: string; last: string; user?: Partial<UserRecord> };

/**
 * Ids follow the order, so practitioner is 1 and prescriber is 2; an entry inserted in between
 * renumbers those after it. The prescription seeds look up some of these people by full name, so a
 * new name must be changed there too. `satisfies` checks the entries but keeps their keys, which
 * `AccountName` needs.
 */
const SEEDS = {
  practitioner: { about: 'a busy practice; no prompts', first: 'Amelia', last: 'Hart' },
  prescriber: {
    about: 'a prescriber, with Stripe, who signs with the code 1234',
    first: 'Daniel',
    last: 'Osei',
    user: {
      user_roles: [0, 3],
      linked_stripe_account: true,
      linked_account_details: {
        email: 'prescriber@example.com',
        settings: { dashboard: { display_name: 'Osei Aesthetics' } },
      },
      linked_yotta_account: true,
      usr_verification_code: '1234',
      prescriber_address_added: true,
      prescriber_valid_occupation: true,
      allow_prescription_creation: true,
    },
  },
  unregistered: { about: 'a non-registered prescriber', first: 'Priya', last: 'Nair', user: { user_roles: [0, 6] } },
  norole: { about: 'no prescriber role', first: 'Chloe', last: 'Marsh', user: { user_roles: [0] } },
  newcomer: {
    about: 'no role, no finance, no records',
    first: 'Noah',
    last: 'Finch',
    user: { user_roles: [0], usr_ridi8ru_status: 0, allow_add_to_cart: false },
  },
  partner: { about: 'held by the partner system', first: 'Freya', last: 'Lind', user: { owner_system: 'quillon' } },
  nophone: { about: 'no phone number', first: 'Omar', last: 'Reid', user: { usr_phone_no: '', usr_phone_country: '' } },
  nopanel: { about: 'dashboard panel off', first: 'Isla', last: 'Moss', user: { usr_show_dashboard: 0 } },
  paylater0: { about: 'pay-later not set up', first: 'Ella', last: 'Shaw', user: { usr_ridi8ru_status: 0 } },
  paylater1: { about: 'pay-later awaiting approval', first: 'Jack', last: 'Bell', user: { usr_ridi8ru_status: 1 } },
  milestones: { about: 'milestones waiting', first: 'Maya', last: 'Cole' },
  outdated: { about: 'told of a newer version', first: 'Leo', last: 'Ward' },
} satisfies Record<string, Seed>;

/**
 * Taken from the table's keys, so a new entry extends the type by itself.
 */
export type AccountName = keyof typeof SEEDS;

const emailOf = (name: string) => `${name}@example.com`;

/** What stands for a picture that the user has not set. */
export const noPicture = (url: string) => `${url}pictures/user.png`;

/** The record of someone who has only just registered. */
export function newUser(url: string, id: number, first: string, last: string, email: string): UserRecord {
  // A function, so that the two entries of `documentsList` are separate objects. With one shared
  // object, filling in the first document would fill in the second.
  const noDocument = () => ({ usr_doc_doc: '', document_url: '', usr_doc_status: '' });
  // The addresses are joined without a slash, so `url` must end in one, as the one from
  // `startBackend` does.
  return {
    usr_id: id,
    usr_fname: first,
    usr_lname: last,
    usr_name: `${first} ${last}`,
    usr_email: email,
    usr_company_name: '',
    usr_phone_no: '',
    usr_phone_country: '',
    usr_country_code: 'gb',
    usr_country: 'gb',
    usr_readable_dob: '',
    usr_profile: '',
    usr_profile_img: noPicture(url),
    usr_company_logo_img: noPicture(url),
    usr_occupation: null,
    user_parent_ids: [],
    usr_reg_no: '',
    usr_reg_no_status: '',
    documentsList: [noDocument(), noDocument()],
    usr_overlap_booking: 0,
    usr_use_password_for_directory: 0,
    usr_verification_code: null,
    usr_ridi8ru_status: 0,
    usr_show_dashboard: 1,
    usr_additional_data: {},
    user_roles: [0],
    user_country_options: {
      currency: '£',
      code: 'gb',
      phone_code: '44',
      shop_status: 'active',
      prescriber_status: 'active',
      training_status: 'active',
      insurance_status: 'active',
      strip_connect_status: 'active',
    },
    owner_system: 'nuvela',
    prescriber_registration: null,
    prescriber_address_added: false,
    prescriber_valid_occupation: false,
    allow_prescription_creation: false,
    linked_stripe_account: false,
    linked_ryft_account_id: '',
    linked_yotta_account: false,
    affiliation_link: `${url}refer/${id}`,
    shop_info_messages: [],
    allow_add_to_cart: false,
  };
}

/**
 * Later layers win. `usr_ridi8ru_status` is 0 for a new user and 2 for an established one, and
 * paylater1 then sets it to 1. The exceptions are cloned because they hold nested objects and
 * arrays: a change made through one back end would otherwise reach the table and every later back
 * end in the process.
 */
export const seedAccounts = (url: string) =>
  Object.entries<Seed>(SEEDS).map(([name, { first, last, user }], index): Account => ({
    name: name as AccountName,
    password: PASSWORD,
    isVerified: true,
    user: {
      ...newUser(url, index + 1, first, last, emailOf(name)),
      usr_company_name: `${last} Aesthetics`,
      usr_phone_no: '07700900123',
      usr_phone_country: '44',
      usr_readable_dob: '14-03-1988',
      usr_occupation: 1,
      prescriber_registration: name === 'unregistered' ? {} : null,
      usr_ridi8ru_status: 2,
      allow_add_to_cart: true,
      user_roles: [0, 4],
      ...structuredClone(user),
    },
  }));

/** Whether the account starts with clients, clinics and other records. */
export const hasRecords = ({ name }: Account) => name !== undefined && name !== 'newcomer';

/**
 * The longest address has 24 characters, so a width of 27 keeps the descriptions in one column.
 */
export const describeAccounts = () =>
  [
    `Sign in with the password ${PASSWORD} as:`,
    ...Object.entries(SEEDS).map(([name, { about }]) => `  ${emailOf(name).padEnd(27)} ${about}`),
  ].join('\n');
