import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, CommonStyle, IsDevice, Shadow, size, Tint } from '@/constants';
import { useIsHeld, useIsLoading } from '@/store';
import { Label } from '../basics/Label';
import { Shield } from './Shield';

/** The loading overlay of the view that holds it. */
export function ApiLoader({
  primaryColor = Color.PRIMARY,
  note,
  style,
}: {
  primaryColor?: string;
  note?: string;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <Shield role="status" aria-live="polite" style={[CommonStyle.contentCenter, styles.layer, style]}>
      <View style={styles.box}>
        <ActivityIndicator color={primaryColor} size={IsDevice() ? 'small' : 'large'} />
        <Label color={primaryColor} align="center" fontSize={size(14, 22)}>
          Please wait while we perform your request!
        </Label>
        {!!note && (
          <Label color={primaryColor} align="center" fontSize={size(14, 22)}>
            {note}
          </Label>
        )}
      </View>
    </Shield>
  );
}

/** The overlay of the requests that load. While the whole window is covered, it would show twice. */
export function RequestLoader() {
  const isHeld = useIsHeld();
  return useIsLoading() && !isHeld && <ApiLoader />;
}

const styles = StyleSheet.create({
  layer: { zIndex: 999, backgroundColor: Tint.LOADING },
  box: {
    gap: size(6, 10),
    padding: size(10, 18),
    paddingHorizontal: size(20, 32),
    borderRadius: 30,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.CARD,
  },
});
