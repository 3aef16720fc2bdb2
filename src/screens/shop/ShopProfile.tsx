/*
 * Shows a scrolling menu whose tiles each open one account or shop route when pressed.
 */
import { Screen, TileMenu } from '@/components/ui';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';

/**
 * The routes are opened without parameters, so a destination added here must cope with having
 * none. Each onPress wraps its call, or the route would open during render.
 */
export const ShopProfile = () => (
  <Screen scrolls>
    <TileMenu
      wide
      tiles={[
        { label: 'My Account', icon: 'person-outline', onPress: () => openRoute(Routes.PROFILE_SETTING) },
        { label: 'Favourites', icon: 'favorite-border', onPress: () => openRoute(Routes.PRODUCT_WISHLIST) },
        { label: 'Addresses', icon: 'place', onPress: () => openRoute(Routes.ADDRESSES) },
        { label: 'Orders', icon: 'local-shipping', onPress: () => openRoute(Routes.ORDER) },
        { label: 'Notifications', icon: 'notifications-none', onPress: () => openRoute(Routes.NOTIFICATIONS) },
      ]}
    />
  </Screen>
);
