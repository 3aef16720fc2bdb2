import type { Id } from '@/constants';
import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { PrescriptionCart } from './basket/PrescriptionCart';
import { PrescriptionOrder } from './orders/PrescriptionOrder';
import { PrescriptionOrderDetail } from './orders/PrescriptionOrderDetail';
import { ProfilePrescriptionOrders } from './orders/ProfilePrescriptionOrders';
import { PrescriptionCheckout, type PrescriptionCheckoutRouteParams } from './PrescriptionCheckout';

declare module '@/navigation/types' {
  interface RouteParams {
    PrescriptionCheckout: PrescriptionCheckoutRouteParams;
    PrescriptionOrder: { isPharmacy?: boolean };
    PrescriptionOrderDetail: { elementId: Id };
  }
}

export const pharmacyOrdersRoutes: RouteTable = {
  PrescriptionCart: { screen: () => PrescriptionCart, header: backHeader('Prescription Basket') },
  PrescriptionCheckout: { screen: () => PrescriptionCheckout, header: backHeader('Prescription Checkout') },
  PrescriptionOrder: {
    screen: () => PrescriptionOrder,
    header: ({ isPharmacy }) => backHeader(isPharmacy ? 'Pharmacy Orders' : 'Prescription Orders'),
  },
  PrescriptionOrderDetail: { screen: () => PrescriptionOrderDetail, header: backHeader('Prescription Order') },
  ProfilePrescriptionOrders: { screen: () => ProfilePrescriptionOrders, header: backHeader('Orders') },
};
