import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircleImageView, EmptyText, IconButton, InputText, Label, Screen } from '@/components/ui';
import { Color, sameId, showMessage, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import { Actions, useDetail, useSave, useUser } from '@/store';

/** While its course waits for approval, a thread can only be read. */
const CLOSED = ['submitted', 'edit-submitted'];

export function InquiryMessage() {
  const { elementId } = useParams(Routes.INQUIRY_MESSAGE);
  const user = useUser();
  const bottomInset = useSafeAreaInsets().bottom;
  const sendMessage = useSave(Actions.trainingInquirySendMessageWatcher);
  const [message, setMessage] = useState('');
  const detail = useDetail({
    request: Actions.trainingInquiryFetchWatcher,
    payload: { elementId },
    recordOf: (reply) => reply.data?.element,
  });
  const course = detail.record?.training;
  const newestFirst = [...(detail.record?.messages ?? [])].reverse();
  const isClosed = CLOSED.includes(course?.trn_status ?? '');

  function send() {
    if (isClosed) return;
    if (!message) return showMessage('error', 'Validation', 'Please enter the message.');
    sendMessage({ message, elementId }, (reply) => {
      setMessage('');
      const thread = reply.data?.element;
      if (!thread) return detail.load();
      detail.patch({ messages: thread.messages, training: { ...course, logo_url: thread.training?.logo_url } });
    });
  }

  return (
    <Screen load={detail.load} isFresh={detail.isFresh} style={styles.clipped}>
      {/* The thread rises with the box, or the keyboard would cover its end. */}
      <KeyboardStickyView offset={{ opened: bottomInset }} style={styles.fill}>
        <FlatList
          // A longer thread starts afresh, and so rests at its end.
          key={newestFirst.length}
          inverted={newestFirst.length > 0}
          data={newestFirst}
          keyExtractor={({ msg_id }) => String(msg_id)}
          renderItem={({ item }) => {
            const isOwn = sameId(item.msg_from_id, user?.usr_id);
            return (
              <Bubble
                text={item.msg_content}
                isOwn={isOwn}
                picture={isOwn ? user?.usr_profile_img : course?.logo_url}
              />
            );
          }}
          ListEmptyComponent={detail.record && <EmptyText text="No message Yet!" />}
          contentContainerStyle={styles.thread}
        />
        <View style={styles.sendBox}>
          <InputText
            multiline
            label="Message"
            maxHeight={size(130, 220)}
            value={message}
            onChangeText={setMessage}
            fontSize={size(14, 24)}
            inputStyle={styles.fill}
          />
          <IconButton
            name="send"
            label="Send"
            color={Color.WHITE}
            size={size(22, 32)}
            onPress={send}
            style={[styles.send, isClosed && styles.closed]}
          />
        </View>
      </KeyboardStickyView>
    </Screen>
  );
}

const Bubble = ({ text, isOwn, picture }: { text?: string | null; isOwn: boolean; picture?: string | null }) => (
  <View role="article" style={[styles.message, isOwn && styles.own]}>
    <CircleImageView uri={picture} size={size(36, 56)} bordered borderWidth={1} />
    <Label bolder color={Color.DARK_GREY} fontSize={size(14, 22)} style={[styles.bubble, isOwn && styles.ownBubble]}>
      {text}
    </Label>
  </View>
);

const GAP = size(10, 18);
const SEND = size(50, 68);

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  thread: { gap: GAP, padding: size(12, 24) },
  message: { flexDirection: 'row', alignItems: 'flex-end', gap: size(8, 12) },
  own: { flexDirection: 'row-reverse' },
  bubble: {
    maxWidth: '72%',
    padding: size(12, 18),
    borderWidth: 1,
    borderColor: Color.BORDER_NEW,
    borderRadius: size(16, 24),
  },
  ownBubble: { backgroundColor: Color.TAB_BAR },
  sendBox: { flexDirection: 'row', alignItems: 'flex-end', gap: GAP, padding: size(12, 24), paddingTop: 0 },
  fill: { flex: 1 },
  send: { width: SEND, height: SEND, borderRadius: SEND / 2, backgroundColor: Color.PRIMARY },
  closed: { backgroundColor: Color.BORDER_NEW },
});
