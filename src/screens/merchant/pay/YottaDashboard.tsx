import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, Label, Ripple } from '@/components/ui';
import { Color, Shadow, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { OnboardingGate } from './OnboardingGate';
import { PayPage } from './PayPage';

export const YottaDashboard = () => (
  <OnboardingGate wording="dashboard">
    <PayPage>
      <View style={styles.card}>
        <Half
          title="Take Payments"
          hint="Generate QR Code or share payment link"
          icon="qr-code-2"
          onPress={() => openRoute(Routes.YOTTA_NEW_PAYMENT)}
        />
        <View style={styles.line} />
        <Half
          title={'View\nTransactions'}
          icon="receipt-long"
          onPress={() => openRoute(Routes.YOTTA_DIRECT_PAYMENT_LIST)}
        />
      </View>
    </PayPage>
  </OnboardingGate>
);

const Half = ({
  title,
  hint,
  icon,
  onPress,
}: {
  title: string;
  hint?: string;
  icon: IconName;
  onPress: () => void;
}) => (
  <Ripple onPress={onPress} style={styles.half}>
    <View style={styles.words}>
      <Label bolder fontSize={size(24, 38)}>
        {title}
      </Label>
      {!!hint && (
        <Label color={Color.GREY} fontSize={size(15, 23)}>
          {hint}
        </Label>
      )}
    </View>
    <Icon name={icon} size={size(68, 110)} />
  </Ripple>
);

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginTop: size(16, 28),
    borderRadius: size(20, 30),
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.RAISED,
  },
  half: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16, 28),
    minHeight: size(160, 250),
    padding: size(24, 40),
  },
  words: { flex: 1, gap: size(6, 10) },
  line: { height: 1, backgroundColor: Color.DISABLE_COLOR },
});
