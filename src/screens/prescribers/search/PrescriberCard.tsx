import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Stars } from '@/components/reviews';
import { Card, CircleImageView, IconButton, Label, Ripple } from '@/components/ui';
import { BannerColor, Color, size, TOUCH_TARGET } from '@/constants';
import { useMoney } from '@/store';
import type { PrescriberListItem } from '@/store/prescribers/types';

type Props = {
  row: PrescriberListItem;
  /** Hides who the prescriber is, from screen readers too. */
  isBlurred: boolean;
  onOpen: () => void;
  onStars: () => void;
  onMenu: () => void;
};

export function PrescriberCard({ row, isBlurred, onOpen, onStars, onMenu }: Props) {
  const money = useMoney();
  const name = isBlurred ? 'prescriber' : (row.full_name ?? '');

  return (
    <Card aria-label={name}>
      <Ripple onPress={onOpen} style={styles.body}>
        <Identity isBlurred={isBlurred}>
          <CircleImageView uri={row.profile_image} size={PICTURE} />
        </Identity>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Identity isBlurred={isBlurred} style={styles.name}>
              <Label bolder color={Color.DARK_GREY} fontSize={size(16, 25)}>
                {row.full_name}
              </Label>
            </Identity>
            {row.prr_prescription_fee != null && (
              <Label bolder fontSize={size(16, 25)}>
                {money(row.prr_prescription_fee)}
              </Label>
            )}
          </View>
          {!!row.occupation && <Line text={row.occupation} />}
          {!!row.occupation && Number(row.entity_rating_count) > 0 && (
            <Line text="Fast & Reliable" color={BannerColor.success} />
          )}
          {!!row.holiday_readable_date && <Line text={`Holiday: ${row.holiday_readable_date}`} />}
          <View style={styles.town}>
            <Line text={row.prr_city || 'N/A'} />
          </View>
        </View>
      </Ripple>
      {/* Beside the card's own button: screen readers cannot reach one inside another. */}
      <Ripple aria-label={`Reviews of ${name}`} onPress={onStars} style={styles.stars}>
        <Identity isBlurred={isBlurred}>
          <Stars rating={row.average_reviews} />
        </Identity>
      </Ripple>
      <IconButton
        name="more-vert"
        label={`Options for ${name}`}
        size={size(24, 36)}
        onPress={onMenu}
        style={styles.menu}
      />
    </Card>
  );
}

const Line = ({ text, color = Color.GREY }: { text: string; color?: string }) => (
  <Label color={color} fontSize={size(13, 20)}>
    {text}
  </Label>
);

const Identity = ({ isBlurred, style, children }: { isBlurred: boolean; style?: ViewStyle; children: ReactNode }) => (
  <View aria-hidden={isBlurred} style={[style, isBlurred && styles.blurred]}>
    {children}
  </View>
);

const PICTURE = size(60, 96);
const PADDING = size(12, 20);
const MENU = size(TOUCH_TARGET, 64);
/** Android blurs from its version 12 on. */
const CAN_BLUR = Platform.OS !== 'android' || Platform.Version >= 31;

const styles = StyleSheet.create({
  body: { flex: 1, flexDirection: 'row', gap: PADDING, padding: PADDING, paddingRight: 0, borderRadius: size(12, 18) },
  texts: { flex: 1, gap: size(3, 5) },
  line: { flexDirection: 'row', gap: 8 },
  name: { flex: 1 },
  town: { marginTop: 'auto', paddingRight: size(100, 160) },
  stars: { position: 'absolute', right: MENU, bottom: 0, padding: PADDING, paddingRight: 0 },
  menu: { width: MENU },
  blurred: CAN_BLUR ? { filter: `blur(${size(6, 10)}px)`, userSelect: 'none' } : { opacity: 0 },
});
