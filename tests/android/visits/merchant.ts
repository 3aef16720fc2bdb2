/*
 * Opens the card reader, direct payment and affiliation screens, with the prescriber's account
 * where the row says so. Two walks go on to a picture viewer and a search sheet.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  CardReaderCompanies: { shows: 'Tapwell' },
  CardReaderCompanyDetails: {
    params: { elementId: 1 },
    shows: /Tapwell supplies/,
    // Needs no check of its own: the second tap fails unless the viewer with its Close button was
    // drawn.
    async walk({ tap }) {
      await tap('Picture 1 of 3');
      await tap('Close');
    },
  },
  CardReaderApplication: { as: 'prescriber', shows: 'Business Details' },
  YottaDashboard: { shows: 'ACTIVATE' },
  YottaDirectPaymentList: { as: 'prescriber', shows: '£45.00' },
  YottaResponseScreen: { params: { contentTitle: 'Failure', iconImage: 'cross-tick' }, shows: 'Failure' },
  AffiliationLink: { shows: '£ 72.5' },
  AffiliationOrders: {
    shows: 'ORD-2400',
    async walk({ tap, sees }) {
      await tap('Search');
      await sees('Reset');
    },
  },
  AffiliationPrescriptionOrders: { shows: 'RX-2400' },
};
