import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { holdKeysUnder } from '@/platform/holdKeys';

/** Covers the view that holds it, and keeps taps and keys from what lies under it. */
export function Shield({ style, ...view }: ViewProps) {
  const cover = useRef<View>(null);
  useLayoutEffect(() => holdKeysUnder(cover.current), []);
  return <View ref={cover} collapsable={false} style={[StyleSheet.absoluteFill, style]} {...view} />;
}
