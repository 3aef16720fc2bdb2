import { StyleSheet, View } from 'react-native';
import { ProgressRing } from '@/components/ui';
import { byWidth, Dimension, joined, known, size } from '@/constants';
import { useCurrency, useStore } from '@/store';
import { InfoHeading } from './InfoHeading';

const RINGS = [
  { key: 'treatment-sales', title: 'Treatment Sales', info: 'Visual overview of your treatment sales.', isMoney: true },
  {
    key: 'filled-consent-forms',
    title: 'Consent Forms',
    info: 'Track your filled consent forms for earning CPD points. 10 consent forms = 4 CPD points.',
    isMoney: false,
  },
  { key: 'shop-purchase', title: 'Purchase History', info: 'Visual overview of your purchase history.', isMoney: true },
] as const;

// Three must fit side by side on the narrowest phone too.
const RING_SIZE = Math.min(byWidth(100, 130), Dimension.relativeWidth(28));

export function MilestoneRings() {
  const milestones = useStore((state) => state.generalReducer.milestonesData);
  const currency = useCurrency();

  return (
    <View style={styles.row}>
      {RINGS.map(({ key, title, info, isMoney }) => {
        const milestone = milestones?.[key];
        const signed = (count: string | number | null) => joined('', isMoney && known`${count}` && currency, count);
        return (
          <View key={key} style={styles.column}>
            <InfoHeading title={title} info={info} fontSize={size(11.5, 19)} />
            <ProgressRing
              label={title}
              size={RING_SIZE}
              current={milestone?.current_count}
              goal={milestone?.next_milestone}
              text={
                milestone &&
                joined(' / ', signed(milestone.current_count_string), signed(milestone.next_milestone_string))
              }
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 4 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
});
