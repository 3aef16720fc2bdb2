import { StyleSheet } from 'react-native';
import { Label, NoteBox } from '@/components/ui';
import { isOn, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { useUser } from '@/store';
import { connectStripe } from '@/store/accounts/onboarding';

const TEXT_SIZE = size(14, 22);

const tellOfLink = () => showAlert('Info', 'You have already linked your stripe!');

export function AboutSubscriptions() {
  const user = useUser();
  const stripe = (
    <Label fontSize={TEXT_SIZE} onPress={isOn(user?.linked_stripe_account) ? tellOfLink : connectStripe}>
      Stripe
    </Label>
  );
  return (
    <NoteBox style={styles.box}>
      You now have the option to create subscription models for your clients to either pay weekly, monthly or yearly.
      Create your treatment, add what the client is to pay and choose when they are to pay.
      {'\n\n'}
      Your payments will be sent to your {stripe} account, you'll need to setup {stripe} to use this feature.
      {'\n\n'}Nuvela charge a 5% transaction fee on subscriptions.
    </NoteBox>
  );
}

const styles = StyleSheet.create({ box: { marginHorizontal: size(12, 20), marginVertical: size(6, 10) } });
