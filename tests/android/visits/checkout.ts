import type { Visits } from '../Visit';

export const visits: Visits = {
  Cart: { shows: 'No product available in basket!' },
  SavedAddresses: { params: { selectedAddressId: 2, addressType: 'billing' }, shows: /Harley Street/ },
  AddressList: { shows: 'Billing' },
  Order: { shows: 'ORD-1025' },
  OrderDetail: { params: { elementId: 1025 }, shows: /\(Refunded\)/ },
};
