import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, Label } from '@/components/ui';
import { isOn, size } from '@/constants';
import { showAlert } from '@/services/alerts';
import { useUser } from '@/store';
import { connectStripe } from '@/store/accounts/onboarding';
import { Notice, NOTICE_SIZE } from '../Notice';

const explain = () =>
  showAlert('', 'Stripe is one of the world leading payment gateways to allow you to collect payments.');

/** Asks a user without a Stripe account to connect one, in place of the deposit book. */
export function StripeGate({ children }: { children: ReactNode }) {
  const user = useUser();
  if (!user || isOn(user.linked_stripe_account)) return children;
  return (
    <Notice>
      {'Connect your Stripe account or create a new one to start collecting deposits.\n\n'}
      <Label fontSize={NOTICE_SIZE} onPress={connectStripe}>
        Click here
      </Label>
      {' or login to your Nuvela account on the website to create or connect your account '}
      <Label role="button" aria-label="About Stripe" onPress={explain}>
        <Icon name="info-outline" size={size(20, 32)} style={styles.sign} />
      </Label>
    </Notice>
  );
}

const styles = StyleSheet.create({ sign: { verticalAlign: 'middle' } });
