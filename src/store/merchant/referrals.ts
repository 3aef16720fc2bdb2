import { API_URL } from '@/constants/endpoints';
import type { Empty, ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type { CommissionAnswer, EarningsRequest, ReferralEarningRecord } from './types';

export const affiliationTotalActionWatcher = load<Empty, CommissionAnswer>()({
  stem: 'AFFILIATION_TOTAL_AMOUNT',
  path: API_URL.AFFILIATION_TOTAL_AMOUNT,
});
export const {
  watcher: affilitionAmountWatcher,
  success: affiliationAmountSuccess,
  error: affiliationAmountError,
} = affiliationTotalActionWatcher;

export const affiliationPayoutRequestActionWatcher = change<Empty, Pick<CommissionAnswer, 'amount'>>()({
  stem: 'AFFILIATION_PAYOUT_REQUEST',
  path: API_URL.AFFILIATION_PAYOUT_REQUEST,
  foundIn: 'your commission',
});
export const {
  watcher: affiliationPayoutRequestWatcher,
  success: affiliationPayoutRequestSuccess,
  error: affiliationPayoutRequestError,
} = affiliationPayoutRequestActionWatcher;

export const affiliationOrderListingActionWatcher = load<EarningsRequest, ListOf<ReferralEarningRecord>>()({
  stem: 'AFFILIATION_ORDER_LISTING',
  path: API_URL.AFFILIATION_ORDER_LISTING,
});
export const {
  watcher: affilitionOrderListingWatcher,
  success: affilitionOrderListingSuccess,
  error: affilitionOrderListingError,
} = affiliationOrderListingActionWatcher;

export const affiliationPrescriptionOrderListingActionWatcher = load<EarningsRequest, ListOf<ReferralEarningRecord>>()({
  stem: 'AFFILIATION_PRESCRIPTION_ORDER_LISTING',
  path: API_URL.AFFILIATION_PRESCRIPTION_ORDER_LISTING,
});
export const {
  watcher: affilitionPrescriptionOrderListingWatcher,
  success: affilitionPrescriptionOrderListingSuccess,
  error: affilitionPrescriptionOrderListingError,
} = affiliationPrescriptionOrderListingActionWatcher;
