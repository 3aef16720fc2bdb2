/*
 * Draws the panel of search suggestions, sorted into titled groups. It keeps no state of its own:
 * the rows come from the search box it is given, and a tapped row goes back through `onPick`. When
 * the text is long enough to ask about but there is no row to show, a message takes the place of
 * the groups.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { TAB_BAR_ROOM } from '@/components/shop';
import { Icon, type IconName, Label, Ripple } from '@/components/ui';
import { Color, size } from '@/constants';
import { useIsLoading } from '@/store';
import type { ShopSearchSuggestion } from '@/store/shop/types';
import type { SearchBox } from './useSearchBox';

/**
 * The order here is the order on the screen. Both category types share one group, and a suggestion
 * whose type is in none of these lists is not shown.
 */
const SECTIONS: { title: string; icon: IconName; types: ShopSearchSuggestion['type'][] }[] = [
  { title: 'Categories', icon: 'grid-view', types: ['category', 'main-category'] },
  { title: 'Products', icon: 'search', types: ['product'] },
  { title: 'Sellers', icon: 'storefront', types: ['seller'] },
];

type Props = { search: SearchBox; onPick: (suggestion: ShopSearchSuggestion) => void };

export function Suggestions({ search, onPick }: Props) {
  const isLoading = useIsLoading();
  // Rows keep the order they arrived in. Groups without rows are dropped, so no title stands
  // alone: two products and a seller give two groups, Products with two rows and Sellers with one.
  const sections = SECTIONS.map((section) => ({
    ...section,
    rows: search.suggestions.filter(({ type }) => section.types.includes(type)),
  })).filter(({ rows }) => rows.length > 0);

  // The panel fills its parent, so it has to be placed inside the area it should cover, after the
  // content. "handled" lets a tap reach a row while the keyboard is up; by default that first tap
  // would just close the keyboard.
  return (
    <View style={[StyleSheet.absoluteFill, styles.panel]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {sections.map(({ title, icon, rows }) => (
          <View key={title} role="group" aria-label={title}>
            <Label role="heading" bolder color={Color.PRIMARY_SHOP} fontSize={size(16, 25)} style={styles.title}>
              {title}
            </Label>
            {rows.map((row, index) => (
              <Ripple key={index} onPress={() => onPick(row)} style={styles.row}>
                <Icon name={icon} color={Color.LIGHT_GREY} size={size(20, 30)} />
                <Label color={Color.DARK_GREY} fontSize={size(15, 24)} style={styles.name}>
                  {row.label}
                </Label>
              </Ripple>
            ))}
          </View>
        ))}
        {search.isAsking && sections.length === 0 && (
          <Label align="center" color={Color.GREY} fontSize={size(16, 25)} mt={size(48, 80)}>
            No matching product found!
          </Label>
        )}
      </ScrollView>
      {/* Not the loading overlay, which would keep the next keys from the field. */}
      {isLoading && <ActivityIndicator color={Color.PRIMARY_SHOP} style={styles.spinner} />}
    </View>
  );
}

const SIDE = size(18, 32);

/**
 * `flex: 1` on the name gives it the width left beside the icon, so a long label wraps inside the
 * row.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: Color.BG_COLOR },
  content: { paddingBottom: TAB_BAR_ROOM },
  title: { paddingHorizontal: SIDE, paddingTop: size(14, 22), paddingBottom: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12, 18),
    paddingHorizontal: SIDE,
    paddingVertical: size(13, 18),
    borderBottomWidth: 1,
    borderColor: Color.BORDER_LIGHT_COLOR,
  },
  name: { flex: 1 },
  spinner: { position: 'absolute', top: size(14, 22), right: SIDE },
});
