import { StyleSheet, View } from 'react-native';
import { FormButton, InputText, Sheet } from '@/components/ui';
import { showMessage, size } from '@/constants';
import type { Failure } from '@/services/envelope';
import { PICKER_STAR, StarPicker, Stars } from './Stars';

export type ReviewDraft = { rating: number; review: string };

export const NO_REVIEW: ReviewDraft = { rating: 0, review: '' };

export const reviewOnWire = ({ rating, review }: ReviewDraft) => ({ 'entity-rating': rating, 'entity-review': review });

/** The server refuses a review that it has already, but only as information. */
export const countsAsSent = (failure: Failure) => failure.data?.['message-type'] === 'info';

export type RatingTexts = {
  title: string;
  button: string;
  /** What is said when no star was chosen, and when nothing was written. */
  noRating: string;
  noReview: string;
  /** The field's label; "Review" unless said otherwise. */
  field?: string;
};

type Props = {
  visible: boolean;
  texts: RatingTexts;
  /** The owner keeps it, and so decides how long it lasts. */
  draft: ReviewDraft;
  onChange: (draft: ReviewDraft) => void;
  /** Only with stars and a text. The sheet stays open until its owner closes it. */
  onSubmit: () => void;
  onClose: () => void;
  readOnly?: boolean;
  /** Null for a text of any length. */
  maxLength?: number | null;
  placement?: 'bottom' | 'center';
};

export function RatingSheet(props: Props) {
  const { visible, texts, draft, onChange, onSubmit, onClose, readOnly, maxLength = 200, placement } = props;

  function submit() {
    const missing = !draft.rating ? texts.noRating : !draft.review.trim() && texts.noReview;
    if (missing) showMessage('error', 'Validation', missing);
    else onSubmit();
  }

  return (
    <Sheet scrolls showsLoader placement={placement} title={texts.title} visible={visible} onClose={onClose}>
      <View style={styles.stars}>
        {readOnly ? (
          <Stars rating={draft.rating} starSize={PICKER_STAR} />
        ) : (
          <StarPicker rating={draft.rating} onChange={(rating) => onChange({ ...draft, rating })} />
        )}
      </View>
      <InputText
        multiline
        label={texts.field ?? 'Review'}
        value={draft.review}
        onChangeText={(review) => onChange({ ...draft, review })}
        editable={!readOnly}
        maxLength={maxLength ?? undefined}
        submitBehavior="blurAndSubmit"
        height={size(110, 180)}
        fontSize={size(14, 24)}
      />
      {!readOnly && <FormButton click={submit}>{texts.button}</FormButton>}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  stars: { alignItems: 'center' },
});
