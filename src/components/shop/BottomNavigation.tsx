/*
 * Draws the shop's floating tab bar and gives screens what they need around it: the room to leave
 * under their content, hiding on scroll and a request for the basket count. A screen reports its
 * scroll offsets to `useTabBarHiding` and hands the resulting `isHidden` to the bar, which then
 * slides down. The count travels through the store: gaining focus dispatches the request, and the
 * badge shows whatever `cartCount` holds.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon, Label, Ripple } from '@/components/ui';
import { Color, CommonStyle, Shadow, size } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, useStore } from '@/store';

/**
 * The order here is the order on screen. `as const` keeps the names literal, since the type of
 * `activeTab` is derived from them; "cart" is also what the bar looks for to place the badge.
 */
const TABS = [
  { tab: 'home', label: 'Home', icon: 'storefront', route: Routes.PRODUCT },
  { tab: 'categories', label: 'Categories', icon: 'grid-view', route: Routes.SHOP_CATEGORY },
  { tab: 'prescription', label: 'Prescription', icon: 'receipt-long', route: Routes.SHOP_PRESCRIPTION },
  { tab: 'cart', label: 'Basket', icon: 'shopping-basket', route: Routes.SHOP_CART },
  { tab: 'profile', label: 'Profile', icon: 'person-outline', route: Routes.SHOP_PROFILE },
] as const;

const HEIGHT = size(62, 100);
const CLEARANCE = size(20, 40);

/** What the bar covers of its screen: leave as much room under the content. */
export const TAB_BAR_ROOM = HEIGHT + CLEARANCE + size(12, 20);

/**
 * `void` drops what `dispatch` returns, so a caller cannot wait for the count; it has to read it
 * from the store.
 */
export const askBasketCount = () => void dispatch(Actions.cartCountWatcher({}));

/** For a bar that gives way while the content scrolls down. Tell `onScroll` each new offset. */
export function useTabBarHiding() {
  const [isHidden, setHidden] = useState(false);
  // A ref, because remembering an offset should not cause a render on each scroll event.
  const lastOffset = useRef(0);
  function onScroll(offset: number) {
    // Going from 0 to 40 hides the bar, and from 40 back to 30 shows it. A repeated offset changes
    // nothing, so an event without movement does not bring the bar back. At 0 or below it is
    // shown, even while a bounce from -50 to -20 counts upwards.
    if (offset !== lastOffset.current) setHidden(offset > 0 && offset > lastOffset.current);
    // Comes last, as the comparison above needs the previous offset.
    lastOffset.current = offset;
  }
  return { isHidden, onScroll };
}

/**
 * Without `activeTab` no tab is marked.
 */
type Props = { activeTab?: (typeof TABS)[number]['tab']; isHidden?: boolean };

/** The shop's tab bar, as the `footer` of a `Screen`. It keeps its basket badge current. */
export function BottomNavigation({ activeTab, isHidden }: Props) {
  const count = useStore((state) => state.cartReducer.cartCount);
  const isFocused = useIsFocused();
  // Asks on mounting with focus and again whenever focus returns, because a screen can stay
  // mounted while another one changes the basket. Losing focus runs the effect too, but asks for
  // nothing.
  useEffect(() => {
    if (isFocused) askBasketCount();
  }, [isFocused]);

  // The bar stays mounted while hidden and only moves down, over half a second; `overflow` on the
  // holder cuts off what leaves it.
  const slide = {
    transform: [{ translateY: isHidden ? 255 : 0 }],
    transitionProperty: 'transform',
    transitionDuration: 500,
  } as const;
  // An `aria-label` replaces the text inside a tab for screen readers, so the basket's label has
  // to include the count itself.
  return (
    <View style={styles.holder}>
      <Animated.View role="tablist" style={[styles.bar, slide]}>
        {TABS.map(({ tab, label, icon, route }) => (
          <Ripple
            key={tab}
            role="tab"
            aria-label={tab === 'cart' ? `${label}, ${count}` : label}
            aria-selected={tab === activeTab}
            onPress={() => openRoute(route)}
            style={styles.tab}
          >
            <View>
              <Icon name={icon} color={Color.PRIMARY_SHOP} size={size(26, 48)} />
              {tab === 'cart' && <Badge count={count} />}
            </View>
            <Label singleLine color={Color.PRIMARY_SHOP} fontSize={size(11, 19)}>
              {label}
            </Label>
            <View style={[styles.dot, tab === activeTab && styles.marked]} />
          </Ripple>
        ))}
      </Animated.View>
    </View>
  );
}

const Badge = ({ count }: { count: number }) => (
  <View style={[CommonStyle.contentCenter, styles.badge]}>
    <Label bolder color={Color.PRIMARY_SHOP} fontSize={size(11, 19)}>
      {count}
    </Label>
  </View>
);

/**
 * Also the top padding of a tab, to balance the dot under the label. Each tab has its dot and only
 * the active one is coloured, so nothing shifts when the mark moves.
 */
const DOT = size(6, 10);
/**
 * Used as a minimum width, so a longer count widens the badge instead of being squeezed.
 */
const BADGE = size(19, 34);

/**
 * With `box-none` the holder itself takes no touches: content beside and above the bar can still
 * be pressed, while the tabs work as usual.
 */
const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: TAB_BAR_ROOM,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '96%',
    height: HEIGHT,
    marginBottom: CLEARANCE,
    paddingHorizontal: size(8, 24),
    borderRadius: HEIGHT / 2,
    backgroundColor: Color.TAB_BAR,
    boxShadow: Shadow.CARD,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 1, paddingTop: DOT, borderRadius: size(12, 20) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  marked: { backgroundColor: Color.PRIMARY_SHOP },
  badge: {
    position: 'absolute',
    top: -BADGE / 4,
    left: '70%',
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 3,
    borderRadius: BADGE / 2,
    backgroundColor: Color.WHITE,
    boxShadow: Shadow.THIN,
  },
});
