import { useState } from 'react';
import { NO_REVIEW, RatingSheet, type RatingTexts, reviewOnWire } from '@/components/reviews';
import type { Id } from '@/constants';
import { Actions, useSave } from '@/store';

type Stage = 'course' | 'provider';

const TEXTS: Record<Stage, RatingTexts> = {
  course: {
    title: 'Rate Training Course',
    field: 'Message',
    button: 'Next',
    noRating: 'Please rate course.',
    noReview: 'Please enter course message.',
  },
  provider: {
    title: 'Rate Training Provider',
    field: 'Message',
    button: 'Submit',
    noRating: 'Please rate provider.',
    noReview: 'Please enter provider message.',
  },
};

const UNRATED = { stage: 'course' as Stage, course: NO_REVIEW, provider: NO_REVIEW };

type Props = { courseId: Id; visible: boolean; onClose: () => void; onSent: () => void };

/** Rates the course, then its provider. Stage and entries last until the server has taken them. */
export function CourseAndProviderRating({ courseId, visible, onClose, onSent }: Props) {
  const send = useSave(Actions.submitReviewWatcher);
  const [entries, setEntries] = useState(UNRATED);
  const { stage, course, provider } = entries;

  function submit() {
    if (stage === 'course') return setEntries({ ...entries, stage: 'provider' });
    onClose();
    const ofProvider = { 'provider-rating': provider.rating, 'provider-review': provider.review };
    send({ training: courseId, ...reviewOnWire(course), ...ofProvider }, () => {
      setEntries(UNRATED);
      onSent();
    });
  }

  return (
    <RatingSheet
      placement="center"
      visible={visible}
      texts={TEXTS[stage]}
      draft={entries[stage]}
      maxLength={null}
      onChange={(draft) => setEntries({ ...entries, [stage]: draft })}
      onSubmit={submit}
      onClose={onClose}
    />
  );
}
