/*
 * Declares the requests about prescribers as people: searching, opening and contacting a profile,
 * inviting, reviewing, and reading the occupation lists. Reads are built with `load` and writes
 * with `change`, and each yields a watcher, a success and an error creator. The profile, contact
 * and occupation successes feed the prescriber slice, which depends on the payload shapes that
 * their `keep` functions pass on.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { Empty, ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  OccupationsAnswer,
  PrescriberContactRequest,
  PrescriberListItem,
  PrescriberProfileAnswer,
  PrescriberReviewRecord,
  PrescriberReviewRequest,
  PrescriberSearchRequest,
} from './types';

/**
 * Place, keyword and sorting are all required by the request type, so a search without a place
 * still has to send 0 and 0 as its coordinates.
 */
export const prescriberSearchActionWatcher = load<PrescriberSearchRequest, ListOf<PrescriberListItem>>()({
  stem: 'PRESCRIBER_SEARCH',
  path: API_URL.PRESCRIBER_SEARCH,
  // A picked place starts it just before the screen regains the focus.
  survivesFocus: true,
});
export const {
  watcher: prescriberSearchWatcher,
  success: prescriberSearchSuccess,
  error: prescriberSearchError,
} = prescriberSearchActionWatcher;

/** The profile with this record id; without one, the user's own. */
export const prescriberFetchActionWatcher = load<{ elementId?: Id }, PrescriberProfileAnswer>()({
  stem: 'PRESCRIBER_FETCH',
  path: API_URL.PRESCRIBER_DETAILS,
  // Passes the answer on with its `element` wrapper. The slice stores it as `prescriberObj`, and
  // `ownPrescriberRecord` reads `prescriberObj?.element`, so unwrapping it here would make that
  // lookup find nothing.
  keep: (data) => data,
});
export const {
  watcher: prescriberFetchWatcher,
  success: prescriberFetchSuccess,
  error: prescriberFetchError,
} = prescriberFetchActionWatcher;

/**
 * The answer is a profile as well, and its success writes the same `prescriberObj` as a fetch
 * does. Contacting somebody therefore replaces the profile that was held before.
 */
export const prescriberContactActionWatcher = change<PrescriberContactRequest, PrescriberProfileAnswer>()({
  stem: 'PRESCRIBER_CONTACT',
  path: API_URL.PRESCRIBER_CONTACT,
  // Keeps the same wrapped shape as the fetch, because both successes fill one field.
  keep: (data) => data,
});
export const {
  watcher: prescriberContactWatcher,
  success: prescriberContactSuccess,
  error: prescriberContactError,
} = prescriberContactActionWatcher;

export const prescriberInviteActionWatcher = change<{ email: string }>()({
  stem: 'PRESCRIBER_INVITE',
  path: API_URL.PRESCRIBER_INVITE,
});
export const {
  watcher: prescriberInviteWatcher,
  success: prescriberInviteSuccess,
  error: prescriberInviteError,
} = prescriberInviteActionWatcher;

/**
 * The answer's `elements` are typed as unknown, so code that reads them has to narrow them first.
 * The same goes for the deletion below.
 */
export const submitPrescriberReviewActionWatcher = change<PrescriberReviewRequest, { elements?: unknown }>()({
  stem: 'SUBMIT_PRESCRIBER_REVIEW',
  path: API_URL.SUBMIT_PRESCRIBER_REVIEW,
  foundIn: 'the reviews',
});
export const {
  watcher: submitPrescriberReviewWatcher,
  success: submitPrescriberReviewSuccess,
  error: submitPrescriberReviewError,
} = submitPrescriberReviewActionWatcher;

/**
 * `prescriber-id` takes a record id, not the user id that chat works with.
 */
export const prescriberReviewListingActionWatcher = load<
  { page: number; 'prescriber-id': Id },
  ListOf<PrescriberReviewRecord>
>()({
  stem: 'PRESCRIBER_REVIEW_LISTING',
  path: API_URL.PRESCRIBER_REVIEW_LIST,
});
export const {
  watcher: prescriberReviewListingWatcher,
  success: prescriberReviewListingSuccess,
  error: prescriberReviewListingError,
} = prescriberReviewListingActionWatcher;

/**
 * Here `elementId` is required, while the profile fetch gives its absence a meaning of its own.
 */
export const deletePrescriberReviewActionWatcher = change<{ elementId: Id }, { elements?: unknown }>()({
  stem: 'DELETE_PRESCRIBER_REVIEW',
  path: API_URL.DELETE_PRESCRIBER_REVIEW,
});
export const {
  watcher: deletePrescriberReviewWatcher,
  success: deletePrescriberReviewSuccess,
  error: deletePrescriberReviewError,
} = deletePrescriberReviewActionWatcher;

export const getPrescriberOccupationActionWatcher = load<Empty, OccupationsAnswer>()({
  stem: 'GET_PRESCRIBER_OCCUPATION',
  path: API_URL.GET_PRESCRIBER_OCCUPATION,
  sendAs: 'query',
  // Both occupation lists travel in one payload, since the slice sets its two fields from a single
  // success and puts an empty list where one is missing.
  keep: (data) => data,
});
/**
 * These creators say "Occupations" although the object they come from says "Occupation"; the slice
 * listens to the plural success.
 */
export const {
  watcher: getPrescriberOccupationsWatcher,
  success: getPrescriberOccupationsSuccess,
  error: getPrescriberOccupationsError,
} = getPrescriberOccupationActionWatcher;

// No screen asks for the plain list of prescribers.
export const prescriberListingActionWatcher = load<object, ListOf<PrescriberListItem>>()({
  stem: 'PRESCRIBER_LISTING',
  path: API_URL.PRESCRIBER_LIST,
});
export const {
  watcher: prescriberListingWatcher,
  success: prescriberListingSuccess,
  error: prescriberListingError,
} = prescriberListingActionWatcher;
