import type { Flag, Id } from '@/constants/values';
import type { PickedFile } from '@/platform/PickedFile';
import type { LoanSettings } from '../finance/types';

export type UserDocument = { usr_doc_doc: string; document_url: string; usr_doc_status: string };

export type CountryOptions = {
  currency?: string;
  code?: string;
  phone_code?: string | number;
} & Partial<Record<`${'shop' | 'prescriber' | 'training' | 'insurance' | 'strip_connect'}_status`, string>>;

export type UserRecord = {
  usr_id: number;
  usr_fname: string;
  usr_lname: string;
  usr_name: string;
  usr_email: string;
  usr_company_name: string | null;
  usr_phone_no: string | null;
  /** The calling code, without "+". */
  usr_phone_country: string | null;
  /** The country of the phone number, in lower case. */
  usr_country_code: string | null;
  usr_country: string | null;
  /** "DD-MM-YYYY" or empty. */
  usr_readable_dob: string;
  /** The file name of the profile picture; empty when there is none. */
  usr_profile: string;
  usr_profile_img: string;
  usr_company_logo_img: string;
  usr_occupation: Id | null;
  /** The training institutes that the user belongs to. */
  user_parent_ids: Id[];
  usr_reg_no: string | number | null;
  usr_reg_no_status: string;
  /** First the qualification or registration proof, then the identity document. */
  documentsList: UserDocument[];
  usr_overlap_booking: Flag;
  usr_use_password_for_directory: Flag;
  usr_verification_code: string | null;
  /** Pay-later finance: 0 not registered, 1 awaiting approval, 2 approved. */
  usr_ridi8ru_status: number | string;
  usr_show_dashboard: Flag;
  usr_additional_data?: {
    do_not_show_prescriber_registration_warning?: unknown;
    ridi8ru_loan_settings?: LoanSettings | null;
  } | null;
  user_roles: number[];
  user_country_options?: CountryOptions | null;
  owner_system: string;
  prescriber_registration: object | null;
  prescriber_address_added: boolean;
  prescriber_valid_occupation: boolean;
  allow_prescription_creation: boolean;
  linked_stripe_account: boolean;
  linked_account_details?: { email?: string; settings?: { dashboard?: { display_name?: string } } };
  linked_ryft_account_id: string;
  linked_yotta_account: boolean;
  affiliation_link: string;
  shop_info_messages: string[];
  allow_add_to_cart: boolean;
};

export type UserAnswer = { user: UserRecord };

export type SignInRequest = {
  email: string;
  password: string;
  'device-token': string;
  isRememberMe: boolean;
  os: string;
  device_name: string;
};

export type SignInAnswer = UserAnswer & { token: string; element?: unknown };

export type RegistrationRequest = {
  email: string;
  password: string;
  fname: string;
  lname: string;
  os: string;
  dob: '';
  user_country: '';
  user_country_code: '';
  phone_no_country: '';
};

/** A code that the server mailed, and the address that it went to. */
export type MailedCode = { code: string; email: string };

export type PasswordResetRequest = MailedCode & { password: string };

export type PasswordChangeRequest = { password: string; 'old-password': string };

export type SessionQuery = { page: number; 'request-from': 'app' };

export type UserSessionRecord = { log_tok_id: Id; log_tok_token: string; device_type: string; loggedin_date: string };

export type ProfileRequest = {
  'training-institutes-list'?: 1;
  'request-from'?: 'stripe-connect';
  'check-yotta-onboarding'?: boolean;
};

export type ProfileResponse = UserAnswer & {
  trainingInstitutes?: { usr_id: number; user_name: string }[];
  prescriberDesignations?: { label: string; value: string }[];
  occupationsList?: Record<string, string>;
  prescriberOccupations?: Id[];
};

export type ProfileUpdateRequest = {
  fname: string;
  lname: string;
  company_name: string;
  email: string;
  phone_no: string;
  dob: string;
  phone_no_country: string;
  user_country_code: string;
  user_country: string;
  overlap_booking?: 0 | 1;
  occupation?: Id;
  parent_training_institutes?: Id;
  'request-from'?: string;
  'request-from-section'?: 'update-country';
};

/** Each of the two documents is a picture as Base64 text (`doc_data_`), a file (`document-`), or left as it is. */
export type DocumentsRequest = {
  registration_no: string;
  doc_data_0?: string;
  'document-0'?: PickedFile;
  doc_data_1?: string;
  'document-1'?: PickedFile;
};

export type EmailSettingsAnswer = {
  /** For each group, the titles of its e-mails by their names. */
  fields: Partial<Record<'user' | 'prescriber' | 'non_prescriber', Record<string, string>>>;
  enabled_fields: string[];
  /** The e-mails that cannot be switched off. The spelling is the server's. */
  disabled_fileds: string[];
};

/** The name of each e-mail that is on, with the value 1. One that is left out is switched off. */
export type EmailSettingsRequest = { 'request-from': 'app'; [name: string]: 1 | 'app' };

export type ContactInquiryRequest = { name: string; email: string; phone_no: string; message: string };
