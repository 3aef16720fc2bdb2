import type { Id } from '@/constants';
import { backHeader, configureHeaderRedesign, homeHeader } from '@/navigation/headers';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';
import type { CardReaderCompanyRecord } from '@/store/merchant/types';
import { CardReaderApplication } from './cardMachines/CardReaderApplication';
import { CardReaderBranchScreen } from './cardMachines/CardReaderBranchScreen';
import { CardReaderCompanies } from './cardMachines/CardReaderCompanies';
import { CardReaderCompanyDetails } from './cardMachines/CardReaderCompanyDetails';
import { YottaDashboard } from './pay/YottaDashboard';
import { YottaDirectPaymentList } from './pay/YottaDirectPaymentList';
import { YottaNewPayment } from './pay/YottaNewPayment';
import { YottaResponseScreen } from './pay/YottaResponseScreen';
import { AffiliationLink } from './referrals/AffiliationLink';
import { AffiliationOrders, AffiliationPrescriptionOrders } from './referrals/Earnings';

declare module '@/navigation/types' {
  interface RouteParams {
    /** `element` shows until the detail has come. */
    CardReaderCompanyDetails: { elementId: Id; element?: CardReaderCompanyRecord };
    /** `elementId` is the company. */
    CardReaderApplication: { elementId?: Id };
    YottaResponseScreen: {
      /** Names the page for screen readers; it has no header. */
      screenTitle?: string;
      contentTitle?: string;
      contentMessage?: string;
      buttonText?: string;
      iconImage?: 'confirmation-tick' | 'cross-tick';
      /** Follows the page's button, but not the back key. */
      onGoBack?: () => void;
    };
  }
}

export const merchantRoutes: RouteTable = {
  CardReaderCompanies: { screen: () => CardReaderCompanies, header: configureHeaderRedesign('Card Reader Companies') },
  CardReaderCompanyDetails: {
    screen: () => CardReaderCompanyDetails,
    header: configureHeaderRedesign('Card Reader Company'),
  },
  CardReaderBranchScreen: { screen: () => CardReaderBranchScreen, header: backHeader('Card Machine Application') },
  CardReaderApplication: { screen: () => CardReaderApplication, header: backHeader('Card Machine Application') },
  YottaDashboard: { screen: () => YottaDashboard, header: homeHeader('') },
  YottaDirectPaymentList: {
    screen: () => YottaDirectPaymentList,
    header: homeHeader('Transactions', { backScreen: Routes.YOTTA_DASHBOARD }),
  },
  YottaNewPayment: { screen: () => YottaNewPayment, header: backHeader('Payment Request') },
  YottaResponseScreen: { screen: () => YottaResponseScreen },
  AffiliationLink: { screen: () => AffiliationLink, header: backHeader('Make Money From Nuvela') },
  AffiliationOrders: { screen: () => AffiliationOrders, header: backHeader('Shop Affiliation Earnings') },
  AffiliationPrescriptionOrders: {
    screen: () => AffiliationPrescriptionOrders,
    header: backHeader('Prescription Affiliation Earnings'),
  },
};
