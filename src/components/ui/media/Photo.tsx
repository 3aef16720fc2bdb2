import { useState } from 'react';
import { Image, type ImageProps, type ImageURISource, StyleSheet, View } from 'react-native';
import { Color, CommonStyle, size } from '@/constants';
import { Icon } from '../basics/Icon';

type Props = Pick<ImageProps, 'style' | 'resizeMode'> & {
  source: ImageURISource | number;
  /** What it shows, for screen readers. */
  label?: string;
};

/** An `Image` that leaves a sign, not a blank, when its picture cannot be loaded. */
export function Photo({ source, label, style, resizeMode }: Props) {
  const address = typeof source === 'number' ? source : source.uri;
  const [failed, setFailed] = useState<typeof address | null>(null);
  const naming = { accessible: !!label, 'aria-label': label };

  if (failed === address) {
    return (
      <View {...naming} role="img" testID="broken-picture" style={[style, CommonStyle.contentCenter, styles.broken]}>
        <Icon name="broken-image" color={Color.LIGHT_GREY} size={size(24, 36)} />
      </View>
    );
  }
  return (
    <Image
      {...naming}
      source={source}
      resizeMode={resizeMode}
      // Android then decodes a camera's picture at the size shown.
      resizeMethod="resize"
      onError={() => setFailed(address)}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ broken: { overflow: 'hidden', backgroundColor: Color.BACKGROUND_GREY } });
