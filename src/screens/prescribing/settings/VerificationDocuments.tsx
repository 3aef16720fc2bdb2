import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Caption, chooseDocument, Icon, IconButton, Label, Ripple, SquareImageView, useField } from '@/components/ui';
import { Color, CommonStyle, joined, size } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import { askYesOrNo, showAlert } from '@/services/alerts';
import { openOutside } from '@/services/links';
import type { ProfileForm } from '../profile/values';

const TITLE = 'Verification Documents';

const INFO = [
  'Upload either driving licence, passport of ID form to verify you as a person. ',
  'Upload any qualification to support your application.',
].join('\n');

/** The other documents on file, which stay, and new ones beside them. Without any on file it does not show. */
export function VerificationDocuments({ form }: { form: ProfileForm }) {
  const [onFile] = useField(form, 'documents');
  const [newFiles, setNewFiles] = useField(form, 'fileImageList');
  if (onFile.length === 0) return null;

  const add = () => chooseDocument({ onPicked: (file) => setNewFiles([...form.read().fileImageList, file]) });
  const askToDelete = (file: PickedFile) =>
    askYesOrNo('Delete', 'Are you sure you want to delete this document?', () =>
      setNewFiles(form.read().fileImageList.filter((other) => other !== file)),
    );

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
        {onFile.map(({ url, fileName }, index) => (
          <Named key={index} name={fileName}>
            <Ripple
              role="link"
              aria-label={joined(' ', 'Open', fileName)}
              onPress={() => void openOutside(url)}
              style={tile}
            >
              <Icon name="description" size={GLYPH} />
            </Ripple>
          </Named>
        ))}
        {newFiles.map((file, index) => (
          <Named key={index} name={file.name}>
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
                onPress={() => askToDelete(file)}
                style={styles.badge}
              />
            </View>
          </Named>
        ))}
        <Ripple aria-label="Add document" onPress={add} style={tile}>
          <Icon name="add" size={GLYPH} />
        </Ripple>
      </ScrollView>
    </View>
  );
}

const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.named}>
    {children}
    <Label aria-hidden doubleLine align="center" color={Color.GREY_TEXT} fontSize={size(12, 18)}>
      {name}
    </Label>
  </View>
);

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

const tile = [CommonStyle.contentCenter, styles.tile];
