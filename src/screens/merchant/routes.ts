import { backHeader, configureHeaderRedesign, homeHeader } from '@/navigation/headers';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';

export const merchantRoutes: RouteTable = {
  AffiliationLink: { header: backHeader('Make Money From Nuvela') },
  CardReaderApplication: { header: backHeader('Card Machine Application') },
  AffiliationOrders: { header: backHeader('Shop Affiliation Earnings') },
  CardReaderCompanies: { header: configureHeaderRedesign('Card Reader Companies') },
  CardReaderCompanyDetails: { header: configureHeaderRedesign('Card Reader Company') },
  AffiliationPrescriptionOrders: { header: backHeader('Prescription Affiliation Earnings') },
  YottaDashboard: { header: homeHeader('') },
  YottaDirectPaymentList: { header: homeHeader('Transactions', { backScreen: Routes.YOTTA_DASHBOARD }) },
  YottaNewPayment: { header: backHeader('Payment Request') },
  YottaResponseScreen: {},
  CardReaderBranchScreen: { header: backHeader('Card Machine Application') },
};
