import { StyleSheet, View } from 'react-native';
import { Icon, Label, Ripple, Toggle } from '@/components/ui';
import { Color, CommonStyle, Fonts, Shadow, size } from '@/constants';
import type { ClientGroupRecord } from '@/store/clients/types';

type Props = { group: ClientGroupRecord; onOpen: () => void; onSwitch: (isActive: boolean) => void };

export function GroupRow({ group, onOpen, onSwitch }: Props) {
  return (
    <View style={styles.card}>
      <Ripple onPress={onOpen} style={styles.content}>
        <GroupPicture side={size(46, 70)} />
        <View style={styles.texts}>
          <Label doubleLine color={Color.DARK_GREY} fontFamily={Fonts.SemiBold} fontSize={size(15, 24)}>
            {group.cl_grp_name}
          </Label>
          <Label color={Color.GREY} fontSize={size(13, 20)}>
            {`${String(group.participants_count || 0).padStart(2, '0')} Participants`}
          </Label>
        </View>
      </Ripple>
      <Toggle hidesLabel label={group.cl_grp_name} value={group.cl_grp_status === 'active'} onValueChange={onSwitch} />
    </View>
  );
}

export const GroupPicture = ({ side }: { side: number }) => (
  <View style={[CommonStyle.contentCenter, styles.picture, { width: side, height: side, borderRadius: side / 2 }]}>
    <Icon name="groups" size={side * 0.6} />
  </View>
);

const borderRadius = size(10, 16);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: size(12, 20),
    marginVertical: size(5, 8),
    paddingRight: size(14, 24),
    borderRadius,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.THIN,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 20),
    padding: size(12, 20),
    borderRadius,
  },
  texts: { flex: 1, gap: 3 },
  picture: { alignSelf: 'center', backgroundColor: Color.LIGHT_COLOR },
});
