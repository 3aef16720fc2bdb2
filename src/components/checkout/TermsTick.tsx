import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/ui';
import { Color, size } from '@/constants';
import { openOutside } from '@/services/links';
import { BlockText } from './Block';

export const TICK_THE_TERMS = 'Please tick terms and conditions before making payment!';

type Props = { isTicked: boolean; onToggle: () => void; termsLink?: string | null; privacyLink?: string | null };

/** The box shows also when a link is missing: nobody could pay without it. */
export const TermsTick = ({ isTicked, onToggle, termsLink, privacyLink }: Props) => (
  <View style={styles.row}>
    <CheckBox label="Agree to the terms" isChecked={isTicked} onClick={onToggle} checkBoxColor={Color.PRIMARY_SHOP} />
    <BlockText style={styles.text}>
      By checking this box you agree to nuvela <PageLink text="Terms and Conditions" address={termsLink} /> and{' '}
      <PageLink text="Privacy Policy" address={privacyLink} />
    </BlockText>
  </View>
);

const PageLink = ({ text, address }: { text: string; address?: string | null }) =>
  address ? (
    <BlockText color={Color.PRIMARY_SHOP} onPress={() => void openOutside(address)} style={styles.link}>
      {text}
    </BlockText>
  ) : (
    text
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(0, 10) },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
