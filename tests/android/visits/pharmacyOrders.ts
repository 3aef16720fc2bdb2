/*
 * Opens the pharmacy basket, checkout and orders. The basket's walk opens the item, prescription
 * and payment sheets in turn, and stops at the message about the terms.
 */
import type { Phone, Visits } from '../Visit';

async function throughTheSheets({ tap, sees }: Phone) {
  await tap('See All Items');
  await sees(/^QTY : /);
  await tap('Close');
  await tap('View');
  await sees('Prescription Products:');
  await tap('Close');
  await tap('QUICK PAY');
  await tap('+ Add New Card');
  await sees('Please tick terms and conditions before making payment!');
}

/**
 * The checkout's total is worked out from its parameters: 1840 pence is £18.40, and postage of
 * 4.95 makes £23.35. Changing either amount changes the text to look for.
 */
export const visits: Visits = {
  PrescriptionCart: { shows: 'QUICK PAY', walk: throughTheSheets },
  PrescriptionCheckout: {
    params: {
      checkoutParams: { cartItemIds: [1041], type: 'combined', 'request-from': 'app' },
      checkoutCartVendors: [{ vnd_id: 1, shippingOptions: [{ id: 1, name: 'Post', amount: '4.95', shippingDays: 3 }] }],
      cartTotalWithoutShipping: 1840,
      redirectToOrder: true,
      takeFee: false,
      zingCards: [],
      selectedZingCard: null,
      allowCustoms: true,
      // The route's parameters include a callback, and nothing has to happen here when it is
      // called.
      onGoBack() {},
    },
    shows: '£23.35',
  },
  PrescriptionOrder: { shows: 'PHO-5012' },
  PrescriptionOrderDetail: { params: { elementId: 5012 }, shows: 'Prescription Fees' },
  ProfilePrescriptionOrders: { shows: 'ORD-1025' },
};
