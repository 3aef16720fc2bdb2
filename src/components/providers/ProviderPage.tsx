/*
 * Lays out a screen that scrolls an optional banner, the logo with the name, the description and
 * any extra content together, while the children stay in a foot outside the scroll view. It
 * fetches nothing and keeps no state: the loader and the freshness flag in `detail` go straight on
 * to `Screen`, and the rest is drawn from the props.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Label, Screen } from '@/components/ui';
import { Color, CommonStyle, size } from '@/constants';
import { ProviderLogo } from './ProviderLogo';

type Props = {
  /** What `useDetail` gives. */
  detail: { load: () => void; isFresh: boolean };
  /**
   * Its absence changes the head too: the row with the logo then gets the tab bar colour and
   * padding on all sides.
   */
  banner?: ReactNode;
  logo?: string | null;
  /** Stands beside the logo. */
  name?: string | null;
  /**
   * The label is rendered even for null, so its padding stays between the head and `below`.
   */
  description?: string | null;
  /** Scrolls with the description, under it. */
  below?: ReactNode;
  showsLoader?: boolean;
  /** Stays under the description: mostly one `FormButton`. */
  children: ReactNode;
};

/** A whole screen about one provider. */
export function ProviderPage({ detail, banner, logo, name, description, below, showsLoader, children }: Props) {
  // `!!name` matters for an empty name: React Native does not accept a bare string inside a
  // `View`, but it skips `false`.
  return (
    <Screen load={detail.load} isFresh={detail.isFresh} showsLoader={showsLoader}>
      <ScrollView>
        {banner}
        <View style={[styles.head, !banner && styles.tinted]}>
          <ProviderLogo uri={logo} resizeMode="contain" style={styles.logo} />
          {!!name && (
            <Label bolder color={Color.BLACK} fontSize={size(22, 34)} style={styles.name}>
              {name}
            </Label>
          )}
        </View>
        <Label color={Color.DARK_GREY} fontSize={size(16, 25)} style={styles.description}>
          {description}
        </Label>
        {below}
      </ScrollView>
      <View style={[CommonStyle.column, styles.foot]}>{children}</View>
    </Screen>
  );
}

const PADDING = size(24, 48);

/**
 * Where `head` and `tinted` meet, the more specific `paddingTop` wins over `padding`; both are
 * `PADDING`, so the logo keeps its distance from the top.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(16, 28),
    paddingTop: PADDING,
  },
  tinted: { padding: PADDING, backgroundColor: Color.TAB_BAR },
  logo: { width: size(100, 160), height: size(100, 160), borderRadius: size(12, 18) },
  name: { flexShrink: 1 },
  description: { padding: PADDING, lineHeight: Math.round(size(24, 38)) },
  foot: { gap: size(12, 20), paddingTop: size(12, 20), paddingBottom: PADDING },
});
