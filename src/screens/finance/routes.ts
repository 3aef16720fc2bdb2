import type { Id } from '@/constants';
import { backHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import type { OrderStatus } from '@/store/finance/types';
import { Payl8rAccountDetails } from './dashboard/Payl8rAccountDetails';
import { Payl8rDashboard } from './dashboard/Payl8rDashboard';
import { Finance } from './lenders/Finance';
import { FinanceLender } from './lenders/FinanceLender';
import { FinanceLenderContact } from './lenders/FinanceLenderContact';
import { FinanceLenderDetail } from './lenders/FinanceLenderDetail';
import { FinanceOrder } from './orders/FinanceOrder';
import { FinanceOrderDashboard } from './orders/FinanceOrderDashboard';
import { FinanceOrderDetail } from './orders/FinanceOrderDetail';
import { Payl8rForm } from './registration/Payl8rForm';

declare module '@/navigation/types' {
  interface RouteParams {
    FinanceOrder: { orderStatus?: OrderStatus; refreshList?: boolean };
    FinanceOrderDetail: { order_id: Id };
    FinanceLenderDetail: { elementId: Id; elementName?: string | null };
    FinanceLenderContact: { elementId: Id };
  }
}

const ORDER_TITLES: Record<string, string> = {
  open: 'Application Status',
  pre_booking: 'Finance Verification Code',
  live: 'Completed Applications',
  refunded: 'Refunds',
};

export const financeRoutes: RouteTable = {
  Payl8rForm: { screen: () => Payl8rForm, header: backHeader('Payl8r Details') },
  FinanceOrder: {
    screen: () => FinanceOrder,
    header: ({ orderStatus = '' }) => backHeader(ORDER_TITLES[orderStatus] ?? 'Finance Orders'),
  },
  FinanceOrderDetail: { screen: () => FinanceOrderDetail, header: backHeader('Finance Order Detail') },
  FinanceOrderDashboard: { screen: () => FinanceOrderDashboard, header: backHeader('Finance Order Dashboard') },
  Payl8rDashboard: { screen: () => Payl8rDashboard, header: homeHeader('Payl8r Dashboard') },
  Finance: { screen: () => Finance, header: backHeader('Finance') },
  FinanceLender: { screen: () => FinanceLender, header: homeHeader('Buy Now, Pay Later Lenders') },
  FinanceLenderDetail: {
    screen: () => FinanceLenderDetail,
    header: ({ elementName }) => backHeader(elementName ?? 'Buy Now, Pay Later Lender'),
  },
  FinanceLenderContact: { screen: () => FinanceLenderContact, header: backHeader('Buy Now, Pay Later Lender') },
  Payl8rAccountDetails: { screen: () => Payl8rAccountDetails, header: backHeader('My Account Information') },
};
