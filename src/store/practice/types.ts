import type { Amount } from '@/constants/money';
import type { Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';

export type ClinicRecord = {
  cln_id: number;
  cln_name: string;
  cln_email: string;
  cln_contact_no: string;
  /** The calling code, without "+". */
  cln_phone_country: string;
  cln_country_code?: string | null;
  cln_building_no: string;
  cln_street: string;
  cln_address: string;
  cln_city: string;
  cln_zipcode: string;
  image_url: string;
};

export type ClinicListRequest = {
  page?: number;
  limit?: -1;
  sortBy?: 'cln_name';
  sortOrder?: 'ASC';
  'request-from'?: string;
  'has-no-clinic-treatments'?: true;
  'send-direct-deposit-expire-options'?: true;
};

export type ClinicListAnswer = ListOf<ClinicRecord> & {
  /** These two come only when the request asks for them. */
  has_no_clinic_treatments?: boolean;
  expire_options?: { label: string; value: Id }[];
};

/** What the editor loads and saves under the same names. */
type ClinicFields = {
  /** 0 for a new clinic. */
  elementId: Id;
  name: string;
  email: string;
  contact_no: string;
  building_no: string;
  street: string;
  address: string;
  city: string;
  zipcode: string;
};

export type ClinicForm = ClinicFields & {
  profilePictureUrl: string;
  /** "+44" and "GB"; empty where the clinic has none. */
  phone_country: string;
  country_code: string;
  treatments: never[];
};

export type ClinicSaveRequest = ClinicFields & {
  /** "44" and "gb". */
  phone_no_country: string;
  country_code: string;
  /** Base64 text. Null keeps the stored picture. */
  clinic_image: string | null;
  /** Only for a new clinic. */
  treatments?: never[];
};

export type TreatmentExtras = { consent_forms?: Id[] | null; aftercare_docs?: Id[] | null; deposit?: Amount | null };

export type TreatmentRecord = {
  cln_treat_id: number;
  cln_treat_name: string;
  cln_treat_desc: string | null;
  cln_treat_price: Amount;
  /** The `time` of a `TreatmentTiming`. */
  cln_treat_time: Id | null;
  additional_data?: TreatmentExtras | null;
  minimal_clinic?: Pick<ClinicRecord, 'cln_id' | 'cln_name'> | null;
};

export type TreatmentListRequest = {
  /** 0 for all clinics. */
  cln_id: Id;
  page?: number;
  limit?: -1;
  sortBy: 'cln_treat_name';
  sortOrder: 'ASC';
  'request-from'?: 'app';
};

export type TreatmentListItem = {
  id: number;
  name: string;
  price: Amount;
  description: string;
  added: true;
  additional_data: TreatmentRecord['additional_data'];
  time: Id | null;
  /** 0 and empty for a treatment without a clinic. */
  clinicId: number;
  clinicName: string;
};

/** A treatment that the service suggests. */
export type DefaultTreatment = { name: string; price: Amount; description: string };

export type TreatmentTiming = { title: string; time: Id };

export type TreatmentSaveRequest = {
  /** 0 for a new treatment. */
  elementId: Id;
  name: string;
  description: string;
  price: number;
  deposit: Amount;
  /** A list for a new treatment: the server makes one for each clinic. */
  cln_id: Id | Id[];
  time_required: Id;
  consent_forms: Id[];
  aftercare_docs: Id[];
};
