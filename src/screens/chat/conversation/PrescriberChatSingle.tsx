import { StyleSheet } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PagedList, Screen } from '@/components/ui';
import { sameId, size, USER_TYPE } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { Routes } from '@/navigation/Routes';
import type { ParamsOf } from '@/navigation/types';
import { useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import type { ChatMessageRecord } from '@/store/chat/types';
import { Bubble } from './Bubble';
import { MessageBar } from './MessageBar';
import { useMessages } from './useMessages';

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
  const { list, lastSentId, onScroll } = useMessages(partnerId);
  const isOwn = (message: ChatMessageRecord) => sameId(message.pcm_from_id, user?.usr_id);

  return (
    <Screen load={list.reload} showsLoader={false} style={styles.clipped}>
      {/* The list rises with the bar, or the keyboard would cover the newest messages. */}
      <KeyboardStickyView offset={{ opened: bottomInset }} style={styles.fill}>
        <PagedList
          inverted
          list={list}
          onScroll={onScroll}
          rewindsOn={lastSentId}
          emptyText="No messages yet!"
          contentStyle={LIST}
          renderRow={(message) => (
            <Bubble
              message={message}
              isOwn={isOwn(message)}
              sender={isOwn(message) ? 'You' : name}
              picture={isOwn(message) ? from_profile_pic || user?.usr_profile_img : to_profile_pic}
            />
          )}
        />
        <MessageBar partnerId={partnerId} name={name} canAttach={hasRole(user, USER_TYPE.NON_PRESCRIBER)} />
      </KeyboardStickyView>
    </Screen>
  );
}

const LIST = { padding: size(10, 20) };

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, fill: { flex: 1 } });
