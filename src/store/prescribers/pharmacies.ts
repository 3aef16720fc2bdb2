/*
 * Builds the store actions around a user's pharmacy accounts: loading the paged list, reminding a
 * pharmacy, resubmitting a request, and noting the search text. Each request is declared once with
 * its stem and path, and its watcher, success and error creators are then taken from that object
 * under names of their own. The prescriber slice keeps the search text but not the rows.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import { ActionTypes } from '../ActionTypes';
import { plain } from '../creators';
import { change, load } from '../operation';
import type { PharmacyListAnswer, PharmacyListRequest, PharmacyStatusAnswer } from './types';

/**
 * A list request carries its own `search`, so storing a text here does not alter a request's
 * parameters.
 */
export const prescriberPharmaciesSearchChange = plain<string>(ActionTypes.PRESCRIBER_PHARMACIES_SEARCH_CHANGE);

export const prescriberPharmaciesListActionWatcher = load<PharmacyListRequest, PharmacyListAnswer>()({
  stem: 'PRESCRIBER_PHARMACIES_LIST',
  path: API_URL.PRESCRIBER_PHARMACIES_LIST,
});
export const {
  watcher: prescriberPharmaciesListWatcher,
  success: prescriberPharmaciesListSuccess,
  error: prescriberPharmaciesListError,
} = prescriberPharmaciesListActionWatcher;

export const prescriberPharmaciesRequestReminderActionWatcher = change<{ vendorId: Id; 'request-from': 'app' }>()({
  stem: 'PRESCRIBER_PHARMACIES_REQUEST_REMINDER',
  path: API_URL.PRESCRIBER_PHARMACIES_REQUEST_REMINDER,
});
export const {
  watcher: prescriberPharmaciesRequestReminderWatcher,
  success: prescriberPharmaciesRequestReminderSuccess,
  error: prescriberPharmaciesRequestReminderError,
} = prescriberPharmaciesRequestReminderActionWatcher;

/**
 * Unlike the reminder, this one declares an answer. Both the new status and its readable form are
 * optional there, so a reader must allow for either being missing.
 */
export const prescriberPharmaciesRequestResubmitActionWatcher = change<{ vendorId: Id }, PharmacyStatusAnswer>()({
  stem: 'PRESCRIBER_PHARMACIES_REQUEST_RESUBMIT',
  path: API_URL.PRESCRIBER_PHARMACIES_REQUEST_RESUBMIT,
});
export const {
  watcher: prescriberPharmaciesRequestResubmitWatcher,
  success: prescriberPharmaciesRequestResubmitSuccess,
  error: prescriberPharmaciesRequestResubmitError,
} = prescriberPharmaciesRequestResubmitActionWatcher;
