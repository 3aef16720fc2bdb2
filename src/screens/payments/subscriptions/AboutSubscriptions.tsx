import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { useUser } from '@/store';
import { connectStripe } from '@/store/accounts/onboarding';
import { TextLink } from '../TextLink';

const TEXT_SIZE = size(13, 20);

const tellOfLink = () => showAlert('Info', 'You have already linked your stripe!');

export function AboutSubscriptions() {
  const user = useUser();
  const stripe = (
    <TextLink fontSize={TEXT_SIZE} onPress={user?.linked_stripe_account ? tellOfLink : connectStripe}>
      Stripe
    </TextLink>
  );
  return (
    <View style={styles.box}>
      <Paragraph>
        You now have the option to create subscription models for your clients to either pay weekly, monthly or yearly.
        Create your treatment, add what the client is to pay and choose when they are to pay.
      </Paragraph>
      <Paragraph>
        Your payments will be sent to your {stripe} account, you'll need to setup {stripe} to use this feature.
      </Paragraph>
      <Paragraph>Nuvela charge a 5% transaction fee on subscriptions.</Paragraph>
    </View>
  );
}

const Paragraph = ({ children }: { children: ReactNode }) => (
  <Label color={Color.DARK_GREY} fontSize={TEXT_SIZE} style={styles.paragraph}>
    {children}
  </Label>
);

const styles = StyleSheet.create({
  box: {
    gap: size(8, 14),
    margin: size(12, 20),
    marginTop: size(8, 14),
    padding: size(14, 24),
    borderWidth: 1,
    borderColor: Color.PRIMARY_LIGHT1,
    borderRadius: size(12, 18),
    backgroundColor: Color.WHITE,
  },
  paragraph: { lineHeight: size(19, 29) },
});
