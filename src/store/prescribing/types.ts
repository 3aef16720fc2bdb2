import type { Flag, Id } from '@/constants/values';
import type { PickedFile } from '@/platform/PickedFile';

type SettingsFields = {
  /** "mr", "dr", "miss", "mrs", "sir" or "mx". */
  prr_dt_title: string;
  prr_display_name: string;
  prr_fname: string;
  prr_lname: string;
  prr_business_name: string;
  prr_dob: string;
  prr_email: string;
  prr_phone_no: string;
  /** The calling code, without "+". */
  prr_phone_country: Id;
  prr_country_code: string;
  profile_image: string;
  prr_bio: string;
  public_profile_url: string;
  address_string: string;
  prr_address: string;
  prr_address_2: string;
  prr_house_no: string;
  prr_street_name: string;
  prr_city: string;
  prr_state: string;
  prr_county: string;
  prr_zipcode: string;
  prr_latitude: number | string;
  prr_longitude: number | string;
  /** A key of `occupationsList`. */
  prr_occupation: Id;
  prr_registration_no: string;
  prr_pin_expire: string;
  prr_vat_no: string;
  /** It signs prescriptions: never show, log or store it. */
  verification_code: string;
  prr_prescription_fee: number | string;
  /** 0 "Only me", 1 "All Professionals", 2 "Registered Healthcare Professional". */
  prr_prescribe_for_type: number | string;
  prescribe_for_roles: Id[];
  prr_show_on_directory: Flag;
  prr_auto_connect_prescriber: Flag;
  prr_patient_medical_form_with_prescription_mandatory: Flag;
  /** The holiday. */
  ph_from_date: string;
  ph_to_date: string;
  ph_message: string;
  prr_training_provider: string;
  prr_trainer_name: string;
  prr_trainer_phone_no: string;
  prr_trainer_phone_country: Id;
  prr_trainer_country_code: string;
  prr_insurance_company: string;
  prr_insurance_expire: string;
  insurance_document_url: string;
  identity_document_url: string;
  training_certificate_url: string;
  documentsList: { id: Id; file: string; fileName: string }[];
};

/** A user's prescribing profile. Its dates are "YYYY-MM-DD", and any field may be missing or null. */
export type PrescriberSettingsRecord = { [Name in keyof SettingsFields]?: SettingsFields[Name] | null };

export type PrescriberSettingsAnswer = {
  element: PrescriberSettingsRecord;
  /** Every occupation's title by its key, in display order. */
  occupationsList?: Record<string, string>;
  prescriberOccupations?: Id[];
};

type Part = string | number | null;

/** The documents with a name of their own go only when a new file was picked. */
type Credentials = {
  pin_expire_date: Part;
  insurance_document?: PickedFile;
  identity_document?: PickedFile;
  training_certificate?: PickedFile;
  training_provider: Part;
  trainer_name: Part;
  trainer_phone_no: Part;
  trainer_phone_no_country: Part;
  trainer_country_code: Part;
  insurance_company: Part;
  insurance_expire_date: Part;
};

type Address = Record<
  'address' | 'address2' | 'city' | 'state' | 'postcode' | 'street_name' | 'house_no' | 'latitude' | 'longitude',
  Part
>;

/** The holiday days go year first, the two expiries day first. A practitioner sends none of the optional parts. */
export type PrescriberSettingsSavePayload = Address &
  Credentials & {
    verificationCode: string;
    registrationNo: Part;
    prescriptionFees: Part;
    /** Counts the new files only. */
    'total-documents-count': number;
    existing_documents: string[];
    /** A newly picked picture as Base64 text, or empty. */
    profile: string;
    showOnDirectory: Part;
    removedIds: Id[];
    bio: Part;
    occupation: Part;
    title: string;
    auto_connect_prescriber?: 0 | 1;
    display_name: Part;
    prescribe_for_type?: Part;
    holiday_start_date?: Part;
    holiday_end_date?: Part;
    holiday_message?: Part;
    prr_patient_medical_form_with_prescription_mandatory?: Part;
    [role: `prescribing_for_roles[${string}]`]: 1;
    /** A picture as Base64 text, or a PDF. */
    [file: `document-file-${number}`]: string | PickedFile;
  };

type BasicStep = Address &
  Credentials &
  Record<'title' | 'occupation' | 'fname' | 'lname' | 'display_name' | 'business_name' | 'dob' | 'email', Part> &
  Record<'address_full' | 'county' | 'mobile' | 'phone_no_country' | 'country_code' | 'landline_number', Part> & {
    'request-from': 'app';
    profile: string;
    'total-documents-count': 0;
    existing_documents: string[];
    registration_no: Part;
    vat_no: Part;
    require_items: 1;
  };

type AdvancedStep = {
  prescribe_for_others: 0 | 1;
  prescription_fees: Part;
  prescribe_for_type: Part;
  display_name: Part;
  verification_code: string;
};

type TermsStep = { selected_pharmacies: Id[] };

/** One step of the registration, or all three in one post. */
export type PrescriberRegistrationPayload =
  | (BasicStep & { form_type: '1' })
  | (AdvancedStep & { form_type: '2' })
  | (TermsStep & { form_type: '3' })
  | OnePageApplication;

type NamedDocument = 'insurance_document' | 'identity_document' | 'training_certificate';

/** The three steps, and the texts of a pay-later application. A document that was not picked goes as null. */
export type OnePageApplication = Omit<BasicStep, NamedDocument> &
  AdvancedStep &
  TermsStep &
  Record<NamedDocument, PickedFile | null> & { 'process-loan-settings': boolean };
