/*
 * Keeps the state behind one rating sheet that many courses share. `open` picks the course, the
 * sheet edits that course's draft, and submitting closes the sheet before the request is answered.
 * An approved review takes the place of the draft and makes the sheet read-only.
 */
import { useState } from 'react';
import { countsAsSent, NO_REVIEW, type RatingTexts, type ReviewDraft, reviewOnWire } from '@/components/reviews';
import { Actions, useSave } from '@/store';
import type { TrainingCourseRecord } from '@/store/marketplace/types';
import { approvedReviewOf } from './course';

const TEXTS: RatingTexts = {
  title: 'Rate Course',
  button: 'SUBMIT',
  noRating: 'Please rate course.',
  noReview: 'Please enter course message.',
};

/** The `RatingSheet` of a list of courses. Each course keeps its draft until that has been sent. */
export function useCourseRating(onSent: () => void) {
  const send = useSave(Actions.submitReviewWatcher);
  // A placeholder until `open` is called; the sheet is hidden up to then.
  const [course, setCourse] = useState<TrainingCourseRecord>({ trn_id: 0 });
  const [visible, setVisible] = useState(false);
  const [drafts, setDrafts] = useState<Record<string, ReviewDraft>>({});

  const approved = approvedReviewOf(course);
  const draft = approved
    ? { rating: Number(approved.trn_rvw_entity_rating), review: approved.trn_rvw_entity_review ?? '' }
    : (drafts[course.trn_id] ?? NO_REVIEW);
  const onChange = (next: ReviewDraft) => setDrafts((all) => ({ ...all, [course.trn_id]: next }));

  // Clears the draft of the course that was submitted, even if another one has been opened since,
  // because `onChange` belongs to the render that sent it.
  function finish() {
    onChange(NO_REVIEW);
    onSent();
  }

  function onSubmit() {
    setVisible(false);
    // Some failures count as sent and finish in the same way. After any other failure the draft
    // stays, so opening the course again brings the text back.
    send({ training: course.trn_id, ...reviewOnWire(draft) }, finish, (failure) => countsAsSent(failure) && finish());
  }

  function open(chosen: TrainingCourseRecord) {
    setCourse(chosen);
    setVisible(true);
  }

  const onClose = () => setVisible(false);
  return { open, sheet: { visible, texts: TEXTS, draft, readOnly: !!approved, onChange, onSubmit, onClose } };
}
