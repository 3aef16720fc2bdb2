import { useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { conversationWith, MAX_FILES } from '@/components/chat/conversations';
import { PrescriberForwardConsentForm } from '@/components/chat/PrescriberForwardConsentForm';
import { BottomSheet, chooseFiles, choosePictures, Icon, IconButton, InputText, Label } from '@/components/ui';
import { Color, CommonStyle, type Id, size } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import { askYesOrNo } from '@/services/alerts';

type Props = { partnerId: Id; name: string; canAttach: boolean };

/** The foot of a conversation. It follows the text, so that a letter redraws no message. */
export function MessageBar({ partnerId, name, canAttach }: Props) {
  const { state, change, send } = conversationWith(partnerId);
  const { text, files, outgoing } = useSyncExternalStore(state.subscribe, state.get);
  const [sheet, setSheet] = useState<'attach' | 'forward'>();
  const isSending = outgoing.some(({ status }) => status === 'sending');
  const hasFiles = files.length > 0;
  const canSend = hasFiles ? !isSending : text.trim() !== '';

  const attach = (picked: PickedFile[]) => change({ files: [...state.get().files, ...picked].slice(0, MAX_FILES) });
  const detach = (file: PickedFile) => change({ files: state.get().files.filter((other) => other !== file) });
  const picking = { limit: MAX_FILES, onPicked: attach };

  /** It leaves the box at once, so that the next can follow. */
  function sendDraft() {
    if (!canSend) return;
    change(hasFiles ? { files: [] } : { text: '' });
    const type = 'upload-filled-consent-form';
    const upload = { message: 'message', to_usr_id: partnerId, type, uploadConsentForm: files } as const;
    void send(hasFiles ? upload : { to_usr_id: partnerId, message: text });
  }

  return (
    <View style={styles.bar}>
      {hasFiles && (
        <View role="list" style={styles.strip}>
          {files.map((file, index) => (
            <Attachment key={index} file={file} onRemove={() => detach(file)} />
          ))}
        </View>
      )}
      <View style={styles.row}>
        {canAttach && (
          <View style={styles.control}>
            {!isSending && (
              <IconButton name="attach-file" label="Attach" size={ICON} onPress={() => setSheet('attach')} />
            )}
          </View>
        )}
        <InputText
          label={`Message to ${name}`}
          multiline
          noReturnKey
          maxHeight={size(130, 220)}
          fontSize={size(14, 22)}
          textColor={Color.DARK_GREY}
          value={text}
          // Files go without a text. What was written waits until they have gone.
          editable={!hasFiles}
          onChangeText={(latest) => change({ text: latest })}
          inputStyle={[styles.input, !canAttach && styles.inset]}
        />
        <View style={styles.control}>
          {isSending && !canSend ? (
            <ActivityIndicator aria-label="Sending" color={Color.PRIMARY} />
          ) : (
            <IconButton name="send" label="Send" size={ICON} onPress={sendDraft} />
          )}
        </View>
      </View>

      <BottomSheet
        visible={sheet === 'attach'}
        onDismiss={() => setSheet(undefined)}
        options={[
          { title: 'Attach consent form', onPress: () => setSheet('forward') },
          { title: 'Upload File', onPress: () => chooseFiles(picking) },
          { title: 'Upload Image', onPress: () => choosePictures({ title: 'Select Profile Picture', ...picking }) },
        ]}
      />
      <PrescriberForwardConsentForm
        showModal={sheet === 'forward'}
        prescriberId={partnerId}
        onClose={() => setSheet(undefined)}
      />
    </View>
  );
}

const Attachment = ({ file, onRemove }: { file: PickedFile; onRemove: () => void }) => (
  <View role="listitem" style={[CommonStyle.contentCenter, styles.file]}>
    <Icon name="description" size={size(36, 56)} />
    <Label singleLine color={Color.GREY} fontSize={size(11, 17)} style={styles.fileName}>
      {file.name}
    </Label>
    <IconButton
      name="delete-outline"
      label={`Delete ${file.name}`}
      color={Color.RED}
      size={size(20, 30)}
      onPress={() => askYesOrNo('Delete', 'Are you sure you want to delete this ?', onRemove)}
      style={styles.remove}
    />
  </View>
);

const ICON = size(26, 38);

const styles = StyleSheet.create({
  bar: { padding: size(4, 10), paddingBottom: size(10, 18), borderTopWidth: 1, borderColor: Color.BORDER_LIGHT_COLOR },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  control: { width: size(48, 68), height: size(50, 62), alignItems: 'center', justifyContent: 'center' },
  input: { flex: 1 },
  inset: { marginLeft: size(10, 14) },
  strip: { flexDirection: 'row', gap: size(8, 14), padding: size(8, 14) },
  file: {
    width: '31%',
    gap: 4,
    padding: size(8, 14),
    paddingTop: size(22, 30),
    borderRadius: size(10, 14),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  fileName: { maxWidth: '100%' },
  remove: { position: 'absolute', top: 0, right: 0 },
});
