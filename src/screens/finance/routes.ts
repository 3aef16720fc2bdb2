import { backHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    FinanceOrder: { orderStatus?: string };
    FinanceLenderDetail: { elementName?: string };
  }
}

const ORDER_TITLES: Record<string, string> = {
  open: 'Application Status',
  pre_booking: 'Finance Verification Code',
  live: 'Completed Applications',
  refunded: 'Refunds',
};

export const financeRoutes: RouteTable = {
  Payl8rForm: { header: backHeader('Payl8r Details') },
  FinanceOrder: { header: ({ orderStatus = '' }) => backHeader(ORDER_TITLES[orderStatus] ?? 'Finance Orders') },
  FinanceOrderDetail: { header: backHeader('Finance Order Detail') },
  FinanceOrderDashboard: { header: backHeader('Finance Order Dashboard') },
  Payl8rDashboard: { header: homeHeader('Payl8r Dashboard') },
  Finance: { header: backHeader('Finance') },
  FinanceLender: { header: homeHeader('Buy Now, Pay Later Lenders') },
  FinanceLenderDetail: { header: ({ elementName }) => backHeader(elementName ?? 'Buy Now, Pay Later Lender') },
  FinanceLenderContact: { header: backHeader('Buy Now, Pay Later Lender') },
  Payl8rAccountDetails: { header: backHeader('My Account Information') },
};
