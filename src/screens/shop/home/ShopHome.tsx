/*
 * Loads the shop's front page and shows it under a search frame, or shows a closed notice where
 * the user's country has no shop. The home state drives the view: undefined while nothing has
 * arrived, null after a failure, and an object once loaded. The same load serves the screen and
 * the retry button.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomNavigation, useTabBarHiding } from '@/components/shop';
import { CountryGate } from '@/components/accounts/CountryGate';
import { IconButton, Label, LoadFailed, Logo, Ripple, Screen } from '@/components/ui';
import { CommonStyle, type Id, sameId, size } from '@/constants';
import { useParams } from '@/navigation/hooks';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { wasAbandoned } from '@/services/envelope';
import { Actions, dispatch, useUser } from '@/store';
import { countryAllows } from '@/store/accounts/user';
import type { ShopHomeData } from '@/store/shop/types';
import { SearchFrame } from '../search/SearchFrame';
import { useSearchBox } from '../search/useSearchBox';
import { Shelves } from './Shelves';

const leaveShop = () => openRoute(Routes.HOME);

export function ShopHome() {
  const { orderId } = useParams(Routes.PRODUCT);
  const isShopOpen = countryAllows(useUser(), 'shop');
  const search = useSearchBox();
  const tabBar = useTabBarHiding();
  /** Null when it could not be loaded. */
  const [home, setHome] = useState<ShopHomeData | null>();
  // The last order id already sent on to the orders route. It is a ref because changing it needs
  // no new render.
  const shownOrderId = useRef<Id>(undefined);

  // A new orderId opens the orders route and skips the home request for that call. A later load
  // with the same id, say 7 again, passes on to the request. That request goes out for undefined
  // and null alike, so a retry works, while an empty reply is stored as an object and is not
  // fetched again.
  function load() {
    if (orderId && !sameId(orderId, shownOrderId.current)) {
      shownOrderId.current = orderId;
      openRoute(Routes.ORDER);
    } else if (isShopOpen && !home) {
      dispatch(
        Actions.shopHomeWatcher(
          {},
          (reply) => setHome(reply.data ?? {}),
          (failure) => wasAbandoned(failure) || setHome(null),
        ),
      );
    }
  }

  // This exit comes after the hooks, which must run in the same order on each render. It still
  // passes load, so an orderId is followed here too, though the home request is skipped.
  if (!isShopOpen) {
    return (
      <Screen load={load}>
        <View style={styles.closedBar}>
          <IconButton name="home" label="Leave the shop" size={size(26, 40)} onPress={leaveShop} />
          <Label role="heading" bolder fontSize={size(18, 30)}>
            Home
          </Label>
        </View>
        <CountryGate feature="shop" />
      </Screen>
    );
  }

  return (
    <Screen
      load={load}
      showsLoader={!search.isOpen}
      footer={<BottomNavigation activeTab="home" isHidden={tabBar.isHidden} />}
    >
      <SearchFrame
        search={search}
        placeholder="Search anything in shop"
        button={
          <Ripple aria-label="Leave the shop" onPress={leaveShop} style={[CommonStyle.contentCenter, styles.logo]}>
            <Logo size={size(34, 52)} />
          </Ripple>
        }
      >
        {home && <Shelves home={home} onScroll={tabBar.onScroll} />}
        {home === null && <LoadFailed onRetry={load} />}
      </SearchFrame>
    </Screen>
  );
}

/**
 * Half of this equal width and height is the corner radius, which makes the logo button a circle:
 * 44 gives 22.
 */
const LOGO = size(44, 62);

const styles = StyleSheet.create({
  closedBar: { flexDirection: 'row', alignItems: 'center', gap: size(4, 12), padding: size(8, 16) },
  logo: { width: LOGO, height: LOGO, borderRadius: LOGO / 2 },
});
