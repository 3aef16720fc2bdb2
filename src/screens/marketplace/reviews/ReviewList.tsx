import { ReviewRow } from '@/components/reviews';
import { PagedList } from '@/components/ui';
import { type Id, sameId, size } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, useSave, useUser } from '@/store';

export const useReviews = (courseId: Id) =>
  usePagedList({
    request: Actions.reviewListingWatcher,
    query: { 'training-id': courseId },
    pageOf: (reply) => reply.data,
    idOf: (review) => review.trn_rvw_id,
  });

type Props = { list: ReturnType<typeof useReviews>; captions?: { rating: string; review: string } };

/** The reviews of one course, of which the user's own can be deleted. */
export function ReviewList({ list, captions }: Props) {
  const user = useUser();
  const deleteReview = useSave(Actions.deleteReviewWatcher);

  const askToDelete = (elementId: Id) =>
    askYesOrNo('Delete Review', 'Are you sure you want to delete this review?', () =>
      deleteReview({ elementId }, list.reload),
    );

  return (
    <PagedList
      list={list}
      renderRow={(review) => (
        <ReviewRow
          folds
          captions={captions}
          name={review.user?.usr_name}
          picture={review.user?.usr_profile_img}
          rating={review.trn_rvw_entity_rating}
          review={review.trn_rvw_entity_review}
          onDelete={sameId(review.trn_rvw_usr_id, user?.usr_id) ? () => askToDelete(review.trn_rvw_id) : undefined}
        />
      )}
      emptyText="No review available!"
      contentStyle={{ paddingHorizontal: size(16, 32) }}
    />
  );
}
