import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, Label } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

type Props = { icon: IconName; caption?: string; date?: string | null };

/** The top of a detail sheet. */
export function SheetPicture({ icon, caption, date }: Props) {
  return (
    <View style={styles.block}>
      <View style={[CommonStyle.contentCenter, styles.disc]}>
        <Icon name={icon} size={SIDE / 2} />
      </View>
      {!!caption && (
        <Label align="center" color={Color.DARK_GREY} fontSize={size(15, 24)}>
          {caption}
        </Label>
      )}
      {!!date && (
        <View style={styles.date}>
          <Icon name="event" color={Color.GREY} size={size(16, 24)} />
          <Label color={Color.GREY} fontSize={size(14, 22)}>
            {date}
          </Label>
        </View>
      )}
    </View>
  );
}

const SIDE = size(76, 120);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: size(8, 12), marginBottom: size(10, 16) },
  disc: { width: SIDE, height: SIDE, borderRadius: SIDE / 2, backgroundColor: Color.LIGHT_COLOR },
  date: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
