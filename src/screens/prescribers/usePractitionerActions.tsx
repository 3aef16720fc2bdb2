import { useState } from 'react';
import { countsAsSent, NO_REVIEW, RatingSheet, type RatingTexts, reviewOnWire } from '@/components/reviews';
import { type Id, sameId } from '@/constants';
import { askYesOrNo } from '@/services/alerts';
import { Actions, useSave } from '@/store';
import type { Standing } from '@/store/prescribers/types';

const TEXTS: RatingTexts = {
  title: 'Rate Prescriber',
  button: 'Submit',
  noRating: 'Please rate prescriber.',
  noReview: 'Please enter prescriber message.',
};

/** What is known of a request that the server has taken, until its row can be read again. */
const REQUESTED: Standing = { status_string: 'Pending', request_status: 'pending' };

type Shown = {
  reload: (recordId: Id) => void;
  patch: (recordId: Id, change: Standing) => void;
};

/** Connecting with and rating a prescriber, by record id. The screen draws `ratingSheet`. */
export function usePractitionerActions({ reload, patch }: Shown) {
  const connect = useSave(Actions.prescriberConnectRequestWatcher);
  const sendReview = useSave(Actions.submitPrescriberReviewWatcher);
  const [rated, setRated] = useState<Id>();
  const [isRating, setRating] = useState(false);
  const [draft, setDraft] = useState(NO_REVIEW);

  function submitReview() {
    if (rated === undefined) return;
    function finish() {
      setRating(false);
      setDraft(NO_REVIEW);
      reload(rated!);
    }
    sendReview({ prescriber: rated, ...reviewOnWire(draft) }, finish, (failure) => countsAsSent(failure) && finish());
  }

  return {
    askToConnect: (prescriber_id: Id) =>
      askYesOrNo('Warning', 'Are you sure you want to request to connect with this prescriber?', () =>
        connect({ prescriber_id }, () => {
          patch(prescriber_id, REQUESTED);
          reload(prescriber_id);
        }),
      ),

    /** A review that could not be sent is still there. */
    rate(prescriber: Id) {
      if (!sameId(prescriber, rated)) setDraft(NO_REVIEW);
      setRated(prescriber);
      setRating(true);
    },

    ratingSheet: (
      <RatingSheet
        visible={isRating}
        texts={TEXTS}
        draft={draft}
        onChange={setDraft}
        onSubmit={submitReview}
        onClose={() => setRating(false)}
      />
    ),
  };
}
