import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Block, BlockText } from '@/components/checkout';
import { Icon, type IconName, Photo, Ripple } from '@/components/ui';
import { Color, size, TOUCH_TARGET } from '@/constants';
import type { PrescriptionCartEntry } from '@/store/pharmacyOrders/types';

type Props = {
  entry: PrescriptionCartEntry;
  logo?: string | null;
  onView: () => void;
  onArchive: () => void;
  /** The rows of its parts. */
  children: ReactNode;
};

export function PrescriptionCard({ entry, logo, onView, onArchive, children }: Props) {
  const number = /#(.*)/.exec(entry.readable_id)?.[1] ?? '';
  return (
    <Block label={`Prescription ${number}`} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.fill}>
          <BlockText color={Color.WHITE} fontSize={size(12, 18)}>
            PRESCRIPTION #
          </BlockText>
          <BlockText bolder color={Color.WHITE} fontSize={size(19, 28)} style={styles.number}>
            {number}
          </BlockText>
        </View>
        <HeadButton icon="visibility" text="View" onPress={onView} />
        <HeadButton icon="archive" text="ARCHIVE" onPress={onArchive} />
      </View>
      <View style={styles.people}>
        <View style={styles.fill}>
          <BlockText>{`Prescriber : ${entry.prescriber_ame ?? ''}`}</BlockText>
          <BlockText>{`Patient : ${entry.patient_name ?? ''}`}</BlockText>
        </View>
        {!!logo && <Photo source={{ uri: logo }} resizeMode="contain" label="Pharmacy logo" style={styles.logo} />}
      </View>
      {children}
    </Block>
  );
}

const HeadButton = ({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) => (
  <Ripple onPress={onPress} style={styles.button}>
    <View style={styles.circle}>
      <Icon name={icon} color={Color.PRIMARY_SHOP} size={size(18, 26)} />
    </View>
    <BlockText color={Color.WHITE} fontSize={size(11, 16)}>
      {text}
    </BlockText>
  </Ripple>
);

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0, overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8, 20),
    paddingVertical: size(8, 14),
    paddingHorizontal: size(14, 24),
    backgroundColor: Color.PRIMARY_SHOP,
  },
  fill: { flex: 1, gap: 2 },
  number: { textDecorationLine: 'underline' },
  button: { minWidth: TOUCH_TARGET, alignItems: 'center', gap: 2 },
  circle: { padding: size(6, 9), borderRadius: 30, backgroundColor: Color.WHITE },
  people: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: size(14, 24) },
  logo: { width: size(84, 132), height: size(64, 100), borderRadius: size(8, 12) },
});
