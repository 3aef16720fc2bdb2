import { StyleSheet } from 'react-native';
import { FormButton, Screen } from '@/components/ui';
import { Color, size } from '@/constants';
import { useUser } from '@/store';
import { hubMenu } from './menus';

export function ShopPrescription() {
  return (
    <Screen scrolls showsLoader={false} style={styles.page}>
      {hubMenu(useUser()).map(({ label, onPress }, index) => (
        <FormButton key={index} backgroundColor={Color.PRIMARY_SHOP} click={onPress}>
          {label}
        </FormButton>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: size(14, 24), padding: size(20, 40) } });
