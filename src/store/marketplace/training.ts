/*
 * Defines the requests for training courses, their categories, the user's enquiries about them and
 * their reviews. Each is taken apart into watcher, success and error creators, as for the other
 * providers. Courses and reviews pass through `keep` on their way to the marketplace reducers;
 * categories and enquiry threads have no handler there. Some requests are reshaped by `body`
 * before they are sent.
 */
import { API_URL } from '@/constants/endpoints';
import type { Id } from '@/constants/values';
import type { ElementOf, ListOf } from '@/services/envelope';
import { change, load } from '../operation';
import type {
  CategoryListRequest,
  CourseListRequest,
  InquiryRequest,
  ReviewSubmission,
  TrainingCategoryRecord,
  TrainingCourseRecord,
  TrainingEnquiry,
  TrainingInquiryRecord,
  TrainingList,
  TrainingReviewRecord,
} from './types';

/** An accepted change may come without any `data`. */
type Accepted = Partial<ListOf<TrainingCourseRecord>> | undefined;

/**
 * Fills in the sender where it is missing or empty: `{ elementId: 5 }` becomes `{ elementId: 5,
 * 'request-from': 'app' }`, while a value that the caller gave stays. The key has to come after
 * the spread, or an empty value would win.
 */
const fromApp = (payload: InquiryRequest) => ({ ...payload, 'request-from': payload['request-from'] || 'app' });

export const trainingCategoryListingActionWatcher = load<CategoryListRequest, TrainingList<TrainingCategoryRecord>>()({
  stem: 'TRAINING_CATEGORY_LISTING',
  path: API_URL.TRAINING_CATEGORY_LIST,
});
export const {
  watcher: trainingCategoryListingWatcher,
  success: trainingCategoryListingSuccess,
  error: trainingCategoryListingError,
} = trainingCategoryListingActionWatcher;

export const trainingListingActionWatcher = load<CourseListRequest, TrainingList<TrainingCourseRecord>>()({
  stem: 'TRAINING_LISTING',
  path: API_URL.TRAINING_LIST,
  // The order is fixed here, best rated first. It stands after the spread, so a caller cannot
  // change it; the category list, by contrast, takes its order from the request.
  body: (payload) => ({ ...payload, sortBy: 'average_rating', sortOrder: 'DESC' }),
  // `hasUnreadMessages` stands beside `elements` and so does not reach the store from here.
  keep: (data) => data?.elements,
});
export const {
  watcher: trainingListingWatcher,
  success: trainingListingSuccess,
  error: trainingListingError,
} = trainingListingActionWatcher;

export const trainingFetchActionWatcher = load<{ elementId: Id }, ElementOf<TrainingCourseRecord>>()({
  stem: 'TRAINING_FETCH',
  path: API_URL.TRAINING_DETAILS,
  keep: (data) => data,
});
export const {
  watcher: trainingFetchWatcher,
  success: trainingFetchSuccess,
  error: trainingFetchError,
} = trainingFetchActionWatcher;

export const trainingContactActionWatcher = change<TrainingEnquiry>()({
  stem: 'TRAINING_CONTACT',
  path: API_URL.TRAINING_CONTACT,
  // The answer takes the place of the fetched course in `trainingObj`.
  keep: (data) => data,
});
export const {
  watcher: trainingContactWatcher,
  success: trainingContactSuccess,
  error: trainingContactError,
} = trainingContactActionWatcher;

export const trainingInquiryListingActionWatcher = load<{ page: number }, ListOf<TrainingInquiryRecord>>()({
  stem: 'TRAINING_INQUIRY_LISTING',
  path: API_URL.TRAINING_INQUIRY_LIST,
});
export const {
  watcher: trainingInquiryListingWatcher,
  success: trainingInquiryListingSuccess,
  error: trainingInquiryListingError,
} = trainingInquiryListingActionWatcher;

/**
 * Asks for one enquiry by its `elementId`, through the same body as sending a message, so both
 * tell the server the same sender.
 */
export const trainingInquiryFetchActionWatcher = load<InquiryRequest, ElementOf<TrainingInquiryRecord>>()({
  stem: 'TRAINING_INQUIRY_FETCH',
  path: API_URL.TRAINING_INQUIRY_DETAILS,
  body: fromApp,
});
export const {
  watcher: trainingInquiryFetchWatcher,
  success: trainingInquiryFetchSuccess,
  error: trainingInquiryFetchError,
} = trainingInquiryFetchActionWatcher;

/**
 * `fromApp` is typed for the plain request, but its spread copies `message` along as well. The
 * answer has the shape of a fetched enquiry.
 */
export const trainingInquirySendMessageActionWatcher = change<
  InquiryRequest & { message: string },
  ElementOf<TrainingInquiryRecord>
>()({
  stem: 'TRAINING_INQUIRY_SEND_MESSAGE',
  path: API_URL.TRAINING_INQUIRY_SEND_MESSAGE,
  body: fromApp,
});
export const {
  watcher: trainingInquirySendMessageWatcher,
  success: trainingInquirySendMessageSuccess,
  error: trainingInquirySendMessageError,
} = trainingInquirySendMessageActionWatcher;

/**
 * Reviews are paged within one training, so each request needs both the page and the training's
 * id.
 */
export const reviewListingActionWatcher = load<{ page: number; 'training-id': Id }, ListOf<TrainingReviewRecord>>()({
  stem: 'REVIEW_LISTING',
  path: API_URL.REVIEW_LIST,
  keep: (data) => data?.elements,
});
export const {
  watcher: reviewListingWatcher,
  success: reviewListingSuccess,
  error: reviewListingError,
} = reviewListingActionWatcher;

export const submitReviewActionWatcher = change<ReviewSubmission, Accepted>()({
  stem: 'SUBMIT_REVIEW',
  path: API_URL.SUBMIT_REVIEW,
  // These rows are courses and not reviews, and they go to `trainingList`. An answer without
  // `data` gives undefined.
  keep: (data) => data?.elements,
});
export const {
  watcher: submitReviewWatcher,
  success: submitReviewSuccess,
  error: submitReviewError,
} = submitReviewActionWatcher;

export const deleteReviewActionWatcher = change<{ elementId: Id }, Accepted>()({
  stem: 'DELETE_REVIEW',
  path: API_URL.DELETE_REVIEW,
  // Same path as for a sent review: courses if the answer has them, otherwise undefined.
  keep: (data) => data?.elements,
});
export const {
  watcher: deleteReviewWatcher,
  success: deleteReviewSuccess,
  error: deleteReviewError,
} = deleteReviewActionWatcher;
