import { StyleSheet, View } from 'react-native';
import { CheckBox, type Check, type Form, FormField, useField, useForm } from '@/components/ui';
import { Color, size } from '@/constants';
import { openOutside } from '@/services/links';
import { BlockText } from './Block';

type Terms = { isTicked: boolean };

export const useTerms = () => useForm<Terms>({ isTicked: false });

const CHECKS: Check<Terms>[] = [
  {
    field: 'isTicked',
    when: ({ isTicked }) => !isTicked,
    message: 'Please tick terms and conditions before making payment!',
  },
];

/** Whether the box is ticked. Else it is brought into sight and marked, and a message shows. */
export const agrees = (terms: Form<Terms>, showing: Parameters<typeof terms.passes>[1]) =>
  terms.passes(CHECKS, showing);

type Props = { form: Form<Terms>; termsLink?: string | null; privacyLink?: string | null };

/** The box shows also when a link is missing: nobody could pay without it. */
export function TermsTick({ form, termsLink, privacyLink }: Props) {
  const [isTicked, setTicked] = useField(form, 'isTicked');
  return (
    <FormField form={form} name="isTicked">
      <View style={styles.row}>
        <CheckBox
          label="Agree to the terms"
          isChecked={isTicked}
          onClick={() => setTicked(!isTicked)}
          checkBoxColor={Color.PRIMARY_SHOP}
        />
        <BlockText style={styles.text}>
          By checking this box you agree to nuvela <PageLink text="Terms and Conditions" address={termsLink} /> and{' '}
          <PageLink text="Privacy Policy" address={privacyLink} />
        </BlockText>
      </View>
    </FormField>
  );
}

const PageLink = ({ text, address }: { text: string; address?: string | null }) =>
  address ? (
    <BlockText color={Color.PRIMARY_SHOP} onPress={() => void openOutside(address)}>
      {text}
    </BlockText>
  ) : (
    text
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(0, 10) },
  text: { flex: 1 },
});
