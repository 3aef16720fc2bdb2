/*
 * Shows a consent form's facial map as a button or a tile, and carries the editor that either of
 * them opens. The pictures and flags are read from the form, so a save in the editor shows up here
 * without a callback. Pressing goes through map.open, which may first have to finish the download
 * of a stored map. MapEditor is rendered in both looks and decides by map.isOpen whether its sheet
 * is visible.
 */
import { StyleSheet, View } from 'react-native';
import {
  CircleImageView,
  FormButton,
  Icon,
  Label,
  Ripple,
  SquareImageView,
  useField,
  useIrreplaceable,
} from '@/components/ui';
import { Color, CommonStyle, Fonts, size } from '@/constants';
import type { ConsentForm } from '../fill/consentValues';
import { MapEditor } from './MapEditor';
import type { FacialMap } from './useFacialMap';

type Props = {
  form: ConsentForm;
  map: FacialMap;
  /** A button, with a thumbnail once a drawing is saved; or a tile that always shows the face. */
  look: 'button' | 'tile';
  /** The heading of the note box while there is a note. */
  editNoteTitle: string;
};

export function FacialMapField({ form, map, look, editNoteTitle }: Props) {
  const [drawn] = useField(form, 'fmOrgImageEdit');
  const [isSaved] = useField(form, 'fmOrgImageEditSaved');
  // Starts false for a loaded or new form and turns true with a saved stroke or an edited note, so
  // merely opening the editor does not set it.
  const [isUpdated] = useField(form, 'isMapUpdated');
  useIrreplaceable(isUpdated);
  // Used by the tile alone. It is undefined while there is neither a drawing nor a default
  // picture, and the tile is then an empty frame with its badge.
  const face = drawn ?? map.defaultImage;
  return (
    <View style={styles.field}>
      {look === 'button' ? (
        <>
          <FormButton outlined btn_block click={map.open}>
            Facial Mapping
          </FormButton>
          {isSaved && drawn && (
            <CircleImageView
              bordered
              whole
              borderWidth={1}
              uri={drawn.uri}
              size={size(96, 150)}
              label="Saved facial map"
              onPress={map.open}
            />
          )}
        </>
      ) : (
        <Ripple aria-label="Facial Mapping" onPress={map.open} style={styles.field}>
          <View style={[CommonStyle.contentCenter, styles.tile]}>
            {face && <SquareImageView whole uri={face.uri} size={TILE - 2} borderRadius={12} />}
            <View style={styles.badge}>
              <Icon name="edit" color={Color.WHITE} size={size(18, 28)} />
            </View>
          </View>
          <Label color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={size(14, 24)}>
            Facial Mapping
          </Label>
        </Ripple>
      )}
      <MapEditor form={form} map={map} editNoteTitle={editNoteTitle} />
    </View>
  );
}

/**
 * Includes the border of 1 on both sides, hence the picture's TILE - 2: a tile of 170 holds a
 * picture of 168.
 */
const TILE = size(170, 280);

const styles = StyleSheet.create({
  field: { alignItems: 'center', gap: size(12, 20) },
  tile: { width: TILE, height: TILE, borderWidth: 1, borderColor: Color.BORDER_NEW, borderRadius: 12 },
  badge: { position: 'absolute', right: 8, bottom: 8, padding: 8, borderRadius: 30, backgroundColor: Color.PRIMARY },
});
