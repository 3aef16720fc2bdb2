/*
 * Answers the app's requests for training categories, courses and reviews. The courses are fixed,
 * while reviews are read from and written to the account's trainingOf object, so a submission or
 * deletion shows in the next answer. recordOf joins the two: it works out a course's rating from
 * approved reviews and adds the user's own review in whatever state it is. Both the course list
 * and the details go through it, so they agree.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ReviewSubmission, TrainingCourseRecord } from '@/store/marketplace/types';
import { type Area, byId, endpoint, id, matches, ok, pageOf, refuse } from '../area';
import type { Account, Backend } from '../Backend';
import { paged } from './bodies';
import { logoAt } from './logos';
import { CATEGORIES, COURSES, findCourse, PROVIDER, trainingOf } from './records';

/** Of this course the user's review is known only by its id, and little else is known. */
const BARE_COURSE = 5;

/**
 * Prices are given both as numbers and as text, so code that reads them has to accept either.
 */
const OPTIONS = [
  { trn_opt_name: 'One day', trn_opt_price: 450 },
  { trn_opt_name: 'Two days with models', trn_opt_price: '795.00' },
  { trn_opt_name: 'One to one', trn_opt_price: 1200 },
];

const TEXTS = {
  trn_desc: 'Theory in the morning and supervised practice in the afternoon, in a group of at most six.',
  trn_cource_overview: 'Anatomy, consultation, technique and aftercare.',
  trn_areas_covered: 'Upper face',
  trn_models: 'Provided by the academy',
  trn_cpd_accreditation: '8 CPD points',
  trn_objectives: 'Assess, treat and review a client safely.',
  trn_key_features: 'Six months of support',
  trn_criteria: 'A healthcare registration',
  trn_schedule: '9:00 to 17:00',
};

/**
 * Only approved reviews count towards ratings and the public list; a submitted or rejected one
 * stays out of both.
 */
const approvedOf = (account: Account, courseId: Id) =>
  trainingOf(account).reviews.filter(
    (review) => sameId(review.courseId, courseId) && review.trn_rvw_status === 'approved',
  );

/**
 * Looks at every status, so a rejected review is found too. At most one is expected for a course,
 * and find would return just the first.
 */
const ownReviewOf = (account: Account, courseId: Id) =>
  trainingOf(account).reviews.find(
    (review) => sameId(review.courseId, courseId) && review.trn_rvw_usr_id === account.user.usr_id,
  );

/**
 * The catalogue entry is left as it is and the record is built anew at each call, so the rating
 * follows the reviews as they change.
 */
function recordOf(course: (typeof COURSES)[number], account: Account, backend: Backend): TrainingCourseRecord {
  // With no approved reviews the sum 0 is divided by 1, which gives 0 where 0 / 0 would give NaN.
  // Course 1 starts with 54 / 12 = 4.5.
  const ratings = approvedOf(account, course.id).map((review) => Number(review.trn_rvw_entity_rating));
  const own = ownReviewOf(account, course.id);
  return {
    trn_id: course.id,
    trn_name: course.name,
    logo_url: logoAt(backend, course.name, 370),
    average_entity_rating: ratings.reduce((sum, rating) => sum + rating, 0) / (ratings.length || 1),
    entity_rating_count: ratings.length,
    training_user_review: own ?? null,
    training_user_review_id: course.id === BARE_COURSE ? 99 : (own?.trn_rvw_id ?? 0),
    ...(course.id !== BARE_COURSE && {
      trn_location: 'Manchester',
      trn_owner_id: PROVIDER.id,
      training_owner: { user_name: PROVIDER.name },
      training_options: OPTIONS,
      ...TEXTS,
    }),
  };
}

/**
 * The flag covers all the account's enquiries, whatever category or search the list was asked for.
 * It is sent as 1 or 0, not as a boolean.
 */
const unreadOf = (account: Account) => ({
  hasUnreadMessages: trainingOf(account).enquiries.some(({ unread }) => unread) ? 1 : 0,
});

