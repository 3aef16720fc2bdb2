import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormButton, Label, Logo, Sheet } from '@/components/ui';
import { Color, size } from '@/constants';
import { SitePage } from '@/constants/config';
import { openOutside } from '@/services/links';

type Props = {
  visible: boolean;
  /** The text of the closing button. */
  buttonText: string;
  allowBack?: boolean;
  /** The closing button and the back key. Turn `visible` off here, and in `onBack`. */
  onClose?: () => void;
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
};

const INTRODUCTION =
  'Once you complete the registration form and unlock finance, the Pay later option will appear as a payment method on your booking and consent forms. You will also be able to send a link direct to your customers email from the app';

const BENEFITS = {
  'Quick payments - ':
    'Funds will be paid direct to your business within 48hrs of a complete order minus a 10% admin fee.',
  'Maximum approvals - ':
    'Our panel of lenders have been picked to give your customer the best chance of being approved.',
  'Flexible Finance - ':
    'Pay back in 30 days at 0% or spread over 3,6,9 and 12 months available on all purchases from £50-£2500. Interest will vary subject to status.',
  'Risk Free finance - ': 'Our lending partners take full liability and risk so you don’t have to.',
};

export function HowPayl8rWorksModal({ visible, buttonText, allowBack, onClose, onBack, style }: Props) {
  return (
    <Sheet
      placement="center"
      label="How Buy Now, Pay Later works"
      visible={visible}
      onClose={onClose}
      closesOnBackdrop={false}
      style={style}
    >
      <ScrollView>
        <View style={styles.top}>
          <Logo size={size(48, 80)} color={Color.WHITE} />
          <Label role="heading" bolder align="center" color={Color.WHITE} fontSize={size(21, 34)}>
            {'Buy Now Pay Later\nup to 12 months now\navailable.'}
          </Label>
        </View>
        <View style={styles.body}>
          <Label role="heading" bolder align="center" fontSize={size(18, 28)}>
            How does it work?
          </Label>
          <Label {...TEXT} align="center">
            {INTRODUCTION}
          </Label>
          {Object.entries(BENEFITS).map(([lead, text]) => (
            <Label key={lead} {...TEXT} style={styles.benefit}>
              <Label bolder fontSize={TEXT.fontSize}>
                {lead}
              </Label>
              {text}
            </Label>
          ))}
          <Label
            bolder
            align="center"
            fontSize={size(16, 24)}
            onPress={() => void openOutside(SitePage.FINANCE_QUESTIONS)}
            style={styles.link}
          >
            View FAQs
          </Label>
          <Label {...TEXT} bolder align="center">
            {'Please complete your registration\nto unlock this feature.'}
          </Label>
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <FormButton click={onClose}>{buttonText}</FormButton>
        {allowBack && (
          <FormButton click={onBack} outlined>
            Back
          </FormButton>
        )}
      </View>
    </Sheet>
  );
}

const TEXT = { color: Color.DARK_GREY, fontSize: size(14, 22) };
const PADDING = size(16, 32);

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: size(10, 16), padding: PADDING, backgroundColor: Color.PRIMARY },
  body: { gap: size(10, 16), padding: PADDING },
  benefit: { padding: size(12, 20), borderRadius: size(10, 14), backgroundColor: Color.MODAL_BACK_COLOR },
  link: { paddingVertical: 12 },
  buttons: { gap: size(8, 14), padding: PADDING, borderTopWidth: 1, borderColor: Color.WHITE_GREY },
});
