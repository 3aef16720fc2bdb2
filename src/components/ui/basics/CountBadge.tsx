import { StyleSheet, View } from 'react-native';
import { byWidth, Color, CommonStyle } from '@/constants';
import { Label } from './Label';

/** A count on the top right corner of the view that holds it. Its button's name tells the count to screen readers. */
export const CountBadge = ({ count }: { count: number | string }) => (
  <View aria-hidden style={[CommonStyle.contentCenter, styles.badge]}>
    <Label bolder color={Color.WHITE} fontSize={byWidth(11, 15)}>
      {count}
    </Label>
  </View>
);

const SIZE = byWidth(22, 30);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -5,
    right: -5,
    minWidth: SIZE,
    height: SIZE,
    paddingHorizontal: 4,
    borderRadius: SIZE / 2,
    backgroundColor: Color.PRIMARY,
    pointerEvents: 'none',
  },
});
