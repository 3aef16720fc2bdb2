import { StyleSheet, View } from 'react-native';
import { Emblem, IconButton, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { showAlert } from '@/services/alerts';
import { connectRyft } from '@/store/accounts/onboarding';
import type { Gate } from './gates';

type Props = { gate: Gate; settings: 'PrescriberSettings' | 'NonPrescriberSettings' };

/** Stands in the place of a form. */
export const GateNotice = ({ gate, settings }: Props) => (
  <View style={styles.page}>
    <Emblem picture="lock-outline" />
    <Label align="center" color={Color.DARK_GREY} fontSize={size(17, 28)} mt={size(12, 20)}>
      {gate.text}
    </Label>
    {!!gate.link && <Link text={gate.link} onPress={() => openRoute(settings)} />}
    {gate.isRyft && <RyftLink />}
  </View>
);

/** Stands above the form while no account is linked. */
export const RyftNotice = () => (
  <View style={styles.notice}>
    <Label align="center" color={Color.DARK_GREY} fontSize={size(14, 22)}>
      Now you can collect your fees using Ryft, Ryft is a payment gateway nuvela uses to allow you to collect payments.
    </Label>
    <RyftLink />
  </View>
);

const RyftLink = () => (
  <View style={styles.ryft}>
    <Link text="Click here" onPress={connectRyft} />
    <Label align="center" color={Color.GREY} fontSize={size(14, 22)}>
      or login to your Nuvela account on the website to create or connect your account
    </Label>
    <IconButton
      name="info-outline"
      label="About Ryft"
      size={size(20, 32)}
      onPress={() => showAlert('', 'Ryft is a payment gateways which will to allow you to collect payments.')}
    />
  </View>
);

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Label bolder align="center" fontSize={size(16, 26)} onPress={onPress} style={styles.link}>
    {text}
  </Label>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    maxWidth: 640,
    gap: size(8, 14),
    padding: size(28, 48),
  },
  notice: {
    padding: size(14, 24),
    paddingBottom: 0,
    borderWidth: 1,
    borderColor: Color.LIGHT_COLOR,
    borderRadius: size(10, 14),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
  ryft: { alignItems: 'center' },
  link: { padding: 12 },
});
