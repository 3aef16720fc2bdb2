import { StyleSheet, View } from 'react-native';
import { Color, CommonStyle, size, TOUCH_TARGET } from '@/constants';
import type { PickedFile, Picture } from '@/platform/PickedFile';
import { fileNameIn, openOutside } from '@/services/links';
import { Caption, CAPTION_GAP } from '../basics/Caption';
import { Icon, IconButton } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { useIrreplaceable } from '../overlay/useLeaving';
import { chooseDocument } from './choose';
import { FileChooserView } from './FileChooserView';
import { SquareImageView } from './ImageView';

/** A newly picked document, or what is known of the stored one. A pick replaces everything. */
export type SlotContent = { picked?: Picture | PickedFile; url?: string; name?: string; status?: string };

export const isSlotFilled = ({ picked, url }: SlotContent) => !!(picked || url);

type Props = {
  label: string;
  value: SlotContent;
  onChange: (content: SlotContent) => void;
  /** The media types that "Select File" offers; PDF alone when left out. */
  types?: string[];
  /** A file field with the document's name and status, or a tile that can also be emptied. */
  look?: 'field' | 'tile';
};

type LookProps = Props & { choose: () => void };

/** The place of one document in a form, under its label. */
export function DocumentSlot(props: Props) {
  const { label, value, onChange, types, look = 'tile' } = props;
  // A document can be chosen again, a photograph perhaps not.
  useIrreplaceable(!!value.picked && 'base64' in value.picked);
  const choose = () => chooseDocument({ types, onPicked: (picked) => onChange({ picked }) });
  return (
    <View role="group" aria-label={label} style={styles.slot}>
      <Caption aboveInput>{label}</Caption>
      {look === 'tile' ? <Tile {...props} choose={choose} /> : <Field {...props} choose={choose} />}
    </View>
  );
}

/** How far the review of a document or a number has come, in the server's word. */
export const ReviewStatus = ({ status }: { status?: string }) =>
  !!status && (
    <Label {...TEXT}>
      Status:{' '}
      <Label {...TEXT} bolder uppercase>
        {status}
      </Label>
    </Label>
  );

function Field({ label, value: { picked, url, name, status }, choose }: LookProps) {
  const isPicture = !!picked && 'base64' in picked;
  const shownName = picked && !isPicture ? picked.name : name;
  const details = (
    <>
      <Label {...TEXT} color={url ? Color.PRIMARY : TEXT.color} style={!!url && styles.link}>
        {shownName}
      </Label>
      <ReviewStatus status={status} />
    </>
  );

  return (
    <>
      <FileChooserView label={label} onPress={choose} />
      {isPicture && <SquareImageView uri={picked.uri} size={size(70, 130)} label="Chosen picture" />}
      {url ? (
        <Ripple role="link" onPress={() => void openOutside(url)} style={[styles.details, styles.tappable]}>
          {details}
        </Ripple>
      ) : shownName ? (
        <View style={styles.details}>{details}</View>
      ) : (
        <Label {...TEXT} bolder>
          Not provided yet.
        </Label>
      )}
    </>
  );
}

function Tile({ label, value, onChange, choose }: LookProps) {
  const tile = [CommonStyle.contentCenter, styles.tile];
  if (!isSlotFilled(value)) {
    return (
      <Ripple aria-label={`Add ${label}`} onPress={choose} style={[tile, styles.empty]}>
        <Icon name="add" size={GLYPH} />
      </Ripple>
    );
  }

  const { url, picked } = value;
  return (
    <View style={styles.row}>
      <Ripple
        role="link"
        aria-label={`Open ${label}`}
        disabled={!url}
        onPress={() => void openOutside(url)}
        style={tile}
      >
        <Icon name="description" size={GLYPH} />
      </Ripple>
      <Label {...TEXT} doubleLine style={styles.name}>
        {picked?.name ?? value.name ?? fileNameIn(url)}
      </Label>
      <IconButton
        name="cancel"
        label={`Remove ${label}`}
        color={Color.RED}
        size={size(24, 36)}
        onPress={() => onChange({})}
      />
    </View>
  );
}

const TEXT = { color: Color.GREY_TEXT, fontSize: size(14, 22) };
const GLYPH = size(32, 52);

const styles = StyleSheet.create({
  slot: { gap: CAPTION_GAP },
  details: { gap: 4 },
  tappable: { justifyContent: 'center', minHeight: TOUCH_TARGET },
  link: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(8, 14) },
  tile: { width: size(64, 104), height: size(64, 104), borderRadius: 12, backgroundColor: Color.MODAL_BACK_COLOR },
  empty: { borderWidth: 1, borderStyle: 'dashed', borderColor: Color.PRIMARY },
  name: { flexShrink: 1 },
});
