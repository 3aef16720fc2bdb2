import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  chooseFile,
  FileChooserView,
  FileType,
  type Form,
  FormField,
  FormInput,
  FormMessage,
  IconButton,
  PhotographViewModal,
  SquareImageView,
  Toggle,
  useField,
} from '@/components/ui';
import { IsDevice, size } from '@/constants';
import { openOutside } from '@/services/links';
import { aftercareChecks } from './aftercareChecks';
import type { AftercareDraft } from './aftercareDraft';
import { AftercareSheet } from './AftercareSheet';

type Props = { form: Form<AftercareDraft>; visible: boolean; onSave: () => void; onClose: () => void };

const PREVIEW = IsDevice() ? 42 : 60;

export function AftercareEditor({ form, visible, onSave, onClose }: Props) {
  const [isShown, setShown] = useField(form, 'isShown');
  const [stored] = useField(form, 'stored');
  const [picked] = useField(form, 'picked');
  const [isViewing, setViewing] = useState(false);

  const pick = () =>
    chooseFile({
      types: [FileType.IMAGE, FileType.PDF],
      onPicked: (file) => form.set({ picked: file, stored: undefined }),
    });

  function submit() {
    if (form.passes(aftercareChecks, { clears: 'soon' })) onSave();
  }

  return (
    <>
      <AftercareSheet title="Aftercare Template" visible={visible} action="SAVE" onSubmit={submit} onClose={onClose}>
        <FormMessage form={form} />
        <View style={styles.row}>
          <FormInput form={form} name="name" label="Name" inputStyle={styles.wide} />
          <Toggle hidesLabel label="Shown" value={isShown} onValueChange={setShown} style={styles.shown} />
        </View>
        <View style={styles.row}>
          <FormField form={form} name="picked" style={styles.wide}>
            <FileChooserView fileName={(picked ?? stored)?.name} onPress={pick} />
          </FormField>
          {stored &&
            (stored.isPicture ? (
              <SquareImageView
                bordered
                borderWidth={1}
                size={PREVIEW}
                uri={stored.address}
                label="View picture"
                onPress={() => setViewing(true)}
              />
            ) : (
              <IconButton
                name="picture-as-pdf"
                label="Open PDF"
                size={PREVIEW}
                onPress={() => void openOutside(stored.address)}
              />
            ))}
        </View>
      </AftercareSheet>
      <PhotographViewModal title={stored?.address} visible={isViewing} onClose={() => setViewing(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(12, 20) },
  wide: { flex: 1 },
  // Level with the field, which keeps room above for its label.
  shown: { marginTop: size(8, 12) },
});
