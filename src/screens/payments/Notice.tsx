import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, Label } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

export const NOTICE_SIZE = size(16, 28);

/** One paragraph about the Stripe account, in the middle of the screen. */
export const Notice = ({ icon = 'account-balance', children }: { icon?: IconName; children: ReactNode }) => (
  <View style={[CommonStyle.container, CommonStyle.contentCenter, styles.page]}>
    <Icon name={icon} size={size(56, 96)} />
    <Label align="center" color={Color.GREY} fontSize={NOTICE_SIZE} style={styles.text}>
      {children}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: size(20, 32), padding: size(28, 80) },
  text: { lineHeight: size(24, 40) },
});
