/*
 * Shows a centred sheet that explains what the user is applying for, built from fixed texts. The
 * two mode flags choose the texts, and the parent owns the visibility: the sheet and its OK button
 * both report back through onClose.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormButton, Icon, Label, Sheet } from '@/components/ui';
import { Color, Fonts, size } from '@/constants';

/**
 * The two flags have the names used in the page's mode, which is spread straight into these props;
 * renaming one here means renaming it there.
 */
type Props = { visible: boolean; onlyFinanceForm: boolean; isFinanceDisable: boolean; onClose: () => void };

/**
 * Titles double as React keys when the sections are drawn, so a title must be unique across this
 * list and FINANCE.
 */
const PHARMACY = [
  {
    title: 'Pharmacy',
    text: 'You are now registering for the ability to purchase prescription items from the Nuvela shop or be listed within the prescriber’s directory. Your application will be sent directly to pharmacy partners to approve allowing you to purchase prescription items. You will be notified once approved.',
  },
  {
    title: 'Prescribers',
    text: 'All registered prescribers can then prescribe fornon-prescribers to allow the sale of prescription items throughNuvela.',
  },
];

const FINANCE = [
  {
    title: 'Finance (Buy Now, Pay Later)',
    text: 'You now have the option to offer clients Buy now Pay later on treatments and courses. Complete the required information to unlock this feature. Please read and accept the terms and conditions of the pharmacies and suppliers that items on Nuvela!',
  },
];

/** Tells what the one-page application applies for. */
export function CompleteProfileInfoPopup({ visible, onlyFinanceForm, isFinanceDisable, onClose }: Props) {
  // Both flags exclude something. With both false the sheet shows three sections, two from
  // PHARMACY and then one from FINANCE; with onlyFinanceForm true it shows just the finance one.
  const sections = [...(onlyFinanceForm ? [] : PHARMACY), ...(isFinanceDisable ? [] : FINANCE)];
  // A press beside the sheet does not dismiss it, which leaves the explanation up until the user
  // closes it deliberately.
  return (
    <Sheet placement="center" label="How it works" visible={visible} onClose={onClose} closesOnBackdrop={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <Icon name="info-outline" size={size(50, 70)} style={styles.icon} />
        {sections.map(({ title, text }) => (
          <View key={title}>
            <Label role="heading" fontFamily={Fonts.Bold} fontSize={size(17, 26)} mb={size(4, 8)}>
              {title}
            </Label>
            <Label color={Color.DARK_GREY} style={styles.text}>
              {text}
            </Label>
          </View>
        ))}
        <FormButton click={onClose}>OK</FormButton>
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: size(16, 24), padding: size(20, 36) },
  icon: { alignSelf: 'center' },
  text: { fontSize: size(14, 20), lineHeight: size(19, 28) },
});
