/*
 * Shows a row of round links to social networks from the list in the store. Each handle is looked
 * up in `NETWORKS` for a spoken name and a drawing, and a press hands the link to `openOutside`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { Label, Ripple } from '@/components/ui';
import { Color, size } from '@/constants';
import { openOutside } from '@/services/links';
import { useStore } from '@/store';

/** White drawings for a disc of 44 by 44. */
const NETWORKS: Record<string, { name: string; drawing: ReactNode } | undefined> = {
  facebook: { name: 'Facebook', drawing: <Path d="M21 33V17q0-5 5-5h1M16.5 21H26" strokeWidth={3} /> },
  instagram: {
    name: 'Instagram',
    drawing: (
      <>
        <Rect x={12} y={12} width={20} height={20} rx={6} />
        <Circle cx={22} cy={22} r={4.5} />
        <Circle cx={27.6} cy={16.4} r={0.3} />
      </>
    ),
  },
  youtube: {
    name: 'YouTube',
    drawing: (
      <>
        <Rect x={10} y={14} width={24} height={16} rx={5} />
        <Path d="M20 19v6l5-3z" fill={Color.WHITE} />
      </>
    ),
  },
};

export function SocialLinks() {
  const links = useStore((state) => state.generalReducer.socialLinks);
  // Covers a missing list and an empty one, so the heading does not stand there alone.
  if (!links?.length) return null;

  return (
    <View style={styles.block}>
      <Label color={Color.DARK_GREY} fontSize={size(15, 24)}>
        Connect with us:
      </Label>
      <View style={styles.row}>
        {links.map(({ social_handle, social_link }, index) => {
          // The match is exact: 'facebook' is found, 'Facebook' is not. An unknown handle gives
          // undefined, which React draws as nothing.
          const network = NETWORKS[social_handle];
          return (
            network && (
              <Ripple key={index} role="link" aria-label={network.name} onPress={() => void openOutside(social_link)}>
                <Svg width={DISC} height={DISC} viewBox="0 0 44 44">
                  <Circle cx={22} cy={22} r={22} fill={Color.PRIMARY} />
                  <G fill="none" stroke={Color.WHITE} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
                    {network.drawing}
                  </G>
                </Svg>
              </Ripple>
            )
          );
        })}
      </View>
    </View>
  );
}

/**
 * The size on screen. The view box stays 44 by 44, so the drawings scale with it. The component
 * reads this constant only when it renders, after the module has run, so it may stand below.
 */
const DISC = size(46, 68);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: size(10, 16), marginTop: size(8, 12) },
  row: { flexDirection: 'row', gap: size(16, 26) },
});
