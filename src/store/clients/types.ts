import type { Flag, Id } from '@/constants/values';

type Text = string | null;

/** A client. The client list gives the fields down to `client_id_img`; the client's details give all. */
export type ClientRecord = {
  cl_dt_id: Id;
  cl_dt_name?: Text;
  cl_dt_title?: Text;
  cl_dt_email?: Text;
  cl_dt_mobile?: Text;
  /** The calling code, without "+". */
  cl_dt_phone_country?: Text;
  cl_dt_country_code?: Text;
  formatted_phone_no?: Text;
  cl_dt_address?: Text;
  cl_dt_house_no?: Text;
  cl_dt_street_name?: Text;
  cl_dt_city?: Text;
  cl_dt_postcode?: Text;
  cl_dt_latitude?: number | Text;
  cl_dt_longitude?: number | Text;
  /** "DD-MM-YYYY" */
  readable_dob?: Text;
  client_id_img?: Text;

  cl_dt_land_area?: Text;
  cl_dt_land_number?: Text;
  cl_dt_notes?: Text;
  cl_dt_kin_name?: Text;
  cl_dt_kin_address?: Text;
  cl_dt_kin_email?: Text;
  cl_dt_kin_mobile?: Text;
  cl_dt_kin_phone_country?: Text;
  cl_dt_kin_country_code?: Text;
  /** "prc" is the client's GP. */
  cl_dt_prc_name?: Text;
  cl_dt_prc_address?: Text;
  cl_dt_prc_email?: Text;
  cl_dt_prc_mobile?: Text;
  cl_dt_prc_phone_country?: Text;
  cl_dt_prc_country_code?: Text;
  cl_dt_medical_home_phone?: Text;
  cl_dt_medical_office_phone?: Text;
  readable_medical_date?: Text;
  usr_profile_img?: Text;
  client_file?: ClientFile[] | null;
  client_select_groups?: { cl_sl_grp_grp_id: Id }[] | null;
  medical_signature?: Text;
  practitioner_signature?: Text;
  prescriber_signature?: Text;
};

/** What `ClientSearch` hands back: a client of the directory, or only a typed name. */
export type NamedClient = ClientRecord | { cl_dt_id: null; cl_dt_name: string };

export type ClientFile = { cl_fl_file_type: 'normal' | 'medical'; client_file_img: string };

export type ClientListQuery = {
  limit: -1;
  'request-for'?: 'promotional-email' | 'promotional-message';
  'request-from'?: string;
};

// The directory

/** "inactive" is a deleted client. */
export type ClientStatus = 'active' | 'inactive';

export type ClientDirectoryItem = {
  id: Id;
  name?: Text;
  email?: Text;
  status?: ClientStatus;
  /** "warning" when the client has not been back for three months. */
  warning?: Text;
  /** "YYYY-MM-DD" */
  dob?: Text;
  address?: Text;
  postcode?: Text;
  client_id_image_url?: Text;
  mob_number?: Text;
  country_code?: Text;
  phone_country?: Text;
};

export type ClientDirectoryQuery = {
  page: number;
  search: string;
  alpha_search: string;
  filter_group?: string;
  status: ClientStatus;
  'request-from': 'app';
};

/** The route parameters that hand one client to a consent-form screen. */
export type ClientRouteParams = {
  clientId: Id;
  clientName: string;
  clientEmail: string;
  /** "DD-MM-YYYY", or empty. */
  clientDob: string;
  clientAddress: string;
  clientPostCode: string;
  clientIdImage: string;
  clientMobile: string;
  clientCountryCode: string;
  clientPhoneCountry: string;
};

export type ClientDetailsQuery = {
  elementId: Id;
  'request-from': 'client_info' | 'medical_form' | 'consent_form' | 'prescriber-forward-filled-consent-forms';
};

/** Which fields come depends on `request-from`. */
export type ClientDetails = {
  elementObj?: ClientRecord;
  updatedQuestions?: MedicalQuestionItem[] | null;
  consent_data?: ClientConsentFormEntry[] | null;
  total?: number;
};

export type ClientConsentFormEntry = {
  consent_id: Id;
  consent_form_name?: Text;
  clinic_name?: Text;
  date?: Text;
  is_draft?: Flag;
  pdf?: Text;
};

export type ClientEmailRequest = { clients: Id[]; subject: string; message: string; 'request-from': 'app' };

// Groups

export type ClientGroupRecord = {
  cl_grp_id: Id;
  cl_grp_name: string;
  cl_grp_status?: Text;
  participants_count?: number | Text;
};

export type ClientGroupQuery = { limit?: -1; page?: number; 'fetch-participants'?: 1 };
export type ClientGroupSaveRequest = { name: string; status: 0 | 1; elementId?: Id };

// Saving. A picture or signature is Base64 text, and null leaves the stored one. In a list, a stored one is its address.

/** What the record card and the medical form both send. */
export type ClientSaveBasics = {
  /** 0 creates a client. */
  elementId: Id;
  'request-from': 'app';
  client_title: string;
  fname: string;
  lname: string;
  name: string;
  dob: string;
  address: string;
  house_no: string;
  street_name: string;
  city: string;
  post_code: string;
  email: string;
  mobile: string;
  phone_no_country: string;
  country_code: string;
  gp_name: string;
  gp_email: string;
  gp_address: string;
  gp_mobile: string;
  gp_phone_no_country: string;
  gp_country_code: string;
};

export type ClientSavePayload = ClientSaveBasics & {
  'request-from-tab': 'client_info';
  profile: string | null;
  latitude: number | string;
  longitude: number | string;
  area_code: string;
  landline_number: string;
  'client-id-image': string | null;
  'normal-files': string[];
  client_group: Id[];
  notes: string;
  kin_name: string;
  kin_address: string;
  kin_email: string;
  kin_mobile: string;
  kin_phone_no_country: string;
  kin_country_code: string;
};

export type MedicalFormRecord = ClientSaveBasics & {
  'request-from-tab': 'medical_form';
  /** Emptied when the address has been corrected. */
  latitude?: '';
  longitude?: '';
  medical_date: string;
  medical_home_telephone: string;
  medical_Office_Telephone: string;
  qas: MedicalQuestionItem[];
  'medical-images': string[];
  'client-signature': string | null;
  'prescriber-signature': string | null;
  'practitioner-signature': string | null;
};

// Medical questions

export type MedicalAnswer = {
  id: Id;
  question: string;
  /** 1 yes, 0 no, -1 not answered; stored ones may come as text. */
  answer: number | string;
  comment?: Text;
};

/** A question on one client's medical form. */
export type MedicalQuestionItem = MedicalAnswer & {
  hasSubQuestions?: boolean | string;
  subQuestions?: MedicalAnswer[] | null;
};

/** A question of the practitioner's questionnaire. A new one has no id yet, and its text in `question`. */
export type PractitionerMedicalQuestion = {
  pmq_id?: Id;
  pmq_question?: Text;
  pmq_has_sub?: Flag;
  question?: string;
  sub_questions?: PractitionerMedicalQuestion[] | null;
};
