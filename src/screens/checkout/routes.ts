import { Color } from '@/constants';
import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { Notifications } from './Notifications';

declare module '@/navigation/types' {
  interface RouteParams {
    AddressList: { isBilling?: boolean };
    Order: { isRetail?: boolean };
  }
}

export const checkoutRoutes: RouteTable = {
  Addresses: { header: backHeader('Addresses') },
  AddressList: { header: backHeader('Addresses') },
  Order: { header: ({ isRetail }) => backHeader(isRetail ? 'Retail Orders' : 'Orders') },
  OrderDetail: { header: backHeader('Order') },
  Cart: { header: backHeader('Basket', { backgroundColor: Color.PRIMARY }) },
  Notifications: {
    screen: () => Notifications,
    header: backHeader('Notifications', { backgroundColor: Color.PRIMARY }),
  },
  Checkout: { header: backHeader('Checkout') },
  SavedAddresses: { header: backHeader('Addresses') },
  ShopCart: { header: backHeader('Shop Basket') },
};
