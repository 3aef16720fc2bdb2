import { Color, type Id } from '@/constants';
import { backHeader, configureHeader, settingsButton } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import type { PayoutStatus } from '@/store/payments/types';
import { AddDeposit } from './deposits/AddDeposit';
import { CDDeposit } from './deposits/CDDeposit';
import { Deposit } from './deposits/Deposit';
import { Payout } from './deposits/Payout';
import { PractitionerDiscountCode } from './discountCodes/PractitionerDiscountCode';
import { StripeConnectSetup } from './StripeConnectSetup';
import { ClientSubscriptionPayments } from './subscriptions/ClientSubscriptionPayments';
import { ClientSubscriptions } from './subscriptions/ClientSubscriptions';
import { NewClientSubscription } from './subscriptions/NewClientSubscription';

declare module '@/navigation/types' {
  interface RouteParams {
    Deposit: { refreshList?: boolean };
    Payout: { status: PayoutStatus };
    /** In these three, `elementId` is the client. */
    CDDeposit: { elementId: Id };
    ClientSubscriptions: { elementId?: Id };
    NewClientSubscription: { elementId?: Id };
    ClientSubscriptionPayments: { elementId: Id; name: string };
  }
}

export const paymentsRoutes: RouteTable = {
  StripeConnectSetup: { screen: () => StripeConnectSetup, header: backHeader('Stripe Set Up') },
  PractitionerDiscountCode: {
    screen: () => PractitionerDiscountCode,
    header: backHeader('Discount Codes', { right: settingsButton }),
  },
  NewClientSubscription: { screen: () => NewClientSubscription, header: backHeader('Create Subscription') },
  ClientSubscriptions: { screen: () => ClientSubscriptions, header: backHeader('Subscriptions') },
  ClientSubscriptionPayments: {
    screen: () => ClientSubscriptionPayments,
    header: ({ name = '' }) => configureHeader(`${name} transactions`, { backgroundColor: Color.PRIMARY_SHOP }),
  },
  Deposit: { screen: () => Deposit, header: backHeader('Deposits') },
  CDDeposit: { screen: () => CDDeposit, header: backHeader('Deposits') },
  Payout: {
    screen: () => Payout,
    header: ({ status }) => backHeader(status === 'pending' ? 'Unpaid Deposits' : 'Paid Deposits'),
  },
  AddDeposit: { screen: () => AddDeposit, header: backHeader('Request Deposit') },
};
