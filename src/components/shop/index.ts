export { askBasketCount, BottomNavigation, TAB_BAR_ROOM, useTabBarHiding } from './BottomNavigation';
export { QuantityStepper } from './QuantityStepper';
export { ShopPicture } from './ShopPicture';
