import { API_URL } from '@/constants/endpoints';
import type { Empty } from '@/services/envelope';
import { ActionTypes } from '../ActionTypes';
import { creators, plain } from '../creators';
import { operation } from '../operation';
import type { PrescriptionDashboardData } from './types';

export const prescriptionDashboardDataActionWatcher = operation<Empty, PrescriptionDashboardData>()({
  stem: 'PRESCRIPTION_DASHBOARD_DATA',
  path: API_URL.PRESCRIPTION_DASHBOARD_DATA,
  loader: false,
  keep: (data) => data,
});
export const {
  watcher: prescriptionDashboardDataWatcher,
  success: prescriptionDashboardDataSuccess,
  error: prescriptionDashboardDataError,
} = prescriptionDashboardDataActionWatcher;

export const prescriberPharmaciesSearchChange = plain<string>(ActionTypes.PRESCRIBER_PHARMACIES_SEARCH_CHANGE);

// Names only: each becomes an `operation` when its screen is built.
export const {
  watcher: deletePrescriberReviewWatcher,
  success: deletePrescriberReviewSuccess,
  error: deletePrescriberReviewError,
} = creators('DELETE_PRESCRIBER_REVIEW');
export const {
  watcher: getPrescriberOccupationsWatcher,
  success: getPrescriberOccupationsSuccess,
  error: getPrescriberOccupationsError,
} = creators('GET_PRESCRIBER_OCCUPATION');
export const {
  watcher: prescriberConnectListWatcher,
  success: prescriberConnectListSuccess,
  error: prescriberConnectListError,
} = creators('PRESCRIBER_CONNECT_LIST');
export const {
  watcher: prescriberConnectRequestWatcher,
  success: prescriberConnectRequestSuccess,
  error: prescriberConnectRequestError,
} = creators('PRESCRIBER_CONNECT_REQUEST');
export const {
  watcher: prescriberConnectRequestArchiveWatcher,
  success: prescriberConnectRequestArchiveSuccess,
  error: prescriberConnectRequestArchiveError,
} = creators('PRESCRIBER_CONNECT_REQUEST_ARCHIVE');
export const {
  watcher: prescriberConnectRequestReminderWatcher,
  success: prescriberConnectRequestReminderSuccess,
  error: prescriberConnectRequestReminderError,
} = creators('PRESCRIBER_CONNECT_REQUEST_REMINDER');
export const {
  watcher: prescriberConnectRequestUpdateWatcher,
  success: prescriberConnectRequestUpdateSuccess,
  error: prescriberConnectRequestUpdateError,
} = creators('PRESCRIBER_CONNECT_REQUEST_UPDATE');
export const {
  watcher: prescriberContactWatcher,
  success: prescriberContactSuccess,
  error: prescriberContactError,
} = creators('PRESCRIBER_CONTACT');
export const {
  watcher: prescriberFetchWatcher,
  success: prescriberFetchSuccess,
  error: prescriberFetchError,
} = creators('PRESCRIBER_FETCH');
export const {
  watcher: prescriberInviteWatcher,
  success: prescriberInviteSuccess,
  error: prescriberInviteError,
} = creators('PRESCRIBER_INVITE');
export const {
  watcher: prescriberListingWatcher,
  success: prescriberListingSuccess,
  error: prescriberListingError,
} = creators('PRESCRIBER_LISTING');
export const {
  watcher: prescriberPharmaciesListWatcher,
  success: prescriberPharmaciesListSuccess,
  error: prescriberPharmaciesListError,
} = creators('PRESCRIBER_PHARMACIES_LIST');
export const {
  watcher: prescriberPharmaciesRequestReminderWatcher,
  success: prescriberPharmaciesRequestReminderSuccess,
  error: prescriberPharmaciesRequestReminderError,
} = creators('PRESCRIBER_PHARMACIES_REQUEST_REMINDER');
export const {
  watcher: prescriberPharmaciesRequestResubmitWatcher,
  success: prescriberPharmaciesRequestResubmitSuccess,
  error: prescriberPharmaciesRequestResubmitError,
} = creators('PRESCRIBER_PHARMACIES_REQUEST_RESUBMIT');
export const {
  watcher: prescriberReviewListingWatcher,
  success: prescriberReviewListingSuccess,
  error: prescriberReviewListingError,
} = creators('PRESCRIBER_REVIEW_LISTING');
export const {
  watcher: prescriberSearchWatcher,
  success: prescriberSearchSuccess,
  error: prescriberSearchError,
} = creators('PRESCRIBER_SEARCH');
export const {
  watcher: submitPrescriberReviewWatcher,
  success: submitPrescriberReviewSuccess,
  error: submitPrescriberReviewError,
} = creators('SUBMIT_PRESCRIBER_REVIEW');
