/*
 * Holds the conditions that keep a prescriber from writing, each with the text to show. `gateOf`
 * goes through them from the top and returns the first that applies, or undefined if none does, so
 * the order of the list decides which obstacle is shown.
 */
import type { UserRecord } from '@/store/accounts/types';
import type { PrescriberProfileRecord } from '@/store/prescribers/types';

type OwnRecord = Pick<PrescriberProfileRecord, 'pin_expire_date' | 'blocked'>;

/** What keeps a prescriber from writing. Its `link` leads to the prescriber's settings. */
export type Gate = { when: (user: UserRecord, own?: OwnRecord) => boolean; text: string; link?: string; isRyft?: true };

/**
 * Someone who lacks both the verification code and the address is told about the code first, and
 * about the address only once the code is there.
 */
const GATES: Gate[] = [
  {
    when: (user) => !user.usr_verification_code,
    text: 'Please add your verification code in order to create prescription.',
    link: 'Click here to add your verification code',
  },
  {
    when: (user) => !user.prescriber_address_added,
    text: 'Please complete your address details by providing Street name, House name/No and full postcode.',
    link: 'Click here to add your address details!',
  },
  {
    when: (user) => !user.prescriber_valid_occupation,
    text: 'Please select your occupation in order to create prescription.',
    link: 'Click here to select your occupation!',
  },
  {
    when: (user) => !user.allow_prescription_creation,
    text: 'Connect your Ryft account or create a new one to start collecting create prescriptions and receive prescription fees.',
    isRyft: true,
  },
  {
    when: (_, own) => !!own && !own.pin_expire_date,
    text: 'Please add your PIN expiry in order to create prescription.',
    link: 'Click here to add your PIN expiry',
  },
  {
    // Only the exact value 'na' passes. A record with an empty or missing `blocked` is held back
    // as well.
    when: (_, own) => !!own && own.blocked !== 'na',
    text: 'Sorry but your account is blocked, so you can not create prescription!',
  },
];

/** Without the prescriber's own record, only the user's flags count. */
export const gateOf = (user: UserRecord, own?: OwnRecord) => GATES.find(({ when }) => when(user, own));
