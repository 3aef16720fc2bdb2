import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { CountBadge, Icon, type IconName, Label, Ripple } from '@/components/ui';
import { Color, IsDevice, size } from '@/constants';
import { CARD_RADIUS, GAP } from './look';

type Props = {
  label: string;
  icon: IconName | 'payCard';
  /** How many columns of its row it covers. */
  span?: number;
  badge?: number;
  onPress: () => void;
};

export function Tile({ label, icon, span = 1, badge, onPress }: Props) {
  const hasBadge = badge !== undefined;
  return (
    <View style={{ flexGrow: span, flexBasis: (span - 1) * GAP }}>
      <Ripple aria-label={hasBadge ? `${label}, ${badge} waiting` : label} onPress={onPress} style={styles.card}>
        {icon === 'payCard' ? <PayCard /> : <Icon name={icon} color={Color.PRIMARY_SHOP} size={ICON_SIZE} />}
        <View style={styles.label}>
          {/* On a phone "PRESCRIPTION" fills its tile, so that text does not grow there. */}
          <Label
            bolder
            align="center"
            color={Color.PRIMARY_SHOP}
            fontSize={size(12.5, 18)}
            maxFontSizeMultiplier={IsDevice() ? 1 : 1.4}
          >
            {label}
          </Label>
        </View>
      </Ripple>
      {hasBadge && <CountBadge count={badge} />}
    </View>
  );
}

/** The mark of in-app payments, in its own colours. */
const PayCard = () => (
  <Svg width={ICON_SIZE} height={ICON_SIZE} viewBox="0 0 48 48" fill="none" strokeLinecap="round">
    <Rect x={8} y={6} width={38} height={26} rx={5} fill={Color.STAR} />
    <Rect x={2} y={13} width={39} height={28} rx={5} fill={Color.PRIMARY_DARK} />
    <Rect x={7} y={20} width={9} height={7} rx={2} fill={Color.YELLOW} />
    <Path d="M8 34.5h11M27 24q2 3 0 6M32 21q4 6 0 12" stroke={Color.WHITE} strokeWidth={2.2} />
  </Svg>
);

const ICON_SIZE = size(50, 80);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingTop: size(14, 18),
    paddingBottom: size(8, 6),
    paddingHorizontal: 2,
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.WHITE_GREY,
  },
  // As high as two lines, so that the icons of a row stand level.
  label: { minHeight: size(34, 46), justifyContent: 'center' },
});
