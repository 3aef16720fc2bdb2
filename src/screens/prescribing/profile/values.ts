// The prescribing profile as a form. The two registrations and the two settings screens each show a part of it.
import type { AddressNames } from '@/components/address/correction';
import type { PlaceAddress } from '@/components/address/place';
import {
  type Form,
  type MergeRules,
  type PhoneCountry,
  phoneCountryOf,
  phoneCountryOnWire,
  type SlotContent,
} from '@/components/ui';
import { type Id, storedDay } from '@/constants';
import type { PickedFile, Picture } from '@/platform/PickedFile';
import type { Choice } from '@/store';
import type { PrescriberSettingsRecord } from '@/store/prescribing/types';
import { keyIn } from './occupations';

/** Null where the record has no value. It goes back as it came, unless the user types into it. */
type Text = string | null;

export const TITLES = [
  { id: 'mr', title: 'Mr' },
  { id: 'dr', title: 'Dr' },
  { id: 'miss', title: 'Miss' },
  { id: 'mrs', title: 'Mrs' },
  { id: 'sir', title: 'Sr' },
  { id: 'mx', title: 'Mx' },
];

/** A further document: on file, or newly picked, which joins them at the next save. */
export type OtherDocument = { id?: Id; fileName: string; url?: string; picked?: Picture | PickedFile };

export const PRESCRIBES_FOR = { NOBODY: 0, ALL: 1, REGISTERED: 2 };

export const blankValues = () => ({
  /** Newly picked, as Base64 text. */
  profilePicture: '',
  profilePictureUrl: '' as Text,
  namePrefix: null as Id | null,
  firstName: '' as Text,
  lastName: '' as Text,
  displayName: '' as Text,
  email: '' as Text,
  mobileNo: '' as Text,
  mobileCountry: phoneCountryOf(),
  dob: '' as Text,

  occupation: null as Id | null,
  showNonPrescirberFields: false,
  registrationNo: '' as Text,
  pinExpiry: '' as Text,
  businessName: '' as Text,
  vatNo: '' as Text,

  address_full: '' as Text,
  address: '' as Text,
  address2: '' as Text,
  house_no: '' as Text,
  street_name: '' as Text,
  city: '' as Text,
  state: '' as Text,
  county: '' as Text,
  postcode: '' as Text,
  latitude: null as number | Text,
  longitude: null as number | Text,

  trainingProvider: '' as Text,
  trainerName: '' as Text,
  trainerPhone: '' as Text,
  trainerCountry: phoneCountryOf(),
  insuranceCompany: '' as Text,
  insuranceExpiry: '' as Text,
  insuranceDocument: {} as SlotContent,
  idDocument: {} as SlotContent,
  trainingCerti: {} as SlotContent,
  documents: [] as OtherDocument[],

  prescribeForOthers: true,
  prescribe_for_type: PRESCRIBES_FOR.NOBODY as number | null,
  prescriberForRoles: [] as Id[],
  prescriptionFees: '0' as Text,
  /** What is typed into the e-sign boxes. The code on record is held only to be sent back. */
  newCode: '',
  codeOnRecord: '',
  showOnDirectory: false,
  prescriberAboutBio: '' as Text,
  autoConnectPrescriber: false,
  publicProfileUrl: '' as Text,
  prescriptionMedicalFormMandatory: false,
  /** The holiday's days are year first, all other dates day first. */
  prescriberHolidayStartDate: null as Text,
  prescriberHolidayEndDate: null as Text,
  prescriberHolidayMessage: null as Text,

  pharmacyIds: [] as Id[],
  agreesToTerms: false,
});

export type Values = ReturnType<typeof blankValues>;
export type ProfileForm = Form<Values>;

export const textOf = (value?: string | number | null) => (value == null ? null : String(value));

export const dayFirst = (date?: Text) => storedDay(date) || null;

export const documentsOf = (record: PrescriberSettingsRecord) => ({
  insuranceDocument: { url: record.insurance_document_url ?? '' },
  idDocument: { url: record.identity_document_url ?? '' },
  trainingCerti: { url: record.training_certificate_url ?? '' },
});

const trainerCountryOf = (record: PrescriberSettingsRecord): PhoneCountry => ({
  callingCode: record.prr_trainer_phone_country ? `+${record.prr_trainer_phone_country}` : '',
  countryCode: record.prr_trainer_country_code?.toUpperCase() ?? '',
});

