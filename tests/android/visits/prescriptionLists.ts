/*
 * Opens the request and fee lists, some as the prescriber and some as the practitioner. A client's
 * name or a prescription number tells a filled list from an empty one.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  ProductPrescriptionRequests: { as: 'prescriber', shows: 'Abigail Stone' },
  PrescriptionRequests: { shows: 'Olivia Bennett' },
  PrescriptionRequestsArchived: { shows: 'Olivia Young' },
  UnfulfilledPrescriptionRequests: { shows: 'RX#103' },
  FulfilledPrescriptionRequests: { shows: 'RX#113' },
  PrescriptionFees: { as: 'prescriber', shows: /^Earning/ },
  PaidPrescriptionFees: { as: 'prescriber', shows: 'RX#104' },
};
