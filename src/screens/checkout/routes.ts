import { Color, type Id } from '@/constants';
import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import type { AddressType, UserAddressRecord } from '@/store/checkout/addressTypes';
import { Addresses } from './addresses/Addresses';
import { AddressList } from './addresses/AddressList';
import { SavedAddresses } from './addresses/SavedAddresses';
import { Cart } from './basket/Cart';
import { ShopCart } from './basket/ShopCart';
import { Checkout } from './Checkout';
import { Notifications } from './Notifications';
import { Order } from './orders/Order';
import { OrderDetail } from './orders/OrderDetail';

declare module '@/navigation/types' {
  interface RouteParams {
    AddressList: { isBilling?: boolean };
    Order: { isRetail?: boolean };
    OrderDetail: { elementId: Id };
    /** Set by the checkout: the order that is now to be paid. */
    Cart: { paymentUrl?: string; orderId?: Id; withAddCard?: boolean };
    /** `selectedItems` are the ids of the sellers to buy from. */
    Checkout: { itemType?: string; selectedItems?: Id[] };
    SavedAddresses: {
      selectedAddressId: Id;
      addressType: AddressType;
      onGoBack?: (address: UserAddressRecord) => void;
    };
  }
}

export const checkoutRoutes: RouteTable = {
  Addresses: { screen: () => Addresses, header: backHeader('Addresses') },
  AddressList: { screen: () => AddressList, header: backHeader('Addresses') },
  Order: { screen: () => Order, header: ({ isRetail }) => backHeader(isRetail ? 'Retail Orders' : 'Orders') },
  OrderDetail: { screen: () => OrderDetail, header: backHeader('Order') },
  Cart: { screen: () => Cart, header: backHeader('Basket', { backgroundColor: Color.PRIMARY }) },
  Notifications: {
    screen: () => Notifications,
    header: backHeader('Notifications', { backgroundColor: Color.PRIMARY }),
  },
  Checkout: { screen: () => Checkout, header: backHeader('Checkout') },
  SavedAddresses: { screen: () => SavedAddresses, header: backHeader('Addresses') },
  ShopCart: { screen: () => ShopCart, header: backHeader('Shop Basket') },
};