/** What every form takes from the record. An occupation that is not among `occupations` counts as none. */
export const valuesOfRecord = (record: PrescriberSettingsRecord, occupations: Choice[]) =>
  ({
    profilePictureUrl: textOf(record.profile_image),
    namePrefix: keyIn(TITLES, record.prr_dt_title),
    displayName: textOf(record.prr_display_name),
    occupation: keyIn(occupations, record.prr_occupation),
    registrationNo: textOf(record.prr_registration_no),
    pinExpiry: dayFirst(record.prr_pin_expire),
    address: textOf(record.prr_address),
    address2: textOf(record.prr_address_2),
    house_no: textOf(record.prr_house_no),
    street_name: textOf(record.prr_street_name),
    city: textOf(record.prr_city),
    state: textOf(record.prr_state),
    postcode: textOf(record.prr_zipcode),
    latitude: textOf(record.prr_latitude),
    longitude: textOf(record.prr_longitude),
    trainingProvider: textOf(record.prr_training_provider),
    trainerName: textOf(record.prr_trainer_name),
    trainerPhone: textOf(record.prr_trainer_phone_no),
    trainerCountry: trainerCountryOf(record),
    insuranceCompany: textOf(record.prr_insurance_company),
    insuranceExpiry: dayFirst(record.prr_insurance_expire),
    ...documentsOf(record),
    prescriptionFees: textOf(record.prr_prescription_fee),
    prescribe_for_type: record.prr_prescribe_for_type == null ? null : Number(record.prr_prescribe_for_type),
    codeOnRecord: textOf(record.verification_code) ?? '',
  }) satisfies Partial<Values>;

/** The user's newest entry stands, but no address, phone number or holiday is ever made of two. */
export const PROFILE_RULES: MergeRules<Values> = {
  together: [
    ['house_no', 'street_name', 'city', 'county', 'postcode', 'address', 'address2', 'state', 'latitude', 'longitude'],
    ['mobileNo', 'mobileCountry'],
    ['trainerPhone', 'trainerCountry'],
    ['prescriberHolidayStartDate', 'prescriberHolidayEndDate', 'prescriberHolidayMessage'],
  ],
  amounts: ['prescriptionFees'],
  uploads: ['insuranceDocument', 'idDocument', 'trainingCerti'],
  rows: { documents: { idOf: ({ id }) => id } },
};

/** The county stays: a place has none. */
export const valuesOfPlace = (place: PlaceAddress) =>
  ({
    address_full: place.full,
    address: '',
    address2: place.district,
    house_no: place.houseNo,
    street_name: place.street,
    city: place.city,
    state: place.state,
    postcode: place.postcode,
    latitude: place.latitude,
    longitude: place.longitude,
  }) satisfies Partial<Values>;

export const ADDRESS_WITH_LINE = {
  whole: 'address_full',
  line: 'address',
  houseNo: 'house_no',
  street: 'street_name',
  city: 'city',
  county: 'county',
  postcode: 'postcode',
  ofPlace: ['address2', 'state', 'latitude', 'longitude'],
} satisfies AddressNames<Values>;

export const ADDRESS: AddressNames<Values> = {
  ...ADDRESS_WITH_LINE,
  line: undefined,
  ofPlace: ['address', ...ADDRESS_WITH_LINE.ofPlace],
};

export const CODE_LENGTH = 4;

/** A code that is typed only in part replaces none. */
export const codeToSend = ({ newCode, codeOnRecord }: Values) =>
  newCode.length === CODE_LENGTH ? newCode : codeOnRecord;

/** The parts with which every body ends. A document goes only when it is newly picked. */
export function credentialPartsOf(values: Values) {
  const { code, country } = phoneCountryOnWire(values.trainerCountry);
  return {
    insurance_document: values.insuranceDocument.picked,
    identity_document: values.idDocument.picked,
    training_certificate: values.trainingCerti.picked,
    training_provider: values.trainingProvider,
    trainer_name: values.trainerName,
    trainer_phone_no: values.trainerPhone,
    trainer_phone_no_country: code,
    trainer_country_code: country,
    insurance_company: values.insuranceCompany,
    insurance_expire_date: values.insuranceExpiry,
  };
}
