import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, size } from '@/constants';

/** The grey ground under the white rows. */
export const ListGround = ({ children }: { children: ReactNode }) => <View style={styles.ground}>{children}</View>;

/** One thing by which the list is narrowed. Empty text shows nothing. */
export const FilterLine = ({ text }: { text: string }) =>
  !!text && (
    <Label color={Color.GREY} fontSize={size(13, 20)}>
      {`- ${text.length > 15 ? `${text.slice(0, 15)}...` : text}`}
    </Label>
  );

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: Color.MODAL_BACK_COLOR } });
