import { useState } from 'react';
import { NO_REVIEW, RatingSheet, ReviewRow } from '@/components/reviews';
import { RoundButton } from '@/components/ui';
import { Example, LONG_TEXT } from './Example';

const TEXTS = { title: 'Rate Course', button: 'SUBMIT', noRating: 'Please rate.', noReview: 'Please write.' };

export function Reviews() {
  const [isOpen, setOpen] = useState(false);
  const [draft, setDraft] = useState(NO_REVIEW);
  const [own, setOwn] = useState(NO_REVIEW);

  function submit() {
    setOwn(draft);
    setOpen(false);
  }

  return (
    <Example title="Reviews and the rating sheet">
      <ReviewRow folds name="Priya Nair" date="12 Mar 2026" rating="3.4" review={`${LONG_TEXT}. `.repeat(3)} />
      <ReviewRow folds name="Jack Bell" rating={null} review="Short and to the point." />
      {own.rating > 0 && (
        <ReviewRow
          name="Amelia Hart"
          {...own}
          captions={{ rating: 'Rating : ', review: 'Review : ' }}
          onDelete={() => setOwn(NO_REVIEW)}
        />
      )}
      <RoundButton click={() => setOpen(true)}>Write a review</RoundButton>
      <RatingSheet
        visible={isOpen}
        texts={TEXTS}
        draft={draft}
        onChange={setDraft}
        onSubmit={submit}
        onClose={() => setOpen(false)}
      />
    </Example>
  );
}
