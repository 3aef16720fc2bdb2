import { PixelRatio, StyleSheet, View } from 'react-native';
import { Color, Shadow, size } from '@/constants';
import { CountBadge } from '../basics/CountBadge';
import { Icon, type IconName } from '../basics/Icon';
import { Label } from '../basics/Label';
import { Ripple } from '../buttons/Ripple';
import { CARD_RADIUS } from '../lists/Card';

export type MenuTile = {
  label: string;
  icon?: IconName;
  /** Shows whenever it is given, also as 0. */
  badge?: number | string;
  /** The rest of its row stays empty. */
  endsRow?: boolean;
  /** Left out for a tile that only tells something. */
  onPress?: () => void;
};

/** A menu of cards, two to a row; `wide` gives each a row of its own. It goes into a `Screen` that `scrolls`. */
export function TileMenu({ tiles, wide }: { tiles: MenuTile[]; wide?: boolean }) {
  return (
    <View style={styles.menu}>
      {tiles.map(({ label, icon, badge, endsRow, onPress }, index) => (
        <View key={index} style={[styles.cell, wide ? styles.whole : styles.half, endsRow && styles.last]}>
          <View style={styles.shadow}>
            <Ripple
              aria-label={badge === undefined ? label : `${label}, ${badge} waiting`}
              onPress={onPress}
              style={[styles.card, wide ? styles.row : styles.tile]}
            >
              {icon && <Icon name={icon} size={wide ? size(30, 46) : ICON} />}
              <Label
                bolder
                align={wide ? 'left' : 'center'}
                color={Color.BLACK}
                fontSize={size(16, 25)}
                style={[styles.label, wide && styles.fill]}
              >
                {label}
              </Label>
              {wide && onPress && <Icon name="chevron-right" size={size(26, 40)} />}
            </Ripple>
            {badge !== undefined && <CountBadge count={badge} />}
          </View>
        </View>
      ))}
    </View>
  );
}

const HALF_GAP = size(7, 12);
const PADDING = size(20, 32);
const ICON = size(52, 84);
const ICON_GAP = size(8, 14);
const LINE_HEIGHT = Math.round(size(20, 31));
// Room for a label of two lines, so that all tiles have one height.
const TILE_HEIGHT = 2 * PADDING + ICON + ICON_GAP + 2 * LINE_HEIGHT * PixelRatio.getFontScale();

const styles = StyleSheet.create({
  menu: { flexDirection: 'row', flexWrap: 'wrap', padding: HALF_GAP },
  cell: { padding: HALF_GAP },
  whole: { width: '100%' },
  half: { width: '50%' },
  last: { marginRight: '50%' },
  shadow: { flexGrow: 1, borderRadius: CARD_RADIUS, backgroundColor: Color.WHITE, boxShadow: Shadow.CARD },
  card: { flexGrow: 1, alignItems: 'center', borderRadius: CARD_RADIUS },
  tile: {
    justifyContent: 'center',
    gap: ICON_GAP,
    minHeight: TILE_HEIGHT,
    paddingVertical: PADDING,
    paddingHorizontal: size(8, 14),
  },
  row: { flexDirection: 'row', gap: size(14, 22), padding: size(18, 28) },
  label: { lineHeight: LINE_HEIGHT },
  fill: { flex: 1 },
});
