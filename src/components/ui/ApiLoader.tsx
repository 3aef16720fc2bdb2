/*
 * Lays a tinted layer with a spinner and a fixed waiting text over its parent. It has no flag for
 * being visible: rendering it starts the blocking, and removing it is how the owner ends it.
 */
import { useLayoutEffect, useRef } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, CommonStyle, IsDevice, Shadow, size, Tint } from '@/constants';
import { holdKeysUnder } from '@/platform/holdKeys';
import { Label } from './Label';

/** Covers the view that holds it, and keeps taps and keys from what lies under it. */
export function ApiLoader({
  primaryColor = Color.PRIMARY,
  style,
}: {
  primaryColor?: string;
  style?: StyleProp<ViewStyle>;
}) {
  const cover = useRef<View>(null);
  // A layout effect runs when the ref is already set but before the screen is painted, so the keys
  // are held by the time the cover shows. What `holdKeysUnder` returns serves as the cleanup on
  // unmounting.
  useLayoutEffect(() => holdKeysUnder(cover.current), []);

  return (
    <View
      ref={cover}
      role="status"
      aria-live="polite"
      style={[StyleSheet.absoluteFill, CommonStyle.contentCenter, styles.layer, style]}
    >
      <View style={styles.box}>
        <ActivityIndicator color={primaryColor} size={IsDevice() ? 'small' : 'large'} />
        <Label color={primaryColor} align="center" fontSize={size(14, 22)}>
          Please wait while we perform your request!
        </Label>
      </View>
    </View>
  );
}

/**
 * The high `zIndex` keeps the layer above siblings that are rendered after it.
 */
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
