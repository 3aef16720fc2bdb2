import { StyleSheet, View, type ViewProps } from 'react-native';
import { Color, Shadow, size } from '@/constants';

export const CARD_RADIUS = size(12, 18);

/** The `contentStyle` of a list of cards: as much room at its ends as between two. */
export const CARD_LIST = { paddingVertical: size(6, 10) };

/** The white card of a row in a list. */
export const Card = ({ style, ...props }: ViewProps) => (
  <View role="listitem" {...props} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: size(12, 20),
    marginVertical: size(6, 10),
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.CARD,
  },
});
