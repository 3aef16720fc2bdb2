/*
 * Turns account and registration records into values for the profile form, and the filled form
 * back into request bodies. The readers return partial Values, which have to be merged into a
 * complete set before a body can be built. On the way out, applicantPartsOf and prescribingPartsOf
 * hold what the step bodies have in common with the one-page application, and each step body names
 * its step in form_type. Nothing here keeps state: every function works from its arguments alone.
 */
import { phoneCountryOf, phoneCountryOnWire } from '@/components/ui';
import type { Id } from '@/constants';
import type { UserRecord } from '@/store/accounts/types';
import type { PrescriberRegistrationPayload, PrescriberSettingsRecord } from '@/store/prescribing/types';
import { keyIn, type Occupations } from '../profile/occupations';
import {
  codeToSend,
  credentialPartsOf,
  dayFirst,
  PRESCRIBES_FOR,
  textOf,
  type Values,
  valuesOfRecord,
} from '../profile/values';

/** What follows from an occupation, whether it was stored or just chosen. */
export function answersOf(occupation: Id | null, { nonPresOccupations }: Occupations) {
  // Prescribing is the default: an occupation that keyIn does not find in nonPresOccupations
  // counts as a prescribing one. The two flags start as opposites, but the form may change
  // prescribeForOthers later on its own.
  const prescribes = keyIn(nonPresOccupations, occupation) === null;
  return { showNonPrescirberFields: !prescribes, prescribeForOthers: prescribes };
}

/** What every application takes from the account, also that of someone who has applied before. */
export const valuesOfAccount = (user: UserRecord, occupations: Occupations): Partial<Values> => ({
  documents: (user.documentsList ?? [])
    .slice(0, 2)
    .flatMap((it) => (it?.usr_doc_doc ? [{ fileName: it.usr_doc_doc, url: it.document_url }] : [])),
  occupation: keyIn(occupations.all, user.usr_occupation),
});

export const valuesOfNewApplicant = (user: UserRecord): Partial<Values> => ({
  profilePictureUrl: user.usr_profile_img,
  firstName: user.usr_fname,
  lastName: user.usr_lname,
  businessName: textOf(user.usr_company_name),
  dob: textOf(user.usr_readable_dob),
  email: user.usr_email,
  mobileNo: textOf(user.usr_phone_no),
  mobileCountry: phoneCountryOf(user.usr_phone_country, user.usr_country_code),
  registrationNo: textOf(user.usr_reg_no),
});

/**
 * The spread has to come first, so that the fields named below it win over the same keys from
 * valuesOfRecord. The type of prescribing is made a number, so a stored '2' becomes 2, and a
 * missing one becomes NOBODY.
 */
export const valuesOfRegistration = (record: PrescriberSettingsRecord, occupations: Occupations): Partial<Values> => ({
  ...valuesOfRecord(record, occupations.all),
  firstName: textOf(record.prr_fname),
  lastName: textOf(record.prr_lname),
  businessName: textOf(record.prr_business_name),
  dob: dayFirst(record.prr_dob),
  email: textOf(record.prr_email),
  mobileNo: textOf(record.prr_phone_no),
  mobileCountry: phoneCountryOf(record.prr_phone_country, record.prr_country_code),
  vatNo: textOf(record.prr_vat_no),
  address_full: textOf(record.address_string),
  county: textOf(record.prr_county),
  prescribe_for_type: Number(record.prr_prescribe_for_type ?? PRESCRIBES_FOR.NOBODY),
});

export function applicantPartsOf(values: Values) {
  // One form field feeds two keys: the calling code goes out as phone_no_country, and the country
  // as country_code, whatever that key's name suggests.
  const { code, country } = phoneCountryOnWire(values.mobileCountry);
  return {
    'request-from': 'app' as const,
    profile: values.profilePicture,
    title: values.namePrefix ?? '',
    occupation: values.occupation ?? '',
    fname: values.firstName,
    lname: values.lastName,
    display_name: values.displayName,
    business_name: values.businessName,
    dob: values.dob,
    address_full: values.address_full,
    address: values.address,
    address2: values.address2,
    city: values.city,
    state: values.state,
    county: values.county,
    postcode: values.postcode,
    street_name: values.street_name,
    house_no: values.house_no,
    latitude: values.latitude,
    longitude: values.longitude,
    email: values.email,
    mobile: values.mobileNo,
    phone_no_country: code,
    country_code: country,
    landline_number: '',
  };
}

/**
 * The fee goes as 0 while the non-prescriber fields show, yet the form keeps it: with '25'
 * entered, switching to a prescribing occupation sends '25' again. An empty fee becomes 0 too.
 */
export const prescribingPartsOf = (values: Values) =>
  ({
    prescribe_for_others: values.prescribeForOthers ? 1 : 0,
    // Held meanwhile: the occupation may have been chosen by mistake.
    prescription_fees: (!values.showNonPrescirberFields && values.prescriptionFees) || 0,
    prescribe_for_type: values.prescribe_for_type,
  }) as const;

/**
 * Of the documents on file only the names are sent. The prescribing answers wait for the second
 * step.
 */
export const basicStepOf = (values: Values): PrescriberRegistrationPayload => ({
  ...applicantPartsOf(values),
  'total-documents-count': 0,
  existing_documents: values.documents.map(({ fileName }) => fileName),
  registration_no: values.registrationNo,
  vat_no: values.vatNo,
  require_items: 1,
  pin_expire_date: values.pinExpiry,
  ...credentialPartsOf(values),
  form_type: '1',
});

/**
 * prescribingPartsOf leaves out the display name, so it is added here, although the first step has
 * sent it already through applicantPartsOf.
 */
export const advancedStepOf = (values: Values): PrescriberRegistrationPayload => ({
  ...prescribingPartsOf(values),
  display_name: values.displayName,
  verification_code: codeToSend(values),
  form_type: '2',
});

export const termsStepOf = (values: Values): PrescriberRegistrationPayload => ({
  selected_pharmacies: values.pharmacyIds,
  form_type: '3',
});
