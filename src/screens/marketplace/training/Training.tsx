/*
 * Lists the training courses of one category behind a country gate, with a search field, a reviews
 * modal and a rating sheet. The category comes from the route and the search text from local
 * state, and both go into the query of the paged list. The two callbacks of a card open either the
 * modal or the sheet, which are rendered once beside the list and not once per card.
 */
import { useState } from 'react';
import { RatingSheet } from '@/components/reviews';
import { CountryGate } from '@/components/accounts/CountryGate';
import { PagedList, Screen, SearchField } from '@/components/ui';
import { size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, usePagedList } from '@/store';
import type { TrainingCourseRecord } from '@/store/marketplace/types';
import { TrainingReviewsModal } from '../reviews/TrainingReviewsModal';
import { providerOf } from './course';
import { CourseCard } from './CourseCard';
import { useCourseRating } from './useCourseRating';
import { useEnquiriesButton } from './useEnquiriesButton';

export const Training = () => (
  <CountryGate feature="training">
    <Courses />
  </CountryGate>
);

/**
 * The hooks sit in this inner component, so they run only once the gate renders it.
 */
function Courses() {
  const { categoryId } = useParams(Routes.TRAINING);
  const [search, setSearch] = useState('');
  // The course stays while its sheet slides out.
  const [reviews, setReviews] = useState<{ course: TrainingCourseRecord; visible: boolean }>();
  const list = usePagedList({
    request: Actions.trainingListingWatcher,
    query: { category: categoryId, search },
    pageOf: (reply) => reply.data,
    idOf: (course) => course.trn_id,
  });
  // The hook calls `list.reload` when a rating counts as sent, so that the cards can show the new
  // state of the review.
  const rating = useCourseRating(list.reload);
  useEnquiriesButton(list.firstAnswer);
  // The loader is held back while the modal or the sheet is up. Testing `reviews` alone would not
  // do, as it stays set after closing, with `visible` false.
  const hasSheet = reviews?.visible || rating.sheet.visible;

  return (
    <Screen load={list.reload} isFresh={list.isFresh} showsLoader={list.showsLoader && !hasSheet}>
      <SearchField label="Search" onSearch={setSearch} />
      <PagedList
        list={list}
        renderRow={(course) => (
          <CourseCard
            course={course}
            onReviews={() => setReviews({ course, visible: true })}
            onRate={() => rating.open(course)}
          />
        )}
        emptyText="No training available!"
        endSpace={size(6, 10)}
      />
      <RatingSheet {...rating.sheet} />
      {reviews && (
        <TrainingReviewsModal
          visible={reviews.visible}
          trainingId={reviews.course.trn_id}
          trainingName={reviews.course.trn_name ?? ''}
          trainingProvider={providerOf(reviews.course)}
          hideModal={() => setReviews({ ...reviews, visible: false })}
        />
      )}
    </Screen>
  );
}
