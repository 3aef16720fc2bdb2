import { type ImageProps, StyleSheet, View } from 'react-native';
import { Icon, Photo } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';

type Props = Pick<ImageProps, 'style' | 'resizeMode'> & { uri?: string | null };

/** A provider's picture, or a placeholder while there is none. */
export const ProviderLogo = ({ uri, style, resizeMode = 'stretch' }: Props) =>
  uri ? (
    <Photo source={{ uri }} resizeMode={resizeMode} style={style} />
  ) : (
    <View style={[style, CommonStyle.contentCenter, styles.placeholder]}>
      <Icon name="image" color={Color.BORDER_NEW} size={size(40, 60)} />
    </View>
  );

const styles = StyleSheet.create({ placeholder: { backgroundColor: Color.BACKGROUND_GREY } });
