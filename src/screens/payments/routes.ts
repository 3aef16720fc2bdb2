import { Color } from '@/constants';
import { backHeader, configureHeader, settingsButton } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    ClientSubscriptionPayments: { name: string };
    Payout: { status?: string };
  }
}

export const paymentsRoutes: RouteTable = {
  StripeConnectSetup: { header: backHeader('Stripe Set Up') },
  PractitionerDiscountCode: { header: backHeader('Discount Codes', { right: settingsButton }) },
  NewClientSubscription: { header: backHeader('Create Subscription') },
  ClientSubscriptions: { header: backHeader('Subscriptions') },
  ClientSubscriptionPayments: {
    header: ({ name = '' }) => configureHeader(`${name} transactions`, { backgroundColor: Color.PRIMARY_SHOP }),
  },
  Deposit: { header: backHeader('Deposits') },
  CDDeposit: { header: backHeader('Deposits') },
  Payout: { header: ({ status }) => backHeader(status === 'pending' ? 'Unpaid Deposits' : 'Paid Deposits') },
  AddDeposit: { header: backHeader('Request Deposit') },
};
