/*
 * Draws a group as a card with two separate touch areas: the picture and texts open it, and the
 * toggle switches it on or off. The toggle takes its value from the record, so a change has to
 * come back through `group`.
 */
import { StyleSheet, View } from 'react-native';
import { Card, CARD_RADIUS, Icon, Label, Ripple, Toggle } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';
import type { ClientGroupRecord } from '@/store/clients/types';

type Props = { group: ClientGroupRecord; onOpen: () => void; onSwitch: (isActive: boolean) => void };

/**
 * The count is padded to two digits: 3 gives "03 Participants", 120 stays as it is, and 0 or a
 * missing count gives "00".
 */
export function GroupRow({ group, onOpen, onSwitch }: Props) {
  return (
    <Card style={styles.card}>
      <Ripple onPress={onOpen} style={styles.content}>
        <GroupPicture side={size(46, 70)} />
        <View style={styles.texts}>
          <Label doubleLine bolder color={Color.DARK_GREY} fontSize={size(16, 24)}>
            {group.cl_grp_name}
          </Label>
          <Label color={Color.GREY} fontSize={size(13, 20)}>
            {`${String(group.participants_count || 0).padStart(2, '0')} Participants`}
          </Label>
        </View>
      </Ripple>
      <Toggle hidesLabel label={group.cl_grp_name} value={group.cl_grp_status === 'active'} onValueChange={onSwitch} />
    </Card>
  );
}

/**
 * Half the side as radius makes a circle. A side of 70 gives a radius of 35 and an icon of 42.
 */
export const GroupPicture = ({ side }: { side: number }) => (
  <View style={[CommonStyle.contentCenter, styles.picture, { width: side, height: side, borderRadius: side / 2 }]}>
    <Icon name="groups" size={side * 0.6} />
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingRight: size(14, 24) },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 20),
    padding: size(12, 20),
    borderRadius: CARD_RADIUS,
  },
  texts: { flex: 1, gap: 3 },
  picture: { alignSelf: 'center', backgroundColor: Color.LIGHT_COLOR },
});
