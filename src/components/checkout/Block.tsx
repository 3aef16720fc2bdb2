/*
 * The shared building blocks of the checkout screens: the page column, the bordered card, the text
 * styles and the bar for buttons. They hold no state and only wrap their children or pass their
 * props on to `Label`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Label } from '@/components/ui';
import type { LabelProps } from '@/components/ui/basics/Label';
import { BannerColor, Color, CommonStyle, size } from '@/constants';

type Holder = { children: ReactNode };

/** The column of blocks in a `Screen` that scrolls. */
export const BlockPage = ({ children }: Holder) => <View style={styles.page}>{children}</View>;

/** A bordered card. `label` names it for screen readers. */
export const Block = ({ label, style, children }: Holder & { label?: string; style?: StyleProp<ViewStyle> }) => (
  <View role={label ? 'group' : undefined} aria-label={label} style={[styles.block, style]}>
    {children}
  </View>
);

/**
 * The props are spread last, so a caller's own colour or size wins over the ones set here. The
 * same holds for the two texts below.
 */
export const BlockHeading = (props: LabelProps) => (
  <Label role="heading" bolder color={Color.BLACK} fontSize={size(15, 24)} {...props} />
);

export const BlockText = (props: LabelProps) => <Label color={Color.DARK_GREY} fontSize={size(15, 23)} {...props} />;

export const RedNote = (props: LabelProps) => <Label color={BannerColor.error} fontSize={size(13, 20)} {...props} />;

/** The buttons that stay under the page, as the `footer` of a `Screen`. */
export const ButtonBar = ({ children }: Holder) => (
  <View style={styles.bar}>
    <View style={CommonStyle.column}>{children}</View>
  </View>
);

/**
 * `flexGrow` lets a short page fill the height of its scroll view, while a long one can still grow
 * past it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: size(12, 20), padding: size(14, 32) },
  block: {
    gap: size(10, 16),
    padding: size(14, 24),
    borderWidth: 1,
    borderColor: Color.DISABLE_COLOR,
    borderRadius: size(12, 18),
    backgroundColor: Color.WHITE,
  },
  bar: {
    paddingVertical: size(12, 20),
    borderTopWidth: 1,
    borderColor: Color.DISABLE_COLOR,
    backgroundColor: Color.WHITE,
  },
});
