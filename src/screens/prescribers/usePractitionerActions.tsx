import { useState } from 'react';
import { countsAsSent, NO_REVIEW, RatingSheet, type RatingTexts, reviewOnWire } from '@/components/reviews';
import type { Id } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave } from '@/store';

const TEXTS: RatingTexts = {
  title: 'Rate Prescriber',
  button: 'Submit',
  noRating: 'Please rate prescriber.',
  noReview: 'Please enter prescriber message.',
};

/** Connecting with and rating a prescriber, by record id. The screen draws `ratingSheet`. */
export function usePractitionerActions(reload: (recordId: Id) => void) {
  const connect = useSave(Actions.prescriberConnectRequestWatcher);
  const sendReview = useSave(Actions.submitPrescriberReviewWatcher);
  const [rated, setRated] = useState<Id>();
  const [draft, setDraft] = useState(NO_REVIEW);

  function submitReview() {
    if (rated === undefined) return;
    setRated(undefined);
    const reloadRated = () => reload(rated);
    sendReview(
      { prescriber: rated, ...reviewOnWire(draft) },
      reloadRated,
      (failure) => countsAsSent(failure) && reloadRated(),
    );
  }

  return {
    askToConnect: (prescriber_id: Id) =>
      askYesOrNo('Warning', 'Are you sure you want to request to connect with this prescriber?', () =>
        connect({ prescriber_id }, () => reload(prescriber_id)),
      ),

    rate(prescriber: Id) {
      setDraft(NO_REVIEW);
      setRated(prescriber);
    },

    ratingSheet: (
      <RatingSheet
        visible={rated !== undefined}
        texts={TEXTS}
        draft={draft}
        onChange={setDraft}
        onSubmit={submitReview}
        onClose={() => setRated(undefined)}
      />
    ),
  };
}
