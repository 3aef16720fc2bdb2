import { ReviewRow } from '@/components/reviews';
import { PagedList, Screen } from '@/components/ui';
import { type Id, sameId, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { askYesOrNo } from '@/services/alerts';
import { Actions, usePagedList, useSave, useUser } from '@/store';
import { reviewShown } from './LatestReviews';

const CAPTIONS = { rating: 'Rating : ', review: 'Review : ' };

export function PrescriberReview() {
  const { elementId } = useParams(Routes.PRESCRIBER_REVIEW);
  const ownId = useUser()?.usr_id;
  const deleteReview = useSave(Actions.deletePrescriberReviewWatcher);
  const list = usePagedList({
    request: Actions.prescriberReviewListingWatcher,
    query: { 'prescriber-id': elementId ?? 0 },
    pageOf: (reply) => reply.data,
    idOf: (review) => review.rvw_id,
  });

  const askToDelete = (reviewId: Id) =>
    askYesOrNo('Delete Review', 'Are you sure you want to delete this review?', () =>
      deleteReview({ elementId: reviewId }, () => list.remove(({ rvw_id }) => sameId(rvw_id, reviewId))),
    );

  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <PagedList
        list={list}
        emptyText="No reviews available!"
        contentStyle={{ paddingHorizontal: size(16, 32) }}
        renderRow={(review) => (
          <ReviewRow
            {...reviewShown(review)}
            folds
            captions={CAPTIONS}
            onDelete={
              sameId(review.request_prescriber?.prr_usr_id, ownId) ? () => askToDelete(review.rvw_id) : undefined
            }
          />
        )}
      />
    </Screen>
  );
}
