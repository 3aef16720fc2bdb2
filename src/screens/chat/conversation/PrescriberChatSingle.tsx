import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveMessages } from '@/components/chat/liveChat';
import { PagedList, Screen } from '@/components/ui';
import { type Id, sameId, size, USER_TYPE } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { Actions, dispatch, sendInBackground, usePagedList, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import type { ChatMessageRecord } from '@/store/chat/types';
import { Bubble } from './Bubble';
import { MessageBar } from './MessageBar';

export function PrescriberChatSingle() {
  const params = useParams(Routes.PRESCRIBER_CHAT_SINGLE);
  return <Conversation key={params.elementId} {...params} />;
}

function Conversation({
  elementId: partnerId,
  name = '',
  to_profile_pic,
  from_profile_pic,
}: ParamsOf<'PrescriberChatSingle'>) {
  const user = useUser();
  const bottomInset = useSafeAreaInsets().bottom;
  const [lastSentId, setLastSentId] = useState<Id>();
  const list = usePagedList({
    request: Actions.getChatMessagesWatcher,
    query: { to_usr_id: partnerId },
    pageOf: (reply) => reply.data,
    idOf: (message) => message.pcm_id,
  });

  const isOwn = (message: ChatMessageRecord) => sameId(message.pcm_from_id, user?.usr_id);
  const markRead = () => sendInBackground(Actions.markChatMessageReadWatcher, { to_usr_id: partnerId });

  function load() {
    if (!user) dispatch(Actions.getProfileWatcher({}));
    list.reload();
    markRead();
  }

  function show(message: ChatMessageRecord) {
    if (!list.rows.some(({ pcm_id }) => sameId(pcm_id, message.pcm_id))) list.prepend(message);
  }

  function showSent(message: ChatMessageRecord) {
    show(message);
    setLastSentId(message.pcm_id);
  }

  useLiveMessages(({ from_id, messageObj }) => {
    if (!sameId(from_id, partnerId)) return;
    markRead();
    // The record is whatever the other device has put there.
    const message = messageObj as ChatMessageRecord | null | undefined;
    if (message?.pcm_id == null || !sameId(message.pcm_from_id, partnerId)) return;
    if (!user || sameId(message.pcm_to_id, user.usr_id)) show(message);
  });

  return (
    <Screen load={load} showsLoader={false} style={styles.clipped}>
      {/* The list rises with the bar, or the keyboard would cover the newest messages. */}
      <KeyboardStickyView offset={{ opened: bottomInset }} style={styles.fill}>
        <PagedList
          inverted
          // Without the user nobody can tell whose a message is.
          list={user ? list : { ...list, rows: [], status: 'unknown' }}
          rewindsOn={lastSentId}
          emptyText="No messages yet!"
          contentStyle={LIST}
          renderRow={(message) => (
            <Bubble
              message={message}
              isOwn={isOwn(message)}
              picture={isOwn(message) ? from_profile_pic || user?.usr_profile_img : to_profile_pic}
            />
          )}
        />
        <MessageBar
          partnerId={partnerId}
          name={name}
          canAttach={hasRole(user, USER_TYPE.NON_PRESCRIBER)}
          onSent={showSent}
        />
      </KeyboardStickyView>
    </Screen>
  );
}

const LIST = { padding: size(10, 20) };

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, fill: { flex: 1 } });
