import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    PrescriptionOrder: { isPharmacy?: boolean };
  }
}

export const pharmacyOrdersRoutes: RouteTable = {
  PrescriptionCart: { header: backHeader('Prescription Basket') },
  PrescriptionCheckout: { header: backHeader('Prescription Checkout') },
  PrescriptionOrder: { header: ({ isPharmacy }) => backHeader(isPharmacy ? 'Pharmacy Orders' : 'Prescription Orders') },
  PrescriptionOrderDetail: { header: backHeader('Prescription Order') },
  ProfilePrescriptionOrders: { header: backHeader('Orders') },
};
