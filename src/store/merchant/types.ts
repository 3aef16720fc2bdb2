import type { Amount } from '@/constants/money';
import type { Id } from '@/constants/values';
import type { CardReaderApplicationRecord, StoredApplication } from './application';

// Card machines

export type CardReaderCompanyRecord = {
  crc_id: Id;
  crc_name: string;
  logo_url?: string | null;
  /** These three come with the detail only. */
  crc_bio?: string | null;
  /** The company's own application page. Without one, it takes the app's form. */
  crc_link?: string | null;
  imagesData?: { image_url: string }[] | null;
};

export type CardReaderApplicationRequest = { 'request-from': 'app'; companyId?: Id };

export type CardReaderApplicationAnswer = { application?: StoredApplication | null };

/** The record, and the form's own keys beside it. */
export type CardReaderSaveRequest = CardReaderApplicationRecord & { companyId: Id; [key: string]: unknown };

// In-app payments

export type DirectPaymentRecord = {
  yp_id: Id;
  /** "pending" or "paid"; any other has failed. */
  yp_pay_status: string;
  yp_message: string;
  yp_paid_amount?: Amount | null;
  currency_code?: string | null;
  readable_date: string;
  yottapay_status_readable: string;
};

export type OnboardingRequest = { 'request-from': 'app'; 'app-uri-scheme': string };

export type OnboardingAnswer = { element?: { redirectUrl?: string } };

export type NewPaymentRequest = { amount: string; message: string };

export type NewPaymentAnswer = {
  element?: { qr_code_url: string; url_process_payment_intent: string };
  recordObj?: DirectPaymentRecord;
};

export type PaymentStatusAnswer = { yotta_payout?: DirectPaymentRecord | null };

// Referrals

export type CommissionAnswer = { amount?: Amount | null; payoutThreshold?: Amount | null };

export type EarningsRequest = { page: number; search: string };

/** A shop order has the `ord_` fields; a prescription order the `prs_` fields and `readable_date`. */
export type ReferralEarningRecord = {
  readable_order_id: Id;
  ord_id?: Id;
  ord_afs_commission?: Amount;
  ord_date?: string;
  ord_usr_name?: string;
  prs_ord_id?: Id;
  prs_afs_commission?: Amount;
  readable_date?: string;
  prs_ord_prr_name?: string;
};
