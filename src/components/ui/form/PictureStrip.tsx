import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, CommonStyle, size } from '@/constants';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { Caption } from '../basics/Caption';
import { Icon, IconButton } from '../basics/Icon';
import { Ripple } from '../buttons/Ripple';
import { choosePicture } from '../media/choose';
import { SquareImageView } from '../media/ImageView';
import { PhotographViewModal } from '../media/PhotographViewModal';
import { useIrreplaceable } from '../overlay/useLeaving';
import type { FieldOf } from './checks';
import { FormField } from './FormField';
import { type Form, useField } from './useForm';

/** A stored picture is its address alone. One picked in this visit is shown from its file, and sent as `base64`. */
export type StripPicture = { uri: string; base64?: string; addedOn?: string | null };

/** Stored pictures are told apart by their addresses, of which the signed part differs at each load. */
export const PICTURE_ROWS = { idOf: ({ uri, base64 }: StripPicture) => (base64 ? null : uri.replace(/\?.*/, '')) };

type Props<Values extends object> = {
  form: Form<Values>;
  name: FieldOf<Values, StripPicture[]>;
  label: string;
  /** The heading of the picker. */
  title?: string;
  /** The text of an alert behind an info mark. */
  info?: string;
  /** At so many pictures the add tile goes, and `fullLabel` stands in place of the label. */
  max?: number;
  fullLabel?: string;
  /** With it the tile stays at `max`, and answers with this alert. */
  fullAlert?: string;
  /** Holds one picture, which a pick replaces. */
  single?: boolean;
  /** Asked before the picker opens; it says itself why not. */
  canAdd?: () => boolean;
  deleteQuestion?: string;
};

/** The pictures of a form as thumbnails: a tile adds one, a tap shows one, its badge deletes it. */
export function PictureStrip<Values extends object>({
  form,
  name,
  label,
  title = 'Select Image',
  info,
  max = Infinity,
  fullLabel = label,
  fullAlert,
  single,
  canAdd,
  deleteQuestion = 'Are you sure you want to delete image? As this can not be reverted',
}: Props<Values>) {
  const [value, setValue] = useField(form, name);
  const pictures = value as StripPicture[];
  useIrreplaceable(pictures.some(({ base64 }) => base64));
  const isFull = pictures.length >= max;
  const [viewer, setViewer] = useState<{ picture?: StripPicture; isOpen: boolean }>({ isOpen: false });

  // The list is read afresh: it may have changed while the picker or the question was open.
  const change = (edit: (held: StripPicture[]) => StripPicture[]) =>
    setValue(edit(form.read()[name] as StripPicture[]) as typeof value);

  function add() {
    if (isFull) return showAlert('', fullAlert ?? '');
    if (canAdd && !canAdd()) return;
    choosePicture({
      title,
      onPicked: (picked) => change((held) => (single ? [picked] : [...held, picked].slice(0, max))),
    });
  }

  const askToDelete = (picture: StripPicture) =>
    askYesOrNo('Delete', deleteQuestion, () => change((held) => held.filter((other) => other !== picture)));

  return (
    <FormField form={form} name={name} label={label}>
      <Caption
        beside={
          !!info && (
            <IconButton name="info-outline" label="Info" size={size(20, 32)} onPress={() => showAlert('', info)} />
          )
        }
      >
        {isFull ? fullLabel : label}
      </Caption>
      <View style={styles.strip}>
        {pictures.map((picture, index) => (
          <SquareImageView
            key={index}
            uri={picture.uri}
            size={TILE}
            borderRadius={RADIUS}
            label={`View picture ${index + 1}`}
            onPress={() => setViewer({ picture, isOpen: true })}
          >
            <Ripple
              aria-label={`Delete picture ${index + 1}`}
              hitSlop={8}
              onPress={() => askToDelete(picture)}
              style={[CommonStyle.contentCenter, styles.badge]}
            >
              <Icon name="cancel" color={Color.RED} size={BADGE - 2} />
            </Ripple>
          </SquareImageView>
        ))}
        {(!isFull || !!fullAlert) && (
          <Ripple aria-label="Add picture" onPress={add} style={[CommonStyle.contentCenter, styles.tile]}>
            <Icon name="add-a-photo" size={size(26, 42)} />
          </Ripple>
        )}
      </View>
      <PhotographViewModal
        title={viewer.picture?.uri}
        dateAdded={viewer.picture?.addedOn}
        visible={viewer.isOpen}
        onClose={() => setViewer({ ...viewer, isOpen: false })}
      />
    </FormField>
  );
}

const TILE = size(72, 120);
const BADGE = size(26, 38);
const RADIUS = 12;

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', gap: size(12, 20) },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: Color.WHITE,
  },
  tile: {
    width: TILE,
    height: TILE,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Color.PRIMARY,
    borderRadius: RADIUS,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
});
