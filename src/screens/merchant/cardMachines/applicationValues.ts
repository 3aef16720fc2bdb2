/*
 * Translates between the server's application record, the values of the form and the save request.
 * A form starts either from the user's profile or from a stored application, and a picked place
 * overwrites one of its two addresses. The request lays the form's values over the stored record,
 * or over a set of blanks for a new application, so later spreads win and fields outside the form
 * survive.
 */
import type { AddressNames } from '@/components/address/correction';
import type { PlaceAddress } from '@/components/address/place';
import { type PhoneCountry, phoneCountryOf } from '@/components/ui';
import { type Id, reverseDate, storedDay } from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import type { CardReaderApplicationRecord } from '@/store/merchant/application';
import type { CardReaderSaveRequest } from '@/store/merchant/types';

/**
 * The prefix of the two address groups in the form; field names are built from it.
 */
export type Whose = 'business' | 'owner';

/**
 * Serves twice: its type gives the text fields of the form, and its keys tell `textsOf` what to
 * copy. A field added here is also sent with the request.
 */
const BLANK = {
  business_name: '',
  business_address: '',
  business_house_no: '',
  business_street: '',
  business_city: '',
  business_postcode: '',
  merchant_first_name: '',
  merchant_last_name: '',
  merchant_email: '',
  merchant_phone: '',
  owner_dob: '',
  owner_address: '',
  owner_house_no: '',
  owner_street: '',
  owner_city: '',
  owner_postcode: '',
};

/** What a new application is sent with, where the form has nothing to say. */
const NEW_APPLICATION = {
  elementId: 0,
  sole_trader_name: '',
  partnership_name: '',
  company_name: '',
  business_address: '',
  business_latitude: '',
  business_longitude: '',
  owner_latitude: '',
  owner_longitude: '',
  bank_name: '',
  bank_sortcode: '',
  bank_account_no: '',
};

/**
 * The four coordinates are optional on purpose. While no place has been picked they are missing
 * from the values, so the spread in the request leaves the stored ones alone.
 */
export type ApplicationValues = typeof BLANK & { business_name_type: Id | null; country: PhoneCountry } & {
  [Key in `${Whose}_${'latitude' | 'longitude'}`]?: number | '';
};

/**
 * Copies only the names in `BLANK` and makes each value a string: 12 becomes '12', while null and
 * a missing key become ''. Inputs and length checks can therefore count on text.
 */
const textsOf = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.keys(BLANK).map((name) => [name, String(record[name] ?? '')])) as typeof BLANK;

/**
 * Prefills what the profile knows; without a user the texts are all blank.
 */
export const newValuesOf = (user: UserRecord | null): ApplicationValues => ({
  ...textsOf({
    merchant_first_name: user?.usr_fname,
    merchant_last_name: user?.usr_lname,
    merchant_email: user?.usr_email,
    merchant_phone: user?.usr_phone_no,
  }),
  business_name_type: null,
  country: phoneCountryOf(),
});

/**
 * The date has to come after the spread, or the stored form of it would win. The name type is not
 * taken over, so the user must choose it again before the checks let the form through.
 */
export const storedValuesOf = (stored: CardReaderApplicationRecord): ApplicationValues => ({
  ...textsOf({ ...stored, owner_dob: storedDay(stored.owner_dob) }),
  business_name_type: null,
  country: phoneCountryOf(stored.merchant_phone_country_code, stored.merchant_phone_country),
});

/**
 * Covers the coordinates as well as the texts. With 'business' the keys run from
 * `business_address` to `business_longitude`, and the owner's address is left untouched.
 */
export const placeValuesOf = (whose: Whose, place: PlaceAddress): Partial<ApplicationValues> => ({
  [`${whose}_address`]: place.full,
  [`${whose}_house_no`]: place.houseNo,
  [`${whose}_street`]: place.street,
  [`${whose}_city`]: place.city,
  [`${whose}_postcode`]: place.postcode,
  [`${whose}_latitude`]: place.latitude,
  [`${whose}_longitude`]: place.longitude,
});

/**
 * Tells the address correction which form fields belong together. `ofPlace` names the coordinates,
 * which have no input of their own.
 */
export const addressNamesOf = (whose: Whose): AddressNames<ApplicationValues> => ({
  whole: `${whose}_address`,
  houseNo: `${whose}_house_no`,
  street: `${whose}_street`,
  city: `${whose}_city`,
  postcode: `${whose}_postcode`,
  ofPlace: [`${whose}_latitude`, `${whose}_longitude`],
});

/** The server takes the whole application, so what the form does not show goes back as it came. */
export const applicationRequestOf = (
  { country, business_address, ...values }: ApplicationValues,
  stored: CardReaderApplicationRecord | null,
  companyId: Id,
): CardReaderSaveRequest => ({
  ...(stored ?? NEW_APPLICATION),
  ...values,
  // The server never sends this line, so an empty one could wipe what it holds.
  ...(business_address && { business_address }),
  // Year first, unlike the dates of other forms.
  owner_dob: reverseDate(values.owner_dob),
  merchant_phone_country_code: country.callingCode,
  merchant_phone_country: country.countryCode,
  'request-from': 'app',
  step: 1,
  companyId,
});
