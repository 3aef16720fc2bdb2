import type { Flag, Id } from '@/constants/values';

/** One payable part of a prescription. */
export type PrescriptionCartSubItem = {
  id: Id;
  /** 0 the prescriber's fee, 1 the pharmacy items. */
  type: 0 | 1 | '0' | '1';
  amount: number | string;
  allow_payment?: Flag;
  /** Set on a pharmacy part that is paid on its own. */
  parent_id?: Id | null;
  take_fee?: Flag;
  vendor_id?: Id;
  has_freeze_items?: Flag;
};

export type PrescriptionCartEntry = {
  id: Id;
  readable_id: string;
  pdf_url?: string | null;
  /** The prescriber's name. The spelling is the server's. */
  prescriber_ame?: string | null;
  patient_name?: string | null;
  vendor_id: Id;
  sub_items: PrescriptionCartSubItem[];
};

export type PrescriptionCartRecord = {
  elements: PrescriptionCartEntry[];
  terms_link?: string | null;
  privacy_link?: string | null;
  allow_customs?: Flag;
  nonPrescriberDetailsNotAdded?: Flag;
};

export type PrescriptionCheckoutParams = { 'request-from': 'app' } & (
  { type: 'combined'; cartItemIds: Id[] } | { type: 'individual'; elementId: Id; parentId: Id | null }
);

export type PrescriptionCheckoutRequest = PrescriptionCheckoutParams & {
  'selected-shipping-options': (object | null)[];
  'zing-payment-linked-account-id': Id;
  'initiate-card-registration': 0 | 1;
};
