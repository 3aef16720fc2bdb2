import { StyleSheet, View } from 'react-native';
import { Card, CARD_RADIUS, IconButton, type IconName, Label, Ripple } from '@/components/ui';
import { BannerColor, Color, size } from '@/constants';

export type RowAction = { icon: IconName; label: string; onPress: () => void };

const TONES = { plain: Color.DARK_GREY, good: BannerColor.success, waiting: BannerColor.warn };

type Props = {
  /** The two lines at the left, and the two at the right. */
  title: string;
  subtitle?: string | null;
  note?: string | null;
  value?: string | null;
  tone?: keyof typeof TONES;
  onOpen: () => void;
  actions: RowAction[];
};

/** The card of a deposit, a payout, a subscription or a discount code. */
export function PaymentRow({ title, subtitle, note, value, tone = 'plain', onOpen, actions }: Props) {
  return (
    <Card>
      <Ripple onPress={onOpen} style={rowStyles.content}>
        <View style={styles.left}>
          <Label bolder doubleLine color={Color.DARK_GREY} fontSize={size(16, 24)}>
            {title}
          </Label>
          {!!subtitle && (
            <Label color={Color.GREY} fontSize={size(14, 20)}>
              {subtitle}
            </Label>
          )}
        </View>
        <View style={styles.right}>
          {!!note && (
            <Label align="right" color={Color.GREY} fontSize={size(12, 18)}>
              {note}
            </Label>
          )}
          <Label bolder align="right" color={TONES[tone]} fontSize={size(14, 22)}>
            {value}
          </Label>
        </View>
      </Ripple>
      {actions.map(({ icon, label, onPress }) => (
        <IconButton key={icon} name={icon} label={label} size={size(24, 36)} onPress={onPress} style={styles.action} />
      ))}
    </Card>
  );
}

export const rowStyles = StyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8, 20),
    minHeight: size(56, 84),
    padding: size(12, 20),
    borderRadius: CARD_RADIUS,
  },
});

const styles = StyleSheet.create({
  left: { flex: 1, gap: 4 },
  right: { maxWidth: '45%', gap: 4 },
  action: { width: size(44, 72) },
});
