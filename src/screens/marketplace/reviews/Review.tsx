import { Screen } from '@/components/ui';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { ReviewList, useReviews } from './ReviewList';

export function Review() {
  const list = useReviews(useParams(Routes.REVIEW).elementId);
  return (
    <Screen load={list.reload} showsLoader={list.showsLoader}>
      <ReviewList list={list} captions={{ rating: 'Cource Rating : ', review: 'Cource Review : ' }} />
    </Screen>
  );
}
