import { StyleSheet, View } from 'react-native';
import { Icon, Label, Ripple } from '@/components/ui';
import { Color, normalize, Shadow, TOUCH_TARGET } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

type Props = { requestsCount: number | string; countLabelColor?: string };

/** A white bell with a count, for a header. It leads to the connection requests. */
export function PrescriberConnectRequestsCount({ requestsCount, countLabelColor = Color.PRIMARY }: Props) {
  return (
    <Ripple
      aria-label={`Connection requests: ${requestsCount}`}
      onPress={() => openRoute(Routes.PRESCRIBER_CONNECT_REQUESTS)}
      style={styles.button}
    >
      <Icon name="notifications-none" color={Color.WHITE} size={normalize(26)} />
      <View style={styles.badge}>
        <Label bolder align="center" color={countLabelColor} fontSize={normalize(10)}>
          {requestsCount}
        </Label>
      </View>
    </Ripple>
  );
}

const BADGE = normalize(18);

const styles = StyleSheet.create({
  button: { width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 2,
    right: 2,
    minWidth: BADGE,
    height: BADGE,
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: BADGE / 2,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.THIN,
  },
});
