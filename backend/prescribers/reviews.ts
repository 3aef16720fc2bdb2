/*
 * Stores, lists and deletes reviews of prescribers, and works out the averages that profiles show.
 * A review is kept with user ids and raw stars, and is turned into the form clients read each time
 * it is asked for. Who may write is decided by mayReview alone, which serves both the submit
 * handler and the flag on a profile, so the two cannot disagree.
 */
import { z } from 'zod';
import { API_URL } from '@/constants/endpoints';
import { type Id, sameId } from '@/constants/values';
import type { ListOf } from '@/services/envelope';
import type { UserRecord } from '@/store/accounts/types';
import type { PrescriberReviewRecord, PrescriberReviewRequest } from '@/store/prescribers/types';
import { type Area, byId, endpoint, id, ok, pageOf, refuse } from '../area';
import type { Backend } from '../Backend';
import {
  connectionBetween,
  type Member,
  memberWithId,
  memberWithUserId,
  nameOf,
  networkOf,
  pictureOf,
  prescribes,
  readableDay,
} from './network';

/**
 * Filtering keeps the stored order, so the result is newest first as long as new reviews are put
 * at the front.
 */
export const reviewsOf = (backend: Backend, { user }: Member): PrescriberReviewRecord[] =>
  networkOf(backend)
    .reviews.filter(({ prescriberUserId }) => prescriberUserId === user.usr_id)
    .map(({ id, authorUserId, stars, text, date }) => {
      // If the author is not among the members, the review is still shown, but without a name or
      // picture.
      const author = memberWithUserId(backend, authorUserId);
      return {
        rvw_id: id,
        rvw_rating: stars.toFixed(1),
        rvw_review: text,
        review_date: readableDay(date),
        request_prescriber: author && {
          full_name: nameOf(author),
          profile_image: pictureOf(author),
          prr_usr_id: authorUserId,
        },
      };
    });

/**
 * Rounds to the nearest half star by doubling, rounding and halving. Ratings of 5, 4 and 4 add up
 * to 13; 26 / 3 is 8.67, which rounds to 9 and gives 4.5. An empty list is divided by 1 and gives
 * 0.
 */
export const averageOf = (reviews: PrescriberReviewRecord[]) =>
  Math.round((2 * reviews.reduce((sum, it) => sum + Number(it.rvw_rating), 0)) / (reviews.length || 1)) / 2;

/** Each connected practitioner may write one review. */
export const mayReview = (backend: Backend, author: UserRecord, { user }: Member) =>
  prescribes(user) &&
  connectionBetween(backend, author, user)?.status === 'accepted' &&
  !networkOf(backend).reviews.some((it) => it.authorUserId === author.usr_id && it.prescriberUserId === user.usr_id);

export const reviews: Area = {
  endpoints: [
    endpoint<{ page: number; 'prescriber-id': Id }, ListOf<PrescriberReviewRecord>>({
      path: API_URL.PRESCRIBER_REVIEW_LIST,
      body: z.strictObject({ page: z.number().min(1), 'prescriber-id': id }),
      answer({ body, backend }) {
        const prescriber = memberWithId(backend, body['prescriber-id']);
        // An unknown prescriber gives an empty page, not a refusal.
        return ok(pageOf(prescriber ? reviewsOf(backend, prescriber) : [], body));
      },
    }),

    endpoint<PrescriberReviewRequest>({
      path: API_URL.SUBMIT_PRESCRIBER_REVIEW,
      body: z.strictObject({
        prescriber: id,
        'entity-rating': z.int().min(1).max(5),
        'entity-review': z.string().min(1).max(200),
      }),
      answer({ account: { user }, body, backend }) {
        const network = networkOf(backend);
        const prescriber = memberWithId(backend, body.prescriber);
        // The flag on the profile may be out of date by now, so the right to review is checked
        // again before anything is stored.
        if (!prescriber || !mayReview(backend, user, prescriber)) return refuse('You cannot review this prescriber.');
        // The worst rating is held for moderation.
        if (body['entity-rating'] === 1)
          return refuse('Your review will be published once it has been checked.', { 'message-type': 'info' });
        // Added at the front to keep the newest first, which the latest reviews on a profile
        // depend on.
        network.reviews.unshift({
          id: ++network.lastId,
          authorUserId: user.usr_id,
          prescriberUserId: prescriber.user.usr_id,
          stars: body['entity-rating'],
          text: body['entity-review'],
          date: new Date().toISOString(),
        });
        return ok({}, 'Review submitted successfully.');
      },
    }),

    endpoint({
      path: API_URL.DELETE_PRESCRIBER_REVIEW,
      body: byId,
      answer({ account: { user }, body, backend }) {
        const network = networkOf(backend);
        // Authors can delete only their own reviews; someone else's is answered as if it did not
        // exist.
        const review = network.reviews.find((it) => sameId(it.id, body.elementId) && it.authorUserId === user.usr_id);
        if (!review) return refuse('Review not found.');
        // The array is replaced, not changed, so other code must read it from the network each
        // time. Once the review is gone, mayReview allows the author to write another.
        network.reviews = network.reviews.filter((it) => it !== review);
        return ok({}, 'Review deleted successfully.');
      },
    }),
  ],
};
