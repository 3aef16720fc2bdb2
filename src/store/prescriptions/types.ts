import type { Flag, Id } from '@/constants/values';
import type { PickedFile } from '@/platform/PickedFile';
import type { ListOf } from '@/services/envelope';

type Amount = number | string;
type Optional<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type PrescriptionStatus =
  'pending' | 'rejected' | 'accepted' | 'payment-pending' | 'rerequested' | 'recreated' | 'archived';

export type PrescriptionProductLine = { id: Id } & Optional<{
  name: string;
  quantity: Amount;
  price: Amount;
  total_price: Amount;
  direction: string;
  back_order_ship_date: string;
}>;

/** One request, from the practitioner's asking to its fulfilment. Lists, inbox and details each carry a part of it. */
export type PrescriptionRequestRecord = { id: Id } & Optional<{
  readable_id: string;
  status: PrescriptionStatus;
  /** 1 to 5. */
  status_step: Amount;
  /** "prescriber" until a prescription has been written for it. */
  prescription_type: string;
  /** The other party's. */
  name: string;
  prescriber_name: string;
  requester_name: string;
  /** Record ids; equal when the prescriber wrote it for an own client. */
  prescriber_id: Id;
  requester_id: Id;
  /** The requester, for the chat. */
  user_id: Id;
  user_image: string;
  client_id: Id;
  client_name: string;
  client_email: string;
  client_dob: string;
  client_address: string;
  client_house_no: string;
  client_street_name: string;
  client_city: string;
  client_postcode: string;
  client_phone_no: string;
  client_phone_country: Id;
  client_country_code: string;
  client_formatted_phone: string;
  latitude: Amount;
  longitude: Amount;
  requested_date: string;
  expiration_date: string;
  payment_date: string;
  pharmacy_name: string;
  pharmacy_phone: string;
  pharmacy_email: string;
  pharmacy_operatingHours: string;
  /** The pharmacy of a written prescription, of an inbox row, and those of a practitioner's request. */
  pharmacy_id: Id;
  vendor_id: Id;
  vendor_ids: Id[];
  product_id: Id;
  product_name: string;
  products_data: PrescriptionProductLine[];
  prescription_notes: string;
  /** The prescriber's reason for rejecting. */
  note: string;
  questions: { prpa_question: string; prpa_answer: string }[];
  consent_form_pdf: string;
  medical_form_pdf: string;
  consent_form_id: Id;
  is_medical_form_enabled: Flag;
  uploaded_consent_forms: { mcf_id: Id; prescription_media: string }[];
  original_prescription_id: Id;
  pdf: string;
  /** `pdf`, in the fulfilled section. */
  pdf_url: string;
  allow_resubmit: Flag;
  allow_archive: Flag;
  /** Missing counts as set. */
  allow_reject_edit: Flag;
}>;

/** Whom the rows name: the "requester" when the user is their prescriber, else the "prescriber". */
export type RequestListType = 'requester' | 'prescriber';

export type RequestListAnswer = ListOf<PrescriptionRequestRecord> & { listType: RequestListType };

export type InboxRequest = { page: number; search: string; status: 'pending' | 'rejected' };

export type RequestSection = 'all' | 'archived' | 'unfulfilled' | 'fulfilled';

export type RequestListRequest = {
  /** An export has no page. */
  page?: number;
  search: string;
  'request-from-section': RequestSection;
  clientId?: Id;
  year?: Id;
  month?: Id;
  limit?: -1;
  action?: 'export';
};

export type FeesRequest = { year?: Id; action?: 'export' };

/** One month of a prescriber's earnings. */
export type PrescriptionFeeRecord = { month: Id } & Optional<{
  label: string;
  totalEarningExCommision: Amount;
  prescriptionsRequested: Amount;
  prescriptionApproved: Amount;
  prescriptionRejected: Amount;
  prescriptionUnclaimed: Amount;
  prescriptionClaimed: Amount;
}>;

export type PaidPrescriptionFeeRecord = { trans_id: Id; trans_ref_id: Id } & Optional<{
  readable_date: string;
  trans_amount: Amount;
  practitioner_name: string;
  prescription_id: Id;
  trans_pay_mode: string;
  is_refunded: Flag;
}>;

export type PharmacyQuestionRecord = { ppq_question: string };

type ClientKey = 'name' | 'email' | 'dob' | 'address' | 'mobile' | 'phone-country' | 'country-code';
type ClientParts = Record<`client-${ClientKey | 'postcode' | 'house-no' | 'street-name' | 'city'}`, string>;

/** A practitioner's request. The request form names itself in "request-from"; the product page does not. */
export type ProductPrescriptionRequestRecord = ClientParts & {
  /** The request that is being edited, or 0. */
  prp_id?: Id;
  'prescriber-id': Id;
  'client-id'?: Id;
  longitude?: Amount;
  latitude?: Amount;
  'request-from'?: 'search-prescriber';
  'vendor-id': Id | Id[];
  is_consent_form_enabled: 0 | 1;
  is_medical_form_enabled: 0 | 1;
  consent_form_id: Id;
  prescription_notes: string;
  date: string;
  form_types: Id[];
  user_signature_file: string;
  uploadConsentForm?: PickedFile[];
  'product-data': { id: Id; quantity: number }[];
};

/** The prescription that a prescriber writes. */
export type CreatePrescriptionRequestRecord = ClientParts & {
  'request-from': 'app';
  'verification-code': string;
  'prescription-request-id': Id;
  'parent-prescription-request-id': Id;
  'behalf-of-prescriber': Id;
  'vendor-id': Id[] | 0;
  'client-id': Id;
  'prescription-price': number;
  longitude: Amount;
  latitude: Amount;
  date: string;
  signature: string;
  'product-data': { id: Id; quantity: number; direction: string }[];
  prescription_notes: string;
  /** All answers, under the first pharmacy's id. */
  qas: Record<string, { question: string; answer: string }[]>;
};
