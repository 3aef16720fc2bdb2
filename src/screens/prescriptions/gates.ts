// What keeps a user from the two forms.
import { needsPin } from '@/components/prescribers/needsPin';
import { isOn } from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import type { PrescriberProfileRecord } from '@/store/prescribers/types';

type OwnRecord = Pick<PrescriberProfileRecord, 'occupation' | 'pin_expire_date' | 'blocked'>;

/** Its `link` leads to the user's settings. */
export type Gate = { text: string; link?: string; isRyft?: true };

const PIN_EXPIRY: Gate = {
  text: 'Please add your PIN expiry in order to create prescription.',
  link: 'Click here to add your PIN expiry',
};
const BLOCKED: Gate = { text: 'Sorry but your account is blocked, so you can not create prescription!' };

const WRITING_GATES: (Gate & { when: (user: UserRecord, own?: OwnRecord) => boolean })[] = [
  {
    when: (user) => !user.usr_verification_code,
    text: 'Please add your verification code in order to create prescription.',
    link: 'Click here to add your verification code',
  },
  {
    when: (user) => !isOn(user.prescriber_address_added),
    text: 'Please complete your address details by providing Street name, House name/No and full postcode.',
    link: 'Click here to add your address details!',
  },
  {
    when: (user) => !isOn(user.prescriber_valid_occupation),
    text: 'Please select your occupation in order to create prescription.',
    link: 'Click here to select your occupation!',
  },
  {
    when: (user) => !isOn(user.allow_prescription_creation),
    text: 'Connect your Ryft account or create a new one to start collecting create prescriptions and receive prescription fees.',
    isRyft: true,
  },
  { when: (_, own) => !!own && !own.pin_expire_date, ...PIN_EXPIRY },
  { when: (_, own) => !!own && own.blocked !== 'na', ...BLOCKED },
];

/** Without the prescriber's own record, only the user's flags count. */
export const writingGateOf = (user: UserRecord, own?: OwnRecord) => WRITING_GATES.find(({ when }) => when(user, own));

/** Nothing keeps a practitioner from asking while their own record is unknown. */
export function requestGateOf(own: OwnRecord | undefined) {
  if (!own) return;
  if (needsPin(own.occupation) && !own.pin_expire_date) return PIN_EXPIRY;
  if (own.blocked !== 'na') return BLOCKED;
}
