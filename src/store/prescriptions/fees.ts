/*
 * Declares the requests for a prescriber's monthly earnings, the paged list of paid fees, and the
 * refund of one payment. The earnings are the part the prescriber slice stores, and their success
 * says whether they were asked for as a view or an export.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type { FeesRequest, PaidPrescriptionFeeRecord, PrescriptionFeeRecord } from './types';

export const prescriptionFeesActionWatcher = load<FeesRequest, { elements?: PrescriptionFeeRecord[] }>()({
  stem: 'PRESCRIPTION_FEES',
  path: API_URL.PRESCRIPTION_FEES,
  // The request's `action` is copied into the success, because the slice cannot otherwise tell an
  // export from a view and would overwrite the fees on display. For example, { year: 2020 }
  // answered without `elements` gives an empty `elementList` and the action "view", which clears
  // the fees.
  keep: (data, _, { action }) => ({ elementList: data?.elements ?? [], action: action ?? 'view' }),
});
export const {
  watcher: prescriptionFeesWatcher,
  success: prescriptionFeesSuccess,
  error: prescriptionFeesError,
} = prescriptionFeesActionWatcher;

/**
 * These are single payments in pages, unlike the earnings above, which come as one row for each
 * month.
 */
export const paidPrescriptionFeesListingActionWatcher = load<{ page: number }, ListOf<PaidPrescriptionFeeRecord>>()({
  stem: 'PAID_PRESCRIPTION_FEES_LISTING',
  path: API_URL.PAID_PRESCRIPTION_FEES_LIST,
});
export const {
  watcher: paidPrescriptionFeesListingWatcher,
  success: paidPrescriptionFeesListingSuccess,
  error: paidPrescriptionFeesListingError,
} = paidPrescriptionFeesListingActionWatcher;

/** `elementId` is the payment's `trans_ref_id`. */
export const refundPrescriptionFeesActionWatcher = change<{ elementId: Id }, { element?: PaidPrescriptionFeeRecord }>()(
  {
    stem: 'REFUND_PRESCRIPTION_FEES',
    path: API_URL.REFUND_PRESCRIPTION_FEES,
    foundIn: 'the list of fees',
  },
);
export const {
  watcher: refundPrescriptionFeesWatcher,
  success: refundPrescriptionFeesSuccess,
  error: refundPrescriptionFeesError,
} = refundPrescriptionFeesActionWatcher;
