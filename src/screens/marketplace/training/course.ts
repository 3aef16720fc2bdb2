/*
 * Holds the rules that turn a course record into what the screens show, without any state or
 * requests. The review rules build on each other: `reviewStateOf` asks `mayReview` and
 * `approvedReviewOf` before it looks at the status itself. The section and option helpers take an
 * undefined course too, so a page can call them before its record has arrived.
 */
import { sameId } from '@/constants';
import type { TrainingCourseRecord } from '@/store/marketplace/types';

type Reviewed = Pick<TrainingCourseRecord, 'training_user_review_id' | 'training_user_review'>;

/**
 * An id of 0 means that there is no review yet. Null does not count as 0, which the detail page
 * relies on to hide its button after sending.
 */
export const mayReview = (course: Reviewed) => sameId(course.training_user_review_id, 0);

export const approvedReviewOf = ({ training_user_review: own }: Reviewed) =>
  own?.trn_rvw_status === 'approved' ? own : undefined;

/** What a course's card offers or says about the user's own review. */
export function reviewStateOf(course: Reviewed): { button?: string; text?: string } {
  // The order matters. An id of 0 wins whatever the record says, and the missing record has to be
  // ruled out before the last line reads its status. With id 7, 'submitted' gives the moderation
  // text and 'rejected' gives an empty object, so neither button nor text.
  if (mayReview(course)) return { button: 'Submit Review' };
  if (approvedReviewOf(course)) return { button: 'View Review' };
  if (!course.training_user_review) return { text: 'Approval Pending' };
  return course.training_user_review.trn_rvw_status === 'submitted' ? { text: 'Review under moderation' } : {};
}

export const providerOf = (course: TrainingCourseRecord) => course.training_owner?.user_name || 'N/A';

export const shownOptionsOf = (course?: TrainingCourseRecord) => course?.training_options?.slice(0, 2) ?? [];

/**
 * Pairs of title and record field, in the order in which the sections appear. The titles also
 * serve as React keys on the detail page, so they must differ.
 */
const SECTIONS = [
  ['Description', 'trn_desc'],
  ['Location', 'trn_location'],
  ['Overview', 'trn_cource_overview'],
  ['Area Covered', 'trn_areas_covered'],
  ['Models', 'trn_models'],
  ['Accreditation', 'trn_cpd_accreditation'],
  ['Objectives', 'trn_objectives'],
  ['Key Features', 'trn_key_features'],
  ['Criteria', 'trn_criteria'],
  ['Schedule', 'trn_schedule'],
] as const;

/** The description always has its section; the other texts only when there is something to read. */
export const sectionsOf = (course?: TrainingCourseRecord) =>
  SECTIONS.filter(([, field]) => field === 'trn_desc' || course?.[field]).map(([title, field]) => ({
    title,
    content: course?.[field],
  }));
