// Each list field holds the page that came last, each object field the `data` of the last detail or enquiry.
import type { ElementOf } from '@/services/envelope';
import { slice } from '../slice';
import {
  cpdServiceFetchSuccess,
  cpdServiceListingSuccess,
  insuranceContactSuccess,
  insuranceFetchSuccess,
  insuranceListingSuccess,
  sharpServiceFetchSuccess,
  sharpServiceListingSuccess,
} from './providers';
import {
  deleteReviewSuccess,
  reviewListingSuccess,
  submitReviewSuccess,
  trainingContactSuccess,
  trainingFetchSuccess,
  trainingListingSuccess,
} from './training';
import type {
  CpdServiceRecord,
  InsuranceProviderRecord,
  SharpServiceRecord,
  TrainingCourseRecord,
  TrainingReviewRecord,
} from './types';

/**
 * `insuranceObj` is `unknown` because two actions with different answers write it, the detail and
 * the enquiry. A reader has to narrow it before use.
 */
export const insuranceReducer = slice({
  initial: { insuranceList: null as InsuranceProviderRecord[] | null, insuranceObj: null as unknown },
  changes: (on) => [
    on(insuranceListingSuccess, (insuranceList) => ({ insuranceList })),
    on(insuranceFetchSuccess, (insuranceObj) => ({ insuranceObj })),
    on(insuranceContactSuccess, (insuranceObj) => ({ insuranceObj })),
  ],
});

/**
 * `trainingList` has three empty forms: null before the first load, undefined after an answer
 * without rows, and an empty list when the server found none.
 */
export const trainingReducer = slice({
  initial: { trainingList: null as TrainingCourseRecord[] | null | undefined, trainingObj: null as unknown },
  // Sending or deleting a review writes the course list too, as those answers may bring courses.
  // If such an answer has no `data`, the list becomes undefined and the page loaded before is
  // gone.
  changes: (on) => [
    on(trainingListingSuccess, (trainingList) => ({ trainingList })),
    on(submitReviewSuccess, (trainingList) => ({ trainingList })),
    on(deleteReviewSuccess, (trainingList) => ({ trainingList })),
    on(trainingFetchSuccess, (trainingObj) => ({ trainingObj })),
    on(trainingContactSuccess, (trainingObj) => ({ trainingObj })),
  ],
});

/**
 * Only a new listing changes the reviews: one just sent or deleted does not show here until they
 * are loaded again. The state does not tell which training they belong to.
 */
export const reviewReducer = slice({
  initial: { reviewList: null as TrainingReviewRecord[] | null },
  changes: (on) => [on(reviewListingSuccess, (reviewList) => ({ reviewList }))],
});

/**
 * Only the detail load writes `sharpServiceObj`, so it can have an exact type, unlike the
 * insurance one.
 */
export const sharpServiceReducer = slice({
  initial: {
    sharpServiceList: null as SharpServiceRecord[] | null,
    sharpServiceObj: null as ElementOf<SharpServiceRecord> | null,
  },
  changes: (on) => [
    on(sharpServiceListingSuccess, (sharpServiceList) => ({ sharpServiceList })),
    on(sharpServiceFetchSuccess, (sharpServiceObj) => ({ sharpServiceObj })),
  ],
});

export const cpdServiceReducer = slice({
  initial: {
    cpdServiceList: null as CpdServiceRecord[] | null,
    cpdServiceObj: null as ElementOf<CpdServiceRecord> | null,
  },
  changes: (on) => [
    on(cpdServiceListingSuccess, (cpdServiceList) => ({ cpdServiceList })),
    on(cpdServiceFetchSuccess, (cpdServiceObj) => ({ cpdServiceObj })),
  ],
});
