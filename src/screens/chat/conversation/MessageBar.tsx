import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PrescriberForwardConsentForm } from '@/components/chat/PrescriberForwardConsentForm';
import { BottomSheet, chooseFiles, choosePictures, Icon, IconButton, InputText, Label } from '@/components/ui';
import { Color, CommonStyle, type Id, size } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import { askYesOrNo } from '@/services/alerts';
import type { ChatMessageRecord, ChatSendPayload } from '@/store/chat/types';
import { MAX_FILES, useDraft } from './useDraft';

type Props = {
  partnerId: Id;
  name: string;
  canAttach: boolean;
  /** Shows what it has sent, and gives nothing when that failed. */
  send: (payload: ChatSendPayload) => Promise<ChatMessageRecord[] | undefined>;
};

/** The foot of a conversation. It holds the text, so that a letter redraws no message. */
export function MessageBar({ partnerId, name, canAttach, send }: Props) {
  const draft = useDraft(partnerId, send);
  const [sheet, setSheet] = useState<'attach' | 'forward'>();
  const picking = { limit: MAX_FILES, onPicked: draft.attach };

  return (
    <View style={styles.bar}>
      {draft.files.length > 0 && (
        <View role="list" style={styles.strip}>
          {draft.files.map((file, index) => (
            <Attachment key={index} file={file} onRemove={draft.isSending ? undefined : () => draft.detach(file)} />
          ))}
        </View>
      )}
      <View style={styles.row}>
        {canAttach && (
          <View style={styles.control}>
            {!draft.isSending && (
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
          value={draft.text}
          onChangeText={draft.type}
          inputStyle={[styles.input, !canAttach && styles.inset]}
        />
        <View style={styles.control}>
          {draft.isSending && !draft.canSend ? (
            <ActivityIndicator aria-label="Sending" color={Color.PRIMARY} />
          ) : (
            <IconButton name="send" label="Send" size={ICON} onPress={draft.send} />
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
        send={send}
      />
    </View>
  );
}

const Attachment = ({ file, onRemove }: { file: PickedFile; onRemove?: () => void }) => (
  <View role="listitem" style={[CommonStyle.contentCenter, styles.file]}>
    <Icon name="description" size={size(36, 56)} />
    <Label singleLine color={Color.GREY} fontSize={size(11, 17)} style={styles.fileName}>
      {file.name}
    </Label>
    {onRemove && (
      <IconButton
        name="delete-outline"
        label={`Delete ${file.name}`}
        color={Color.RED}
        size={size(20, 30)}
        onPress={() => askYesOrNo('Delete', 'Are you sure you want to delete this ?', onRemove)}
        style={styles.remove}
      />
    )}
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
