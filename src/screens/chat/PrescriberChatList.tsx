import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLiveMessages } from '@/components/chat/liveChat';
import { chatParamsOf } from '@/components/prescribers/chatParams';
import { CircleImageView, Label, PagedList, Ripple, Screen, SearchField } from '@/components/ui';
import { Color, CommonStyle, joined, size, USER_TYPE } from '@/constants';
import { useWhileOnTop } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { useToday } from '@/services/today';
import { Actions, usePagedList, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import { previewOf, rowTime } from './chatTexts';

/** Every accepted connection is a chat. */
export function PrescriberChatList() {
  const user = useUser();
  const [search, setSearch] = useState('');
  const list = usePagedList({
    request: Actions.prescriberConnectListWatcher,
    query: { status: 'accepted', 'request-from': 'chat', 'chat-search': '1', search2: search },
    searchKeys: ['search2'],
    pageOf: (reply) => reply.data,
    idOf: (row) => row.id,
  });

  // While covered it would take the request away from a directory on top, and it reloads on its return anyway.
  const reload = useWhileOnTop()(list.reload);
  useLiveMessages(reload, reload);

  return (
    <Screen load={list.reload} showsLoader={false}>
      <SearchField label="Search" onSearch={setSearch} />
      <PagedList
        list={list}
        emptyText={
          hasRole(user, USER_TYPE.PRESCRIBER) ? 'No practitioners connected yet!' : 'No prescribers connected yet!'
        }
        renderRow={(row) => (
          <ChatRow
            row={row}
            onPress={() => openRoute(Routes.PRESCRIBER_CHAT_SINGLE, chatParamsOf(row, user?.usr_id))}
          />
        )}
      />
    </Screen>
  );
}

function ChatRow({ row, onPress }: { row: ConnectRequestRecord; onPress: () => void }) {
  const unread = Number(row.unread_count) || 0;
  const today = useToday();
  const time = rowTime(row.message_sent_date, today);
  const preview = previewOf(row.last_message);
  const label = joined(', ', row.name, preview, unread > 0 && `${unread} unread`, time);
  return (
    <Ripple aria-label={label} onPress={onPress} style={styles.row}>
      <CircleImageView uri={row.profile_image} size={size(50, 76)} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Label singleLine color={Color.DARK_GREY} bolder fontSize={size(16, 24)} style={styles.wide}>
            {row.name}
          </Label>
          <Label color={unread ? Color.PRIMARY : Color.GREY} fontSize={size(11, 17)}>
            {time}
          </Label>
        </View>
        <View style={styles.line}>
          <Label singleLine bolder={unread > 0} color={Color.GREY} fontSize={size(13, 20)} style={styles.wide}>
            {preview}
          </Label>
          {unread > 0 && (
            <View style={[CommonStyle.contentCenter, styles.badge]}>
              <Label bolder color={Color.WHITE} fontSize={size(11, 16)}>
                {unread}
              </Label>
            </View>
          )}
        </View>
      </View>
    </Ripple>
  );
}

const BADGE = size(22, 32);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(12, 20), paddingHorizontal: size(14, 24) },
  lines: {
    flex: 1,
    gap: 2,
    paddingVertical: size(14, 22),
    borderBottomWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: BADGE },
  wide: { flex: 1 },
  badge: {
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 4,
    borderRadius: BADGE / 2,
    backgroundColor: Color.PRIMARY,
  },
});
