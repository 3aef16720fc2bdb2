import { StyleSheet, View } from 'react-native';
import { Color, size } from '@/constants';
import { CpdPoints } from './CpdPoints';
import { CARD_RADIUS } from './look';
import { MilestoneRings } from './MilestoneRings';
import { TreatmentSales } from './TreatmentSales';

export const DashboardPanel = () => (
  <View style={styles.panel}>
    <View style={styles.figures}>
      <TreatmentSales />
      <CpdPoints />
    </View>
    <View style={styles.divider} />
    <MilestoneRings />
  </View>
);

const styles = StyleSheet.create({
  panel: { paddingBottom: size(12, 18), borderRadius: CARD_RADIUS, borderWidth: 1, borderColor: Color.DISABLE_COLOR },
  figures: { flexDirection: 'row', gap: size(16, 80), paddingHorizontal: size(14, 28), paddingBottom: size(12, 16) },
  divider: { height: 1, marginHorizontal: size(14, 28), backgroundColor: Color.DISABLE_COLOR },
});
