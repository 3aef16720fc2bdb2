import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Shadow, size } from '@/constants';
import { Icon } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { CARD_RADIUS } from '../lists/Card';

/** A titled group of rows. Each row takes the style `cardStyles.row`. */
export const SettingsCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="group" aria-label={title} style={cardStyles.card}>
    <Label role="heading" bolder fontSize={size(17, 28)} style={cardStyles.title}>
      {title}
    </Label>
    {children}
  </View>
);

type LinkProps = { title: string; isDestructive?: boolean; onPress: () => void };

/** A row that leads somewhere. */
export const SettingsLink = ({ title, isDestructive, onPress }: LinkProps) => (
  <Ripple onPress={onPress} style={[cardStyles.row, styles.link]}>
    <Label color={isDestructive ? Color.RED : Color.DARK_GREY} fontSize={size(15, 24)} style={styles.fill}>
      {title}
    </Label>
    <Icon name="chevron-right" color={isDestructive ? Color.RED : Color.LIGHT_GREY} size={size(24, 36)} />
  </Ripple>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: size(12, 22) },
  fill: { flex: 1 },
});

export const cardStyles = StyleSheet.create({
  page: { gap: size(14, 24), padding: size(15, 30), paddingBottom: size(24, 40) },
  card: { overflow: 'hidden', borderRadius: CARD_RADIUS, backgroundColor: Color.WHITE, boxShadow: Shadow.CARD },
  title: { paddingHorizontal: size(16, 26), paddingVertical: size(14, 22) },
  row: {
    minHeight: size(48, 72),
    paddingHorizontal: size(16, 26),
    paddingVertical: 6,
    borderTopWidth: 1,
    borderColor: Color.WHITE_GREY,
  },
});
