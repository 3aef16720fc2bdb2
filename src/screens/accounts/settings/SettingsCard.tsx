/*
 * Draws a titled white card around its rows and holds the styles that the settings screens share
 * for page, card and row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/ui';
import { Color, Shadow, size } from '@/constants';

/** A titled group of rows. Each row takes the style `cardStyles.row`. */
export const SettingsCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="group" aria-label={title} style={cardStyles.card}>
    <Label role="heading" bolder fontSize={size(17, 28)} style={cardStyles.title}>
      {title}
    </Label>
    {children}
  </View>
);

/**
 * A row has its line on top, which parts the first row from the title and leaves none under the
 * last. The hidden overflow clips the rows to the rounded corners.
 */
export const cardStyles = StyleSheet.create({
  page: { gap: size(14, 24), padding: size(15, 30), paddingBottom: size(24, 40) },
  card: { overflow: 'hidden', borderRadius: 10, backgroundColor: Color.WHITE, boxShadow: Shadow.CARD },
  title: { paddingHorizontal: size(16, 26), paddingVertical: size(14, 22) },
  row: {
    minHeight: size(48, 72),
    paddingHorizontal: size(16, 26),
    paddingVertical: 6,
    borderTopWidth: 1,
    borderColor: Color.WHITE_GREY,
  },
});
