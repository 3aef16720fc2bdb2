/*
 * Sets its children in a row on a white, rounded surface; a caller's `role` and `style` win over
 * the defaults, as they are applied later.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Color, Shadow, size } from '@/constants';

/** The white card of a row in a list. */
export const Card = ({ style, ...props }: ViewProps) => (
  <View role="listitem" {...props} style={[styles.card, style]} />
);

/**
 * Vertical margins do not collapse in React Native, so neighbouring cards stand twice
 * `marginVertical` apart.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: size(12, 20),
    marginVertical: size(6, 10),
    borderRadius: size(12, 18),
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.CARD,
  },
});
