import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Fonts, size } from '@/constants';
import { PayButton, PayPage, PayText } from './PayPage';
import { useOnboarding } from './useOnboarding';

const WORDINGS = {
  dashboard: {
    headline: 'Look more professional and take client payments hassle free',
    isNumbered: true,
    steps: [
      'You will be taken to the App Store',
      'Download the Yotta Pay app',
      'Follow the instructions and connect your bank account',
    ],
  },
  list: {
    headline: 'Pay as you go',
    isNumbered: false,
    steps: [
      'You will taken to the app store',
      'Download the Yotta Pay app',
      'Follow the instructions to connect your bank account',
    ],
  },
};

/** Shows the onboarding panel in place of a `Screen`, until the account is linked. */
export function OnboardingGate({ wording, children }: { wording: keyof typeof WORDINGS; children: ReactNode }) {
  const { yottaOnboarded, initiateYottaOnboarding, reloadActiveData } = useOnboarding();
  const { headline, isNumbered, steps } = WORDINGS[wording];
  if (yottaOnboarded) return children;

  return (
    <PayPage load={reloadActiveData}>
      <PayText role="heading" bolder align="center" fontSize={size(22, 34)}>
        {headline}
      </PayText>
      <Fee />
      <View style={styles.steps}>
        <PayText bolder fontSize={size(18, 28)}>
          When you click activate:
        </PayText>
        {steps.map((step, index) => (
          <View key={step} style={styles.step}>
            <View style={styles.dot} />
            <PayText style={styles.stepText}>
              {isNumbered && <PayText bolder>{`Step ${index + 1}: `}</PayText>}
              {step}
            </PayText>
          </View>
        ))}
      </View>
      <PayButton text="ACTIVATE" onPress={initiateYottaOnboarding} />
    </PayPage>
  );
}

const Fee = () => (
  <View style={styles.fee}>
    <PayText fontFamily={Fonts.Bold} fontSize={size(56, 92)}>
      0.
      <PayText fontFamily={Fonts.Bold} fontSize={size(34, 56)}>
        99%
      </PayText>
      <PayText fontSize={size(12, 20)}> +VAT</PayText>
    </PayText>
    <PayText>{'Payment\nprocessing fee'}</PayText>
  </View>
);

const DOT = size(8, 12);
const LINE = size(22, 34);

const styles = StyleSheet.create({
  fee: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: size(16, 32),
    padding: size(16, 28),
    borderRadius: size(16, 24),
    backgroundColor: Color.PRIMARY_DARK,
  },
  steps: { gap: size(12, 20) },
  step: { flexDirection: 'row', gap: size(12, 18) },
  stepText: { flex: 1, lineHeight: LINE },
  dot: { width: DOT, height: DOT, marginTop: (LINE - DOT) / 2, borderRadius: DOT / 2, backgroundColor: Color.WHITE },
});
