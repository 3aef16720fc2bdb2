import type { Visits } from '../Visit';

export const visits: Visits = {
  Deposit: { shows: /Connect your Stripe account/ },
  CDDeposit: { params: { elementId: 1 }, shows: 'Olivia Bennett' },
  Payout: { params: { status: 'complete' }, shows: 'Grace Davies' },
  ClientSubscriptions: { shows: 'Grace Davies' },
  ClientSubscriptionPayments: { params: { elementId: 2, name: 'Smooth Plan' }, shows: '£49.50' },
  PractitionerDiscountCode: { shows: 'WELCOME10' },
};
