import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/ui';
import { Color, joined, size, TOUCH_TARGET } from '@/constants';

type Props = {
  name: string;
  isFavourite: boolean;
  /** On a white disc, for a place over a picture. */
  hasDisc?: boolean;
  onPress: () => void;
};

/** The favourite button, in the top right corner of the view that holds it. */
export const Heart = ({ name, isFavourite, hasDisc, onPress }: Props) => (
  <IconButton
    name={isFavourite ? 'favorite' : 'favorite-border'}
    label={joined(' ', ...(isFavourite ? ['Remove', name, 'from favourites'] : ['Add', name, 'to favourites']))}
    color={Color.PRIMARY_SHOP}
    size={size(23, 34)}
    onPress={onPress}
    style={[styles.corner, hasDisc && styles.disc]}
  />
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: size(4, 10), right: size(6, 12), width: size(44, 58), height: size(44, 58) },
  disc: { borderRadius: TOUCH_TARGET, backgroundColor: Color.WHITE },
});
