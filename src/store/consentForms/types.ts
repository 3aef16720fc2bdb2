import type { Amount } from '@/constants/money';
import type { Flag, Id } from '@/constants/values';

type Text = string | null;
type Bit = 0 | 1;

/** `answer` is 1 for "Yes", 0 for "No", and -1 until one is given. */
export type ConsentFormAnswer = { question: string; answer: -1 | 0 | 1; comment: string };

/** The two pictures are addresses in a record and Base64 text in an upload; empty without a saved drawing. */
export type FacialMapData = { image: string; canvas_image: string; canvas_text: string };

/** The step that the wizard leaves, by its place among all seven. */
export type FormStep = `step${1 | 2 | 3 | 4 | 5 | 6 | 7}`;

export type FilledConsentFormRecord = {
  elementId: Id;
  pdf: string;
  /** `content` is the disclaimer as it was worded when the form was filled. */
  form_types: { id: Id; name: string; content?: Text }[];
  qas?: { question: Text; answer: Id | null; comment?: Text }[] | null;
  /** Calendar days, as ISO or DD-MM-YYYY. */
  date?: Text;
  client_dob?: Text;

  client_id?: Id | null;
  client_name?: Text;
  client_email?: Text;
  client_mobile?: Text;
  client_phone_no_country?: Id | null;
  client_country_code?: Text;
  formatted_phone_no?: Text;
  client_address?: Text;
  client_postcode?: Text;
  house_no?: Text;
  street_name?: Text;
  city?: Text;
  latitude?: Text | number;
  longitude?: Text | number;

  /** 0 for none. */
  clinic_id?: Id | null;
  clinic_name?: Text;
  treatments?: { id: Id; name: string; price?: Amount | null }[] | null;
  treatment_names?: Text;
  aftercare_ids?: Id[] | null;

  total_amount?: Amount | null;
  deposit_amount?: Amount | null;
  discount_perc?: Amount | null;
  due_amount?: Amount | null;
  /** "%" makes `discount_perc` a percentage, anything else a fixed amount. */
  discount_type?: Text;
  discount_code?: Text;
  online_deposit?: Flag | null;
  deposit_status?: Text;
  payment_type?: Id | null;
  payment_method?: Text;
  finance?: Flag | null;
  loan_apply?: Flag | null;
  prescriber_id?: Id | null;
  no_consent_form_send?: Flag | null;
  no_aftercare_send?: Flag | null;
  notes?: Text;

  before_images?: string[] | null;
  after_images?: string[] | null;
  /** Older forms keep their "after" photographs singly. */
  after_image?: Text;
  after_image_2?: Text;
  after_image_3?: Text;
  /** When each photograph was added, by its place in its list. */
  before_dated?: { date?: Text }[] | null;
  after_dated?: { date?: Text }[] | null;
  batch_no_images?: string[] | null;
  client_id_image?: Text;
  client_signature_image?: Text;
  user_signature_image?: Text;
  facialMap?: Partial<Record<keyof FacialMapData, Text>> | null;
};

/** What a form that is saved and a form that is sent to the client have in common. */
type FormFields = {
  form_types: Id[];
  /** DD-MM-YYYY, or empty. */
  date: string;
  /** 0 or empty for a client who was typed in. */
  client_id: Id;
  client_name: string;
  client_email: string;
  clinic_id: Id | null;
  treatments: Id[];
  aftercare_docs: Id[];
  total_amount: string;
  deposit_amount: string;
  discount_perc: string;
  due_amount: string;
  toggle_finance: Bit;
};

export type DuplicateFields = { duplicate_element?: true; duplicate_element_id?: Id };

export type ConsentFormSavePayload = FormFields &
  DuplicateFields & {
    /** Absent or 0 makes a new record. For a duplicate it names the original. */
    elementId?: Id;
    add_form: Bit;
    formstep?: FormStep;
    qas: ConsentFormAnswer[];
    client_dob: string;
    client_mobile: string;
    /** "44" and "gb". */
    phone_no_country: string;
    country_code: string;
    client_address: string;
    client_postcode: string;
    house_no?: string;
    street_name?: string;
    city?: string;
    latitude?: string;
    longitude?: string;
    payment_type?: Id;
    notes: string;
    apply_loan?: Bit;
    prescriber_id?: Id;
    user_signature_file?: string;
    client_sign?: string;
  };

/** Every picture is Base64 text without a prefix, or the address under which the server holds it already. */
export type ConsentFormImageUploadPayload = DuplicateFields & {
  elementId: Id;
  add_form: Bit;
  formstep?: FormStep;
  client_id_file?: Text;
  batch_no_files?: string[];
  client_signature_file?: Text;
  user_signature_file?: Text;
  new_client_signature?: Bit;
  new_user_signature?: Bit;
  before_image_file_new?: string[];
  after_image_file_new?: string[];
  mapdata?: FacialMapData;
  facial_map_update?: Bit;
};

export type UploadedImages = Pick<
  FilledConsentFormRecord,
  'before_images' | 'after_images' | 'batch_no_images' | 'client_id_image'
>;

export type ConsentFormSendToClientPayload = FormFields & {
  client_fname: string;
  client_lname: string;
  user_signature_file: Text;
  online_deposit: Bit;
  custom_mail_content: string;
  apply_loan: Bit;
  prescriber_id: Id;
};

export type FilledConsentFormQuery = {
  'request-from': 'app-filled-consent-forms' | 'prescriber-attached-consent-forms';
  page: number;
  /** DD-MM-YYYY, or empty. */
  'from-date'?: string;
  'to-date'?: string;
  search?: string;
  clinic?: Id;
  /** Asks for the forms that were sent to clients. */
  'data-type'?: 'forwarded';
  practitioner_id?: Id;
  sortBy?: 'created_at';
  sortOrder?: 'DESC';
};

export type FilledConsentFormListItem = {
  id: Id;
  pdf: string;
  date?: Text;
  cfr_form_names?: string[] | null;
  client_name?: Text;
  clinic_name?: Text;
};

export type ForwardFilledConsentFormRequest = {
  elementId: Id;
  emails: string[];
  /** A connected prescriber's `prescriber_id`, or 0. */
  'forward-prescriber'?: Id;
};

export type ConsentFormHistoryEntry = { cfru_id: Id; added_date: string; cfru_ip?: Text; updates?: string[] | null };
