/*
 * Declares the requests that link a clinic's user with prescribers, and the load for the
 * prescription dashboard. A connection is asked for by the prescriber's id; after that it is
 * listed, answered, reminded of or archived. The changes do not reload the list, so a screen that
 * shows it must dispatch the listing again to see their effect.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty } from '@/services/envelope';
import { change, load } from '../operation';
import type { ConnectListAnswer, ConnectListRequest, PrescriptionDashboardData } from './types';

/**
 * Takes `prescriber_id` where the later steps take `elementId`: it names the person to connect
 * with, not an existing request.
 */
export const prescriberConnectRequestActionWatcher = change<{ prescriber_id: Id }>()({
  stem: 'PRESCRIBER_CONNECT_REQUEST',
  path: API_URL.PRESCRIBER_CONNECT_REQUEST,
  foundIn: 'your pending requests',
});
export const {
  watcher: prescriberConnectRequestWatcher,
  success: prescriberConnectRequestSuccess,
  error: prescriberConnectRequestError,
} = prescriberConnectRequestActionWatcher;

/**
 * The requester reads the rows from the answer itself. Each has an `id` and a `requester_id`, and
 * the archive request below needs the second.
 */
export const prescriberConnectListActionWatcher = load<ConnectListRequest, ConnectListAnswer>()({
  stem: 'PRESCRIBER_CONNECT_LIST',
  path: API_URL.PRESCRIBER_CONNECT_LIST,
});
export const {
  watcher: prescriberConnectListWatcher,
  success: prescriberConnectListSuccess,
  error: prescriberConnectListError,
} = prescriberConnectListActionWatcher;

/**
 * One request covers both replies, and the payload says which. It names the final status and does
 * not toggle, unlike `consentFormStatusWatcher`.
 */
export const prescriberConnectRequestUpdateActionWatcher = change<{
  elementId: Id;
  /**
   * The type admits these two words only, so a request cannot be set back to pending from here.
   */
  status: 'accepted' | 'rejected';
}>()({
  stem: 'PRESCRIBER_CONNECT_REQUEST_UPDATE',
  path: API_URL.PRESCRIBER_CONNECT_REQUEST_UPDATE,
});
export const {
  watcher: prescriberConnectRequestUpdateWatcher,
  success: prescriberConnectRequestUpdateSuccess,
  error: prescriberConnectRequestUpdateError,
} = prescriberConnectRequestUpdateActionWatcher;

/**
 * Sends the id alone. No status goes with it, so a reminder is a separate request from accepting
 * or rejecting.
 */
export const prescriberConnectRequestReminderActionWatcher = change<{ elementId: Id }>()({
  stem: 'PRESCRIBER_CONNECT_REQUEST_REMINDER',
  path: API_URL.PRESCRIBER_CONNECT_REQUEST_REMINDER,
});
export const {
  watcher: prescriberConnectRequestReminderWatcher,
  success: prescriberConnectRequestReminderSuccess,
  error: prescriberConnectRequestReminderError,
} = prescriberConnectRequestReminderActionWatcher;

/** `elementId` is the row's `requester_id`, not its `id`. */
export const prescriberConnectRequestArchiveActionWatcher = change<{ elementId: Id }>()({
  stem: 'PRESCRIBER_CONNECT_REQUEST_ARCHIVE',
  path: API_URL.PRESCRIBER_CONNECT_REQUEST_ARCHIVE,
});
/**
 * A caller that archives a row straight from the list has to pass `requester_id` as `elementId`;
 * the compiler will not notice a mix-up, as the payload asks only for an `Id`.
 */
export const {
  watcher: prescriberConnectRequestArchiveWatcher,
  success: prescriberConnectRequestArchiveSuccess,
  error: prescriberConnectRequestArchiveError,
} = prescriberConnectRequestArchiveActionWatcher;

/**
 * Takes an empty payload, so there is no page or filter to choose.
 */
export const prescriptionDashboardDataActionWatcher = load<Empty, PrescriptionDashboardData>()({
  stem: 'PRESCRIPTION_DASHBOARD_DATA',
  path: API_URL.PRESCRIPTION_DASHBOARD_DATA,
  loader: false,
  // Stores the answer whole. The list requests elsewhere keep just their rows, but this answer is
  // a single object and has no `elements` to unwrap.
  keep: (data) => data,
});
export const {
  watcher: prescriptionDashboardDataWatcher,
  success: prescriptionDashboardDataSuccess,
  error: prescriptionDashboardDataError,
} = prescriptionDashboardDataActionWatcher;