const stars = z.number().int().min(1).max(5);

export const training: Area = {
  endpoints: [
    endpoint({
      path: API_URL.TRAINING_CATEGORY_LIST,
      body: paged.extend({ search: z.string(), sortBy: z.literal('trn_cat_mst_name'), sortOrder: z.literal('ASC') }),
      answer({ account, backend, body }) {
        // Ids are given before the search filter runs. Filtering first would number the matches
        // from 1 and break their link to categoryId in the courses.
        const rows = CATEGORIES.map((name, index) => ({
          trn_cat_mst_id: index + 1,
          trn_cat_mst_name: name,
          image_url: logoAt(backend, name, 300),
        })).filter((row) => matches(row.trn_cat_mst_name, body.search));
        return ok({ ...pageOf(rows, body), ...unreadOf(account) });
      },
    }),

    endpoint({
      path: API_URL.TRAINING_LIST,
      body: paged.extend({
        category: id,
        search: z.string(),
        sortBy: z.literal('average_rating'),
        sortOrder: z.literal('DESC'),
      }),
      answer({ account, backend, body }) {
        // Sorting comes before paging, so the best rated courses of the whole category are on the
        // first page. Equal averages keep catalogue order: in the first category course 1 (4.5)
        // leads, then course 2 (4), then the unrated ones by id.
        const rows = COURSES.filter(
          (course) => sameId(course.categoryId, body.category) && matches(course.name, body.search),
        )
          .map((course) => recordOf(course, account, backend))
          .sort((a, b) => Number(b.average_entity_rating) - Number(a.average_entity_rating));
        return ok({ ...pageOf(rows, body), ...unreadOf(account) });
      },
    }),

    endpoint({
      path: API_URL.TRAINING_DETAILS,
      body: byId,
      answer({ account, backend, body }) {
        // An unknown id is refused here, so recordOf can rely on having a course.
        const course = findCourse(body.elementId);
        return course ? ok({ element: recordOf(course, account, backend) }) : refuse('Training not found.');
      },
    }),

    endpoint({
      path: API_URL.REVIEW_LIST,
      body: paged.extend({ 'training-id': id }),
      answer: ({ account, body }) => ok(pageOf(approvedOf(account, body['training-id']), body)),
    }),

    endpoint<ReviewSubmission>({
      path: API_URL.SUBMIT_REVIEW,
      body: z.strictObject({
        training: id,
        'entity-rating': stars,
        'entity-review': z.string(),
        'provider-rating': stars.optional(),
        'provider-review': z.string().optional(),
      }),
      answer({ account, body }) {
        // One review for each course and user, whatever its status: after a rejection the old one
        // has to be deleted before another can be sent. This also keeps the id 100 plus course
        // unique among the user's reviews.
        if (ownReviewOf(account, body.training))
          return refuse('You have already reviewed this course.', { 'message-type': 'info' });
        // The review enters as submitted, so the user sees it in the course record at once while
        // the average and the count stay unchanged. The course id may come as text, and Number
        // keeps 100 + "7" from becoming "1007".
        trainingOf(account).reviews.push({
          courseId: Number(body.training),
          trn_rvw_id: 100 + Number(body.training),
          trn_rvw_usr_id: account.user.usr_id,
          trn_rvw_status: 'submitted',
          trn_rvw_entity_rating: body['entity-rating'],
          trn_rvw_entity_review: body['entity-review'],
          user: { usr_name: account.user.usr_name },
        });
        return ok({}, 'Review submitted successfully.');
      },
    }),

    endpoint({
      path: API_URL.DELETE_REVIEW,
      body: byId,
      answer({ account, body }) {
        const held = trainingOf(account);
        // filter makes a new array, so it has to be put back on the held object; a local variable
        // alone would change nothing for later requests. With the review gone, ownReviewOf finds
        // none and the course can be reviewed again.
        held.reviews = held.reviews.filter((review) => !sameId(review.trn_rvw_id, body.elementId));
        return ok({}, 'Review deleted successfully.');
      },
    }),
  ],
};
