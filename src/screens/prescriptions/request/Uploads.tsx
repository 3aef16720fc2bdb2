import { StyleSheet, View } from 'react-native';
import type { Patient, Upload } from '@/components/prescriptions';
import {
  Caption,
  chooseDocument,
  type Form,
  FormField,
  Icon,
  IconButton,
  Label,
  Ripple,
  useField,
  useIrreplaceable,
} from '@/components/ui';
import { Color, CommonStyle, showMessage, size } from '@/constants';
import { openPage } from '@/services/links';
import { Actions, useSave } from '@/store';
import { MOST_UPLOADS, TOO_MANY_UPLOADS } from './requestValues';

/** Consent forms that the client signed elsewhere, as pictures or PDF files. */
export function Uploads({ form }: { form: Form<Patient> }) {
  const [uploads, setUploads] = useField(form, 'uploads');
  // A file can be picked again, a photograph perhaps not.
  useIrreplaceable(uploads.some((upload) => 'uri' in upload && upload.type.startsWith('image/')));
  const removeStored = useSave(Actions.deleteConsentFormWatcher);

  function add() {
    if (uploads.length >= MOST_UPLOADS) return showMessage('error', 'Validation', TOO_MANY_UPLOADS);
    chooseDocument({ onPicked: ({ uri, name, type }) => setUploads([...form.read().uploads, { uri, name, type }]) });
  }

  function remove(upload: Upload) {
    const drop = () => setUploads(form.read().uploads.filter((other) => other !== upload));
    if ('mcf_id' in upload) removeStored({ elementId: upload.mcf_id }, drop);
    else drop();
  }

  const tile = [CommonStyle.contentCenter, styles.tile];
  return (
    <FormField form={form} name="uploads">
      <Caption>Upload Consent form</Caption>
      <View style={styles.strip}>
        <Ripple aria-label="Upload Consent form" onPress={add} style={[tile, styles.add]}>
          <Icon name="add" size={GLYPH} />
        </Ripple>
        {uploads.map((upload, index) => (
          <View key={index}>
            <Ripple
              role="link"
              aria-label={`Uploaded consent form ${index + 1}`}
              disabled={'uri' in upload}
              onPress={() => 'mcf_id' in upload && void openPage(upload.prescription_media)}
              style={tile}
            >
              <Icon name="description" size={GLYPH} />
            </Ripple>
            {'name' in upload && (
              <Label numberOfLines={1} color={Color.GREY} fontSize={size(11, 16)} style={styles.name}>
                {upload.name}
              </Label>
            )}
            <IconButton
              name="cancel"
              label={`Remove consent form ${index + 1}`}
              color={Color.RED}
              size={size(22, 32)}
              onPress={() => remove(upload)}
              style={styles.badge}
            />
          </View>
        ))}
      </View>
    </FormField>
  );
}

const GLYPH = size(32, 52);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16, 24) },
  tile: { width: size(64, 104), height: size(64, 104), borderRadius: 12, backgroundColor: Color.MODAL_BACK_COLOR },
  add: { borderWidth: 1, borderStyle: 'dashed', borderColor: Color.PRIMARY },
  name: { width: size(64, 104) },
  badge: { position: 'absolute', top: -18, right: -18 },
});
