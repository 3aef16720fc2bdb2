import { type MenuTile, Screen, TileMenu } from '@/components/ui';
import { USER_TYPE } from '@/constants';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import { Actions, dispatch, unseen, useStore, useUser } from '@/store';
import { hasRole } from '@/store/accounts/user';

export function ShopCart() {
  const user = useUser();
  const cartCount = useStore((state) => state.cartReducer.cartCount);
  const counts = useStore((state) => state.prescriberReducer.prescriberNotificationData);
  const onlyShops = hasRole(user, USER_TYPE.USER) && !hasRole(user, USER_TYPE.NON_PRESCRIBER, USER_TYPE.PRESCRIBER);

  const shop: MenuTile = {
    label: 'Non-prescription Basket',
    icon: 'shopping-basket',
    badge: cartCount,
    onPress: () => openRoute(Routes.CART),
  };
  const prescriptions: MenuTile = {
    label: 'Prescription Basket',
    icon: 'receipt-long',
    badge: counts?.pendingPrescriptionPaymentsCount ?? 0,
    onPress: () => openRoute(Routes.PRESCRIPTION_CART),
  };

  // The baskets open without their badges.
  function loadCounts() {
    dispatch(unseen(Actions.cartCountWatcher({})));
    if (!onlyShops) dispatch(unseen(Actions.prescriptionDashboardDataWatcher({})));
  }

  return (
    <Screen scrolls load={loadCounts} showsLoader={false}>
      <TileMenu wide tiles={onlyShops ? [shop] : [shop, prescriptions]} />
    </Screen>
  );
}
