import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Icon, Photo } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

/** The picture of a product or a category, cropped to fill; a sign of the shop where there is none. */
export function ShopPicture({ uri, style }: { uri?: string | null; style: StyleProp<ImageStyle> }) {
  if (uri) return <Photo source={{ uri }} style={[styles.ground, style]} />;
  return (
    <View style={[CommonStyle.contentCenter, styles.ground, style]}>
      <Icon name="local-pharmacy" color={Color.PRIMARY_LIGHT1} size={size(44, 70)} />
    </View>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: Color.BACKGROUND_GREY } });
