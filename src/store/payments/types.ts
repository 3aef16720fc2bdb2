import type { Amount } from '@/constants/money';
import type { Flag, Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';

// Amounts and dates come formatted, and are shown as they come.

/** Where a deposit was asked for: "direct-deposits", or "consent-form-records" for one inside a consent form. */
type EntityType = string | null;

export type DirectDepositRecord = {
  /** For a deposit inside a consent form, the id of the filled form. */
  dir_dep_id: Id;
  client_name: string;
  clinic_name?: string | null;
  link_sent_date?: string | null;
  dir_dep_total_amount: Amount;
  dir_dep_deposit_amount: Amount;
  dir_dep_due_amount: Amount;
  /** "Paid" marks a paid deposit. */
  status_string: string;
  list_type: string;
  entity_type?: EntityType;
  expire_after_date?: string | null;
  date_paid?: string | null;
  /** The receipt. */
  pdf?: string | null;
};

export type DepositListRequest = { page: number; status: 'active' | 'archived'; search?: string; client_id?: Id };

export type DepositListAnswer = ListOf<DirectDepositRecord> & { payouts?: { paid?: Amount; pending?: Amount } };

export type DirectDepositSubmitRequest = {
  /** 0 for no clinic, and for a new client. */
  clinic_id: Id;
  client_id: Id;
  client_name: string;
  client_email: string;
  total_amount: string;
  deposit_amount: string;
  due_amount: string;
  toggle_finance: 0;
  /** Empty for none. */
  expire_after: Id;
};

/** `is_deleted`: empty archives, "active" restores. */
export type ArchiveDepositRequest = { elementId: Id; is_deleted: '' | 'active'; entityType: string };

export type PayoutStatus = 'pending' | 'complete';

export type PayoutRecord = {
  pay_id: Id;
  client_name: string;
  payout_date: string;
  type: string;
  amount: Amount;
  amount_requested: Amount;
  stripe_fees: Amount;
  admin_fees: Amount;
  receive_amount: Amount;
  expire_after_date?: string | null;
  entity_type?: EntityType;
  /** The `dir_dep_id` of its deposit. */
  ref_id: Id;
  pdf?: string | null;
};

export type PayoutListRequest = { page: number; status: PayoutStatus };

export type PayoutListAnswer = ListOf<PayoutRecord> & { payoutAmount?: Amount };

export type SubscriptionIntervalOption = { id: Id; text: string };

export type ClientSubscriptionSendRequest = {
  subscription_name: string;
  subscription_amount: string;
  subscription_interval: Id;
  client_id: Id;
  client_name: string;
  client_email: string;
  /** Both are 0 for none. */
  clinic_id: Id;
  treatments: Id[] | 0;
};

export type ClientSubscriptionRecord = {
  cs_id: Id;
  cs_name: string;
  cs_amount: Amount;
  /** "active", "cancelled", or another state. */
  cs_status: string;
  status_string: string;
  /** Follows "per". */
  interval_db_string: string;
  interval_string: string;
  started_date?: string | null;
  treatments?: string | null;
  client?: { cl_dt_name?: string | null } | null;
};

/** `client_id` is null for all clients. */
export type SubscriptionListRequest = { page: number; limit: number; client_id: Id | null };

export type ClientSubscriptionPaymentRecord = { cst_cs_id: Id; cst_amount: Amount; create_date: string };

/** `after` is the identifier of the last payment held, and empty for the first page. */
export type SubscriptionPaymentsRequest = { limit: number; elementId: Id; after: Id };

export type SubscriptionPaymentsAnswer = { elements: ClientSubscriptionPaymentRecord[]; hasMore?: Flag };

export type DiscountType = 'percentage' | 'fixed';

export type PractitionerDiscountCodeRecord = { pdc_id: Id; pdc_name: string; pdc_type: DiscountType; pdc_unit: Amount };

/** A new code has no `elementId`. */
export type DiscountCodeSaveRequest = { name: string; type: DiscountType; unit: string; elementId?: Id };
