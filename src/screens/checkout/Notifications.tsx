import { StyleSheet, View } from 'react-native';
import { Card, CARD_LIST, Icon, type IconName, Label, PagedList, Screen } from '@/components/ui';
import { Color, size } from '@/constants';
import { Actions, usePagedList } from '@/store';
import type { NotificationRecord } from '@/store/home/types';

const DONE = { name: 'check-circle', color: Color.GREEN } as const;

const MARKS: Record<string, { name: IconName; color: string } | undefined> = {
  'shop-order-complete': DONE,
  'shop-prescription-order-complete': DONE,
  'vendor-order-update': { name: 'update', color: Color.YELLOW },
};

export function Notifications() {
  const list = usePagedList({
    request: Actions.listNotificationsWatcher,
    query: { limit: 20, type: 'shop-only' },
    pageOf: (reply) => reply.data,
    idOf: (notification) => notification.notf_id,
  });

  return (
    <Screen load={list.reload} showsLoader={false}>
      <PagedList
        list={list}
        renderRow={(notification) => <Row notification={notification} />}
        emptyText="No notifications yet!"
        contentStyle={CARD_LIST}
      />
    </Screen>
  );
}

function Row({ notification }: { notification: NotificationRecord }) {
  const mark = MARKS[notification.notf_type];
  return (
    <Card style={styles.card}>
      <View style={styles.mark}>{mark && <Icon {...mark} size={size(30, 46)} />}</View>
      <View style={styles.texts}>
        <View style={styles.time}>
          <Icon name="access-time" color={Color.GREY} size={size(14, 20)} />
          <Label color={Color.GREY} fontSize={size(12, 18)}>
            {notification.added_notification}
          </Label>
        </View>
        <Label color={Color.DARK_GREY} fontSize={size(15, 24)}>
          {notification.notf_message}
        </Label>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: size(12, 20), padding: size(12, 20) },
  mark: { width: size(30, 46) },
  texts: { flex: 1, gap: 4 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
