import type { Visits } from '../Visit';

export const visits: Visits = {
  CardReaderCompanies: { shows: 'Tapwell' },
  CardReaderCompanyDetails: { params: { elementId: 1 }, shows: /Tapwell supplies/ },
  CardReaderApplication: { as: 'prescriber', shows: 'Business Details' },
  YottaDashboard: { shows: 'ACTIVATE' },
  YottaDirectPaymentList: { as: 'prescriber', shows: '£45.00' },
  YottaResponseScreen: { params: { contentTitle: 'Failure', iconImage: 'cross-tick' }, shows: 'Failure' },
  AffiliationLink: { shows: '£ 72.5' },
  AffiliationOrders: { shows: 'ORD-2400' },
  AffiliationPrescriptionOrders: { shows: 'RX-2400' },
};
