/*
 * Lays out Home's two rows of tiles and ties each to a route. Payments and consent forms open
 * their routes directly. The other tiles go through the helpers in `destinations`, which send
 * partner accounts to the "coming soon" screen.
 */
import { StyleSheet, View } from 'react-native';
import { size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { useStore } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import { isPartner } from '@/store/accounts/user';
import { openFeature, openPrescriptionServices } from './destinations';
import { GAP } from './look';
import { Tile } from './Tile';

export function Tiles({ user }: { user: UserRecord | null }) {
  // Undefined until the notification data is there. The tile gets 0 then, and since `Tile` leaves
  // the badge out only for undefined, its spoken label ends in "0 waiting".
  const waiting = useStore((state) => state.prescriberReducer.prescriberNotificationData?.totalPrescriptionBadgeCount);
  // Partner accounts get no payment tile. The consent tile then spans 2, so the row still adds up
  // to three columns: 1+1+1 or 2+1.
  const takesPayments = !isPartner(user);

  return (
    <>
      <View style={styles.row}>
        {takesPayments && (
          <Tile label="TAKE PAYMENT" icon="payCard" onPress={() => openRoute(Routes.YOTTA_DASHBOARD)} />
        )}
        <Tile
          label="CONSENT FORMS"
          icon="assignment"
          span={takesPayments ? 1 : 2}
          onPress={() => openRoute(Routes.DASHBOARD)}
        />
        <Tile
          label="PRESCRIPTION SERVICES"
          icon="medication"
          badge={waiting ?? 0}
          onPress={() => openPrescriptionServices(user)}
        />
      </View>
      <View style={styles.row}>
        <Tile
          label="FINANCE"
          icon="account-balance-wallet"
          onPress={() => openFeature(user, Routes.PAYL8R_DASHBOARD)}
        />
        <Tile label="SERVICES" icon="handshake" onPress={() => openFeature(user, Routes.SERVICE)} />
        <Tile label="PHARMACY" icon="local-pharmacy" span={2} onPress={() => openFeature(user, Routes.PRODUCT)} />
      </View>
    </>
  );
}

// The rows take up what a tall screen has to spare.
const styles = StyleSheet.create({ row: { flexGrow: 1, maxHeight: size(160, 240), flexDirection: 'row', gap: GAP } });
