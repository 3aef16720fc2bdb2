/*
 * Shows the picture strips of a consent form: the client's ID, the product batches, and the
 * photographs before and after treatment. Each section looks up its own switch or count in the
 * customisation and renders nothing when that is off, so a page can place it without a check. The
 * pictures are kept in the shared form, under the name given to each strip. The kind of form
 * decides the wording, and whether a batch picture needs a treatment first.
 */
import { StyleSheet, View } from 'react-native';
import { PictureStrip } from '@/components/ui';
import { Color, showMessage, size } from '@/constants';
import type { Consent } from '../useConsentForm';

type Props = { of: Consent };

/**
 * The undefined question keeps the keys the same as in STEP_TEXTS, so that the sections can read
 * it from either set.
 */
const PAGE_TEXTS = {
  clientId: 'Client Id:',
  batch: 'Product Batch No.',
  batchTitle: 'Select Product Batch No',
  deleteQuestion: undefined,
};
const STEP_TEXTS = {
  clientId: 'Client ID',
  batch: 'Batch No',
  batchTitle: 'Select Batch No',
  deleteQuestion: 'Are you sure you want to delete this image?',
};

const textsOf = ({ kind }: Consent) => (kind === 'steps' ? STEP_TEXTS : PAGE_TEXTS);

export function ClientIdPicture({ of }: Props) {
  const { clientId, deleteQuestion } = textsOf(of);
  if (!of.fieldsData.client_id_file) return null;
  return (
    <PictureStrip
      single
      form={of.form}
      name="clientIdPictures"
      label={clientId}
      title="Select Client Id"
      deleteQuestion={deleteQuestion}
    />
  );
}

export function BatchPictures({ of }: Props) {
  const { batch, batchTitle, deleteQuestion } = textsOf(of);
  if (!of.fieldsData.batch_no_files) return null;

  // The wizard asks for the treatments two steps later.
  function canAdd() {
    if (of.kind === 'steps' || of.form.read().treatmentIds.length) return true;
    showMessage('warn', '', 'Please select treatment first.');
    return false;
  }

  return (
    <PictureStrip
      form={of.form}
      name="batchPictures"
      label={batch}
      title={batchTitle}
      canAdd={canAdd}
      deleteQuestion={deleteQuestion}
    />
  );
}

/**
 * The order is that on the screen.
 */
const COLUMNS = [
  { name: 'beforePictures', count: 'before_image_file_no', word: 'Before' },
  { name: 'afterPictures', count: 'after_image_file_no', word: 'After' },
] as const;

export function BeforeAndAfter({ of }: Props) {
  // A missing count becomes NaN, which is not above 0, so its column drops out just as with 0.
  // With counts of 2 before and 0 after, only the first column is left, with a max of 2. The
  // divider goes by the place among the columns left, so a lone column has none.
  const columns = COLUMNS.map((column) => ({ ...column, max: Number(of.fieldsData[column.count]) })).filter(
    ({ max }) => max > 0,
  );
  if (!columns.length) return null;
  return (
    <View style={styles.row}>
      {columns.map(({ name, word, max }, place) => (
        <View key={name} style={[styles.column, place > 0 && styles.second]}>
          <PictureStrip
            form={of.form}
            name={name}
            label={`${word} Photograph (Upto ${max})`}
            fullLabel={of.kind === 'steps' ? undefined : `${word} Photo`}
            max={max}
            deleteQuestion={textsOf(of).deleteQuestion}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Used on both sides of the divider: as the row's gap before it and as padding after it.
 */
const GAP = size(8, 14);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  column: { flexGrow: 1, flexBasis: 0 },
  second: { paddingLeft: GAP, borderLeftWidth: 1, borderColor: Color.BORDER_NEW },
});
