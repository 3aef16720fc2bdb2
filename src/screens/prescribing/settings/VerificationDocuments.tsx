/*
 * Shows the documents on file next to newly picked ones in a row that scrolls sideways, and lets
 * the user add more. Both kinds live in the form's `documents` list and are told apart by
 * `picked`, which new ones have. Those on file can be opened but not deleted; new ones can be
 * deleted but not opened. Adding and deleting change the form alone, so nothing is uploaded from
 * here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  Caption,
  chooseDocument,
  Icon,
  IconButton,
  Label,
  Ripple,
  SquareImageView,
  useField,
  useIrreplaceable,
} from '@/components/ui';
import { Color, CommonStyle, joined, size } from '@/constants';
import type { PickedFile, Picture } from '@/platform/PickedFile';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { openOutside } from '@/services/links';
import type { OtherDocument, ProfileForm } from '../profile/values';

const TITLE = 'Verification Documents';

const INFO = [
  'Upload either driving licence, passport of ID form to verify you as a person. ',
  'Upload any qualification to support your application.',
].join('\n');

/** The other documents on file, which stay, and new ones beside them. Without any on file it does not show. */
export function VerificationDocuments({ form }: { form: ProfileForm }) {
  const [documents, setDocuments] = useField(form, 'documents');
  // Pictures are known by their 'base64' key, which other picked files lack. The flag drops back
  // once the last new picture is deleted.
  useIrreplaceable(documents.some(({ picked }) => !!picked && 'base64' in picked));
  // `every` is true for an empty list too, so no documents at all also hides the section. This
  // return has to stay below the hooks, which must run on each render.
  if (documents.every(({ picked }) => picked)) return null;

  const add = () =>
    chooseDocument({
      // Reads the list afresh when the file arrives. The `documents` of this render may be out of
      // date by then, and building on it would lose whatever changed while the chooser was open.
      onPicked: (picked) => setDocuments([...form.read().documents, { fileName: picked.name, picked }]),
    });
  // Finds the entry by identity and not by name, so of two files called 'scan.pdf' just the chosen
  // one goes. The list is read after the user has confirmed, for the same reason as in `add`.
  const askToDelete = (document: OtherDocument) =>
    askYesOrNo('Delete', 'Are you sure you want to delete this document?', () =>
      setDocuments(form.read().documents.filter((other) => other !== document)),
    );

  // The name under a tile is hidden from screen readers, since the tile or its delete button
  // already speaks it.
  return (
    <View role="group" aria-label={TITLE}>
      <Caption
        beside={
          <IconButton name="info-outline" label="Info" size={size(20, 32)} onPress={() => showAlert('Info', INFO)} />
        }
      >
        {TITLE}
      </Caption>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        style={styles.frame}
        contentContainerStyle={styles.row}
      >
        {documents.map((document, index) => (
          <View key={index} style={styles.named}>
            {document.picked ? (
              <NewFile file={document.picked} onDelete={() => askToDelete(document)} />
            ) : (
              <Ripple
                role="link"
                aria-label={joined(' ', 'Open', document.fileName)}
                onPress={() => void openOutside(document.url)}
                style={tile}
              >
                <Icon name="description" size={GLYPH} />
              </Ripple>
            )}
            <Label aria-hidden doubleLine align="center" color={Color.GREY_TEXT} fontSize={size(12, 18)}>
              {document.fileName}
            </Label>
          </View>
        ))}
        <Ripple aria-label="Add document" onPress={add} style={tile}>
          <Icon name="add" size={GLYPH} />
        </Ripple>
      </ScrollView>
    </View>
  );
}

/**
 * A picture is shown as itself, any other file as an icon. The tile has no press action; just the
 * badge on its corner does.
 */
const NewFile = ({ file, onDelete }: { file: PickedFile | Picture; onDelete: () => void }) => (
  <View style={tile}>
    {'base64' in file ? (
      <SquareImageView uri={file.uri} size={TILE} borderRadius={RADIUS} label={file.name} />
    ) : (
      <Icon name="description" size={GLYPH} />
    )}
    <IconButton
      name="cancel"
      label={`Delete ${file.name}`}
      color={Color.RED}
      size={size(24, 36)}
      onPress={onDelete}
      style={styles.badge}
    />
  </View>
);

/**
 * Used for the tile and for the picture inside it, so that a picture fills its tile exactly.
 */
const TILE = size(64, 104);
const GLYPH = size(32, 52);
const RADIUS = 12;

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderStyle: 'dashed', borderColor: Color.BORDER_COLOR, borderRadius: RADIUS },
  row: { gap: size(14, 22), padding: size(14, 20) },
  named: { alignItems: 'center', gap: 4, width: size(84, 130) },
  tile: { width: TILE, height: TILE, borderRadius: RADIUS, backgroundColor: Color.MODAL_BACK_COLOR },
  badge: { position: 'absolute', top: -18, right: -18 },
});

/**
 * Has to stay below `styles`, which it reads as the module loads. The components above may use it
 * because they run later.
 */
const tile = [CommonStyle.contentCenter, styles.tile];
