import { StyleSheet, View } from 'react-native';
import { Card, CARD_LIST, Icon, Label, PagedList, RoundButton, Screen } from '@/components/ui';
import { Color, size } from '@/constants';
import { CHAT_MODE } from '@/constants/config';
import { showAlert } from '@/services/alerts';
import { SocketClient } from '@/services/SocketClient';
import { Actions, usePagedList, useSave, useUser } from '@/store';
import type { UserSessionRecord } from '@/store/accounts/types';

export function UserSessions() {
  const user = useUser();
  const endOnServer = useSave(Actions.logoutUerSessionsWatcher);
  const list = usePagedList({
    request: Actions.getUerSessionsWatcher,
    query: { 'request-from': 'app' },
    pageOf: (reply) => reply.data,
    idOf: (session) => session.log_tok_id,
  });

  const end = (token: string) => {
    // The notice signs the other device out at once. It goes out whatever becomes of the request.
    if (user) SocketClient.send({ mode: CHAT_MODE, device: token, to_id: user.usr_id, type: 'logout_request' });
    endOnServer({ token }, list.reload);
  };

  const askToEnd = (session: UserSessionRecord) =>
    showAlert('Confirm', 'Are you sure you want to logout from this device?', [
      { text: 'No' },
      { text: 'Yes', onPress: () => end(session.log_tok_token) },
    ]);

  return (
    <Screen load={list.reload}>
      <PagedList
        list={list}
        renderRow={(session) => <Row session={session} onLogout={() => askToEnd(session)} />}
        emptyText="No active sessions to show!"
        contentStyle={CARD_LIST}
      />
    </Screen>
  );
}

function Row({ session, onLogout }: { session: UserSessionRecord; onLogout: () => void }) {
  return (
    <Card role="group" aria-label={session.device_type} style={styles.card}>
      <View style={styles.row}>
        <Icon name="smartphone" size={ICON_SIZE} />
        <Label bolder color={Color.DARK_GREY} fontSize={size(16, 26)} style={styles.device}>
          {session.device_type}
        </Label>
        <RoundButton btn_sm click={onLogout} labelStyle={styles.logout}>
          Logout
        </RoundButton>
      </View>
      <View style={styles.row}>
        <Icon name="access-time" color={Color.GREY} size={ICON_SIZE} />
        <Label color={Color.GREY} fontSize={size(14, 22)}>
          {session.loggedin_date}
        </Label>
      </View>
    </Card>
  );
}

const ICON_SIZE = size(20, 32);

const styles = StyleSheet.create({
  card: { flexDirection: 'column', gap: size(2, 8), padding: size(14, 24), paddingTop: size(10, 18) },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(10, 16) },
  device: { flex: 1 },
  logout: { fontSize: size(14, 22) },
});
