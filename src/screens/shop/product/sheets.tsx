// The sheets of the product page. Each keeps what was typed in it until that has been sent.
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { countsAsSent, NO_REVIEW, RatingSheet, reviewOnWire } from '@/components/reviews';
import { FormButton, InputText, Sheet, SheetHeading } from '@/components/ui';
import { Dimension, type Id, showMessage, size } from '@/constants';
import { Actions, useSave } from '@/store';
import type { ProductReviewRecord } from '@/store/shop/types';
import { ProductReview } from './ProductAccordion';

type Shown = { visible: boolean; onClose: () => void };

/**
 * The close icon calls the same `onClose` that the sheet itself is given, so both ways of closing
 * do the same.
 */
const titled = (title: string, shown: Shown) => ({
  ...shown,
  label: title,
  heading: <SheetHeading title={title} icon="close" iconLabel="Close" onPress={shown.onClose} />,
});

export function ReportSheet({ productId, ...shown }: Shown & { productId: Id }) {
  const report = useSave(Actions.reportProductWatcher);
  // Held here and not cleared on closing, so the text is there again when the sheet reopens, as
  // long as the parent keeps this component mounted.
  const [reason, setReason] = useState('');

  function submit() {
    // Trimming serves the check alone: a reason of mere spaces is refused and the sheet stays
    // open, but an accepted reason is sent as typed.
    if (!reason.trim()) return showMessage('error', 'Validation', 'Please enter reason');
    shown.onClose();
    // The sheet has closed before the answer comes. The text is cleared in the callback, so a
    // report that did not get through can be sent again without retyping.
    report({ product_id: productId, rp_reason: reason, 'request-from': 'app' }, () => setReason(''));
  }

  return (
    <Sheet scrolls {...titled('Report product', shown)}>
      <InputText
        multiline
        label="Reason"
        value={reason}
        onChangeText={setReason}
        height={size(110, 180)}
        fontSize={size(14, 24)}
      />
      <FormButton click={submit}>SUBMIT</FormButton>
    </Sheet>
  );
}

const REVIEW_TEXTS = {
  title: 'Add Review',
  button: 'SUBMIT',
  noRating: 'Please enter rating.',
  noReview: 'Please enter review message.',
};

export function AddReviewSheet({ productId, onAdded, ...shown }: Shown & { productId: Id; onAdded: () => void }) {
  const addReview = useSave(Actions.shopProductAddReviewWatcher);
  const [draft, setDraft] = useState(NO_REVIEW);

  // Ends the draft after a success, and also after a failure that `countsAsSent` accepts. After
  // other failures neither step runs, so the sheet stays open with the draft in it.
  function finish() {
    setDraft(NO_REVIEW);
    shown.onClose();
  }

  const submit = () =>
    addReview(
      { product_id: productId, ...reviewOnWire(draft) },
      () => {
        // `onAdded` belongs to a real success. A failure that counts as sent closes the sheet
        // without calling it.
        finish();
        onAdded();
      },
      (failure) => countsAsSent(failure) && finish(),
    );

  return <RatingSheet {...shown} texts={REVIEW_TEXTS} draft={draft} onChange={setDraft} onSubmit={submit} />;
}

export const AllReviewsSheet = ({ reviews, ...shown }: Shown & { reviews: ProductReviewRecord[] }) => (
  <Sheet {...titled('Reviews', shown)}>
    <FlatList
      data={reviews}
      renderItem={({ item }) => <ProductReview review={item} />}
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  </Sheet>
);

/**
 * A FlatList needs a bounded height to scroll by itself; if it grew with its content, it would lay
 * out all its rows.
 */
const styles = StyleSheet.create({
  list: { height: Dimension.relativeHeight(50) },
  rows: { paddingHorizontal: size(20, 40) },
});
