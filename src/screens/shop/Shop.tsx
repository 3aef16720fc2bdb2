/*
 * Shows a fixed notice that the shop is still to come, with a button that opens the contact
 * inquiry route. It holds no state and loads nothing.
 */
import { StyleSheet } from 'react-native';
import { FormButton, Label, Screen } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

export const Shop = () => (
  <Screen style={[CommonStyle.contentCenter, styles.page]}>
    <Label bolder color={Color.BLACK} fontSize={size(22, 32)}>
      Coming soon...
    </Label>
    <Label bolder align="center" color={Color.DARK_GREY} fontSize={size(17, 26)}>
      Are you a pharmacist or product supplier within aesthetics? If so, contact us to sell products on nuvela.
    </Label>
    <FormButton center click={() => openRoute(Routes.CONTACT_INQUIRY)}>
      Contact Us
    </FormButton>
  </Screen>
);

/**
 * The gap alone separates the two labels and the button, so none carries its own margin.
 */
const styles = StyleSheet.create({ page: { gap: size(20, 32), padding: size(24, 80) } });
