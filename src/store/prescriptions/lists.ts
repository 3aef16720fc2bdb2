/*
 * Declares the requests around prescriptions that practitioners ask for: the prescriber's inbox,
 * the sectioned request list, the details of one request, and the changes made to it. Two plain
 * actions carry the search texts, which the prescriber slice stores. Lists answer with rows and a
 * `listType`, while the details and most changes answer with a single request.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ElementOf } from '@/services/envelope';
import { ActionTypes } from '../ActionTypes';
import { plain } from '../creators';
import { change, load } from '../operation';
import type { InboxRequest, PrescriptionRequestRecord, RequestListAnswer, RequestListRequest } from './types';

/**
 * The answer shared by the details and by those changes that return the request they were made to.
 */
type OneRequest = ElementOf<PrescriptionRequestRecord>;

/**
 * Belongs to the inbox. Its text has a field of its own in the slice, so searching there leaves
 * the other list's text alone.
 */
export const productPrescriptionRequestsSearchChange = plain<string>(ActionTypes.PRODUCT_PRESCRIPTION_SEARCH_CHANGE);
/**
 * Belongs to the sectioned list and is stored as `prescriptionRequestsSearch`.
 */
export const prescriptionRequestsSearchChange = plain<string>(ActionTypes.PRESCRIPTION_REQUESTS_SEARCH_CHANGE);

/** The prescriber's inbox. */
export const productPrescriptionRequestsListActionWatcher = load<InboxRequest, RequestListAnswer>()({
  stem: 'PRODUCT_PRESCRIPTION_REQUESTS_LIST',
  path: API_URL.PRODUCT_PRESCRIPTION_REQUESTS_LIST,
});
export const {
  watcher: productPrescriptionRequestsListWatcher,
  success: productPrescriptionRequestsListSuccess,
  error: productPrescriptionRequestsListError,
} = productPrescriptionRequestsListActionWatcher;

/**
 * The type requires a `note`, the prescriber's reason, which a request record can carry back under
 * the same name. No answer type is declared, so the rejected request should not be expected in the
 * success.
 */
export const productPrescriptionRejectActionWatcher = change<{ elementId: Id; note: string }>()({
  stem: 'PRODUCT_PRESCRIPTION_REJECT',
  path: API_URL.PRODUCT_PRESCRIPTION_REJECT,
});
export const {
  watcher: productPrescriptionRejectWatcher,
  success: productPrescriptionRejectSuccess,
  error: productPrescriptionRejectError,
} = productPrescriptionRejectActionWatcher;

/**
 * One request serves both the screen and the export. A page load sends `page`, while an export
 * leaves it out and can set `action` to "export" and `limit` to -1. The section is required in
 * either case, with "all" for no narrowing. The answer's `listType` tells whether the rows name
 * the requester or the prescriber.
 */
export const prescriptionRequestsListActionWatcher = load<RequestListRequest, RequestListAnswer>()({
  stem: 'PRESCRIPTION_REQUESTS_LIST',
  path: API_URL.PRESCRIPTION_REQUESTS_LIST,
});
export const {
  watcher: prescriptionRequestsListWatcher,
  success: prescriptionRequestsListSuccess,
  error: prescriptionRequestsListError,
} = prescriptionRequestsListActionWatcher;

/**
 * Lists and inbox rows carry only a part of the record, so fields missing from a row may still
 * come with the details.
 */
export const prescriptionRequestDetailsActionWatcher = load<{ elementId: Id; type?: string }, OneRequest>()({
  stem: 'PRESCRIPTION_REQUEST_DETAILS',
  path: API_URL.PRESCRIPTION_REQUEST_DETAILS,
});
export const {
  watcher: prescriptionRequestDetailsWatcher,
  success: prescriptionRequestDetailsSuccess,
  error: prescriptionRequestDetailsError,
} = prescriptionRequestDetailsActionWatcher;

/**
 * A record's `allow_archive` flag says whether this is open to the user; nothing here checks it
 * before sending.
 */
export const prescriptionRequestsArchiveActionWatcher = change<{ elementId: Id }, OneRequest>()({
  stem: 'PRESCRIPTION_REQUESTS_ARCHIVE',
  path: API_URL.PRESCRIPTION_REQUESTS_ARCHIVE,
});
export const {
  watcher: prescriptionRequestsArchiveWatcher,
  success: prescriptionRequestsArchiveSuccess,
  error: prescriptionRequestsArchiveError,
} = prescriptionRequestsArchiveActionWatcher;

/**
 * Takes the same input and gives the same kind of answer as archiving, but under its own stem and
 * path, so the two successes can be told apart.
 */
export const prescriptionRequestsUnarchiveActionWatcher = change<{ elementId: Id }, OneRequest>()({
  stem: 'PRESCRIPTION_REQUESTS_UNARCHIVE',
  path: API_URL.PRESCRIPTION_REQUESTS_UNARCHIVE,
});
export const {
  watcher: prescriptionRequestsUnarchiveWatcher,
  success: prescriptionRequestsUnarchiveSuccess,
  error: prescriptionRequestsUnarchiveError,
} = prescriptionRequestsUnarchiveActionWatcher;

export const prescriptionRerequestNotifyActionWatcher = change<{ elementId: Id }, OneRequest>()({
  stem: 'PRESCRIPTION_REREQUEST_NOTIFY',
  path: API_URL.PRESCRIPTION_REREQUEST_NOTIFY,
});
export const {
  watcher: prescriptionRerequestNotifyWatcher,
  success: prescriptionRerequestNotifySuccess,
  error: prescriptionRerequestNotifyError,
} = prescriptionRerequestNotifyActionWatcher;

/**
 * Concerns one request by its id, like the notification above, and is likewise typed to answer
 * with that request.
 */
export const prescriptionRequestPaymentReminderActionWatcher = change<{ elementId: Id }, OneRequest>()({
  stem: 'PRESCRIPTION_REQUEST_PAYMENT_REMINDER',
  path: API_URL.PRESCRIPTION_REQUEST_PAYMENT_REMINDER,
});
export const {
  watcher: prescriptionRequestPaymentReminderWatcher,
  success: prescriptionRequestPaymentReminderSuccess,
  error: prescriptionRequestPaymentReminderError,
} = prescriptionRequestPaymentReminderActionWatcher;
