import type { Amount } from '@/constants/money';
import type { Id } from '@/constants/values';
import type { PickedFile } from '@/platform/PickedFile';

type Text = string | null;

export type FinanceLenderRecord = {
  fl_id: Id;
  fl_name?: Text;
  logo_url?: Text;
  /** Only in the detail. */
  fl_desc?: Text;
  /** "payl8r" marks the lender whose use follows the user's pay-later status. */
  fl_identifier?: Text;
};

export type FinanceLenderAnswer = {
  element: FinanceLenderRecord;
  otherFinanceLenders?: Pick<FinanceLenderRecord, 'logo_url'>[] | null;
};

export type FinanceLenderEnquiry = {
  name: string;
  email: string;
  phone: string;
  message: string;
  financeLender: Id;
  phone_no_country: string;
  user_country_code: string;
};

export type FinanceRequest = { clientId: Id; clinicId: Id; treatmentIds: Id[]; loanAmount: string };

/** A link can also go to someone who is not in the directory: then `clientId` is 0. */
export type FinanceLinkRequest = FinanceRequest & { financeLender: Id; name: string; email: string };

/** The texts of a registration: their names in the profile, and the keys under which they are sent, in that order. */
export const LOAN_TEXT_KEYS = {
  legal_business_name: 'ridi8ru_legal_business_name',
  email: 'email',
  phone_no: 'phone_no',
  business_owner_name: 'ridi8ru_business_owner_name',
  business_name: 'ridi8ru_business_name',
  house_no: 'ridi8ru_house_no',
  street_name: 'ridi8ru_street_name',
  city: 'ridi8ru_city',
  zipcode: 'ridi8ru_zipcode',
  bank_name: 'ridi8ru_bank_name',
  bank_account_number: 'ridi8ru_bank_account_number',
  bank_sort_code: 'ridi8ru_bank_sort_code',
  directors_name: 'directors_name',
  business_address: 'business_address',
  website: 'website',
  facebook_url: 'facebook_url',
  instagram_url: 'instagram_url',
  twitter_url: 'twitter_url',
} as const;

export type LoanText = keyof typeof LOAN_TEXT_KEYS;

/** The registration as the profile carries it. */
export type LoanSettings = Partial<Record<LoanText, Text | number>> & {
  business_status?: Text;
  certificate_doc_url?: Text;
  insurance_doc_url?: Text;
  identity_doc_url?: Text;
  /** True stands for no signature. */
  signature_url?: Text | boolean;
};

/** The documents and the signature go only when they are new: the server keeps the old ones. */
export type LoanSettingsSubmission<File = PickedFile> = Record<(typeof LOAN_TEXT_KEYS)[LoanText], string> & {
  business_status: string;
  certificate?: File;
  insurance_document?: File;
  identity_document?: File;
  /** A PNG in Base64. */
  ridi8ru_esign?: string;
  'provider-type': 'ridi8ru';
  'request-from': 'app';
};

/** Empty asks for all orders. */
export type OrderStatus = '' | 'open' | 'pre_booking' | 'live' | 'refunded';

/** An order in the list. */
export type FinanceOrderRow = { retailer_order_id: Id; Customer_Name?: Text; total?: Amount | null; stage?: Text };

export type FinanceOrderRecord = {
  retailer_order_id: Id;
  Name?: Text;
  email?: Text;
  mobile?: Text;
  income_type?: Text;
  Billing_address?: Text;
  Shipping_address?: Text;
  total?: Amount | null;
  deposit_amount?: Amount | null;
  /** "PRE_BOOKING" is approved, and waits for the client's code. */
  status?: Text;
  requestSentFrom?: Text;
};

export type OrderTotalInfo = {
  treatmentsList?: { id: Id; text?: Text; price?: Amount | null }[] | null;
  selectedTreatments?: Id[] | null;
  loanRequest?: { flr_id: Id } | null;
  orderTotalAmount?: Amount | null;
};

export type OrderTotalUpdate = { orderId: Id; loanRequestId: Id; loanAmount: Amount; selectedTreatments: Id[] };
