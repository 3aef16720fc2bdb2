/*
 * Opens the deposit, payout, subscription and discount screens. Two of the walks first mark the
 * profile in the app's store as linked to Stripe, to reach what is drawn after that.
 */
import { Actions, dispatch, store } from '@/store';
import type { Visits } from '../Visit';

/** In the app only: the back end serves the other routes too. */
const linkStripe = () =>
  dispatch(Actions.getProfileSuccess({ ...store.getState().profileReducer.data!, linked_stripe_account: true }));

export const visits: Visits = {
  Deposit: {
    shows: /Connect your Stripe account/,
    // The notice to connect is checked before the walk begins, so linking here shows the screen in
    // both states.
    async walk({ tap, sees }) {
      linkStripe();
      await tap('Olivia Bennett');
      await sees('Total treatment amount');
      await tap('Close');
      await tap('Search');
      await sees('Apply');
    },
  },
  CDDeposit: { params: { elementId: 1 }, shows: 'Olivia Bennett' },
  Payout: {
    params: { status: 'complete' },
    async walk({ tap, sees }) {
      await tap('Grace Davies');
      await sees(/^RECEIVABLE/);
    },
  },
  NewClientSubscription: {
    // The profile exists by now, since signing in comes before the screen is opened; linkStripe
    // relies on that.
    async walk({ sees }) {
      linkStripe();
      await sees('SEND TO CLIENT');
    },
  },
  ClientSubscriptions: {
    shows: 'Grace Davies',
    async walk({ tap, sees }) {
      await tap(/^Options of/);
      await tap('View Info');
      await sees(/^Total Amount/);
    },
  },
  ClientSubscriptionPayments: { params: { elementId: 2, name: 'Smooth Plan' }, shows: '£49.50' },
  PractitionerDiscountCode: {
    // Tapping an existing code opens it for a change, hence UPDATE.
    async walk({ tap, sees }) {
      await tap('WELCOME10');
      await sees('UPDATE');
    },
  },
};
