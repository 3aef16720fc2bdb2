import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type Check, filled, type Form, FormInput, Label, Photo, useForm } from '@/components/ui';
import { Color, currencySymbol, penniesOf, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { shareLink } from '@/services/copyLink';
import { Actions, useSave } from '@/store';
import type { NewPaymentAnswer, NewPaymentRequest } from '@/store/merchant/types';
import { PayButton, PayPage, PayText } from './PayPage';
import { usePaymentOutcome } from './usePaymentOutcome';

const EMPTY: NewPaymentRequest = { amount: '', message: '' };

const CHECKS: Check<NewPaymentRequest>[] = [
  { field: 'amount', when: ({ amount }) => !penniesOf(amount), message: 'Please enter amount!' },
  filled('message', 'Please enter reference!'),
];

const STEPS = [
  'Let your client scan the QR reader or share the link',
  'Please wait whilst your client connects to their internet banking to make payment',
  'Wait for confirmation of payment or see this in the transaction section of NuvelaPay',
];

const PAID = {
  screenTitle: 'Payment Successful',
  contentTitle: 'Congratulations',
  contentMessage: 'Your payment has been successfully completed!',
  iconImage: 'confirmation-tick',
} as const;
const FAILED = {
  screenTitle: 'Payment Failed',
  contentTitle: 'Failure',
  contentMessage: 'Your payment has failed!',
  iconImage: 'cross-tick',
} as const;

export function YottaNewPayment() {
  const form = useForm(EMPTY);
  const [awaited, setAwaited] = useState<NewPaymentAnswer>();
  const createPayment = useSave(Actions.yottaNewPaymentWatcher);

  function onGoBack() {
    setAwaited(undefined);
    openRoute(Routes.YOTTA_DIRECT_PAYMENT_LIST);
  }

  usePaymentOutcome(awaited?.recordObj?.yp_id, (isPaid) => {
    // The back key leaves the result too. A client can try a failed payment again, but a paid code is spent.
    if (isPaid) setAwaited(undefined);
    openRoute(Routes.YOTTA_RESPONSE_SCREEN, { ...(isPaid ? PAID : FAILED), onGoBack });
  });

  function saveElement() {
    Keyboard.dismiss();
    if (!form.passes(CHECKS, { banner: 'Validation' })) return;
    createPayment(form.read(), ({ data }) => {
      setAwaited(data);
      form.set(EMPTY);
    });
  }

  return (
    <PayPage>
      {awaited?.element ? <Waiting {...awaited.element} /> : <Request form={form} onSubmit={saveElement} />}
    </PayPage>
  );
}

const Request = ({ form, onSubmit }: { form: Form<NewPaymentRequest>; onSubmit: () => void }) => (
  <>
    <PayText align="center" fontSize={size(18, 28)}>
      Enter the total amount you would like to charge your client
    </PayText>
    <View style={styles.card}>
      <View style={styles.amount}>
        <Label bolder fontSize={size(32, 52)}>
          {currencySymbol}
        </Label>
        <FormInput
          form={form}
          name="amount"
          isAmount
          aria-label="Amount"
          placeholder="Amount"
          fontSize={size(22, 34)}
          next="message"
          inputStyle={styles.fill}
        />
      </View>
      <FormInput
        form={form}
        name="message"
        aria-label="Reference"
        placeholder="Reference E.g: Amy Lip Filler"
        maxLength={14}
      />
    </View>
    <PayButton text="Get Paid" icon="qr-code-2" onPress={onSubmit} />
  </>
);

const Waiting = ({ qr_code_url, url_process_payment_intent }: NonNullable<NewPaymentAnswer['element']>) => (
  <>
    <View style={styles.steps}>
      {STEPS.map((step, index) => (
        <PayText key={step}>
          <PayText bolder style={styles.underlined}>{`Step ${index + 1}`}</PayText>
          {`: ${step}`}
        </PayText>
      ))}
    </View>
    <View style={[styles.card, styles.frame]}>
      <Photo label="QR code" source={{ uri: qr_code_url }} resizeMode="contain" style={styles.code} />
    </View>
    <PayButton text="Share Link" icon="link" onPress={() => void shareLink(url_process_payment_intent)} />
  </>
);

const styles = StyleSheet.create({
  card: { gap: size(14, 24), padding: size(18, 32), borderRadius: size(20, 30), backgroundColor: Color.WHITE },
  amount: { flexDirection: 'row', alignItems: 'center', gap: size(12, 20) },
  fill: { flex: 1 },
  steps: { gap: size(10, 16) },
  underlined: { textDecorationLine: 'underline' },
  frame: { alignSelf: 'center' },
  code: { width: size(220, 340), height: size(220, 340) },
});
