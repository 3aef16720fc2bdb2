import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleImageView } from '@/components/ui';
import { Color, size } from '@/constants';

export const CLINIC_PICTURE: number = require('@/assets/images/clinic.png');
export const TREATMENT_PICTURE: number = require('@/assets/images/treatment.png');

export const Illustration = ({ picture }: { picture: number }) => (
  <CircleImageView source={picture} size={size(130, 180)} style={styles.picture} />
);

/** An illustration, and under it the grey panel that holds a list. */
export function ListPanel({ picture, children }: { picture: number; children: ReactNode }) {
  return (
    <>
      <View style={styles.top}>
        <Illustration picture={picture} />
      </View>
      <View style={styles.panel}>{children}</View>
    </>
  );
}

const RADIUS = size(28, 44);

const styles = StyleSheet.create({
  top: { paddingVertical: size(22, 40) },
  picture: { alignSelf: 'center' },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
});
