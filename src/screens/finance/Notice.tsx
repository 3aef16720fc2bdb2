/*
 * Frames its children in a bordered, rounded panel, and offers matching text props for the labels
 * inside.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, size } from '@/constants';

/** The look of the `Label`s in a notice. */
export const NOTICE_TEXT = { align: 'center', color: Color.DARK_GREY, fontSize: size(14, 22) } as const;

/**
 * The caller's style comes after the frame's, so it overrides single values such as the padding
 * and keeps the rest.
 */
export const Notice = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.frame, style]}>{children}</View>
);

const styles = StyleSheet.create({
  frame: {
    gap: size(8, 12),
    padding: size(14, 22),
    borderWidth: 1,
    borderColor: Color.PRIMARY_LIGHT1,
    borderRadius: size(12, 18),
    backgroundColor: Color.MODAL_BACK_COLOR,
  },
});
