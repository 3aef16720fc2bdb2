import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Label } from '@/components/ui';
import { Color, size } from '@/constants';
import type { Prescription, SectionProps } from '../prescriptionValues';

/** Shows the text of one of `departures.ts` for as long as there is one. */
export function Departure({ form, of }: SectionProps & { of: (values: Prescription) => string }) {
  const text = useSyncExternalStore(form.values.subscribe, () => of(form.read()));
  if (!text) return null;
  return (
    <View role="alert" style={styles.box}>
      <Icon name="warning-amber" color={Color.ERROR} size={size(22, 32)} />
      <Label color={Color.DARK_GREY} fontSize={size(14, 22)} style={styles.text}>
        {text}
      </Label>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10, 16),
    padding: size(12, 20),
    borderWidth: 1,
    borderColor: Color.ERROR,
    borderRadius: size(12, 18),
  },
  text: { flex: 1 },
});
