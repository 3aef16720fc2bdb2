/*
 * Opens the basket, address and order screens. The basket starts empty, so its walk first puts a
 * product in and then goes on through checkout to the card sheet.
 */
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { Phone, Visits } from '../Visit';

/**
 * Leaves the Cart route, which is possible because the route is checked before the walk starts.
 * The terms are agreed to before PAY, and checkout shows £159.75 where the basket, without
 * delivery, showed £129.00.
 */
async function toTheCards({ tap, sees }: Phone) {
  openRoute(Routes.PRODUCT_DETAIL, { elementId: 1 });
  await sees('Derma Direct');
  await tap('Add to Basket');
  await tap('Tick to select');
  await tap('More Velura Deep 1ml');
  await sees('TOTAL (EXCLUDING DELIVERY) : £129.00');
  await tap('CHECKOUT');
  await sees('£159.75');
  await tap('Agree to the terms');
  await tap('PAY');
  await sees('+ Add New Card');
}

/**
 * Opens the edit sheet from the options of a saved address.
 */
async function toTheSheet({ tap, sees }: Phone) {
  await tap('Options for Home');
  await tap('Edit');
  await sees('Edit Address');
}

export const visits: Visits = {
  Cart: { shows: 'No product available in basket!', walk: toTheCards },
  SavedAddresses: { params: { selectedAddressId: 2, addressType: 'billing' }, shows: /Harley Street/ },
  AddressList: { shows: 'Billing', walk: toTheSheet },
  Order: { shows: 'ORD-1025' },
  OrderDetail: { params: { elementId: 1025 }, shows: /\(Refunded\)/ },
};
