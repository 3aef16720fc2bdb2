import { StyleSheet, View } from 'react-native';
import { Icon, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import { openOutside } from '@/services/links';
import { useStore } from '@/store';
import { InfoHeading } from './InfoHeading';

const ABOUT =
  'Continuing Professional Development helps individuals regularly focus on how they can become a more competent and effective professional through training and learning activities. You can earn 4 points by filling in 10 consent forms.';

export function CpdPoints() {
  const count = useStore((state) => state.generalReducer.cpdCount) ?? 0;
  const infoUrl = useStore((state) => state.generalReducer.cpdInfoUrl);
  const buttons = [{ text: 'Learn More', onPress: () => void openOutside(infoUrl) }, { text: 'OK' }];

  return (
    <View style={styles.column}>
      <InfoHeading title="CPD Points Earned" info={ABOUT} buttons={buttons} />
      <View accessible role="group" aria-label={`${count} CPD points`} style={styles.points}>
        <Icon name="workspace-premium" color={Color.PRIMARY_SHOP} size={size(44, 64)} />
        <Label bolder color={Color.PRIMARY_SHOP} fontSize={size(40, 56)}>
          {count}
        </Label>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  points: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: size(6, 10) },
});
