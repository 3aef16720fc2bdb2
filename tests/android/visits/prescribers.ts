import type { Visits } from '../Visit';

/** The record id of the account "prescriber". */
const params = { elementId: 7002 };

export const visits: Visits = {
  Prescriber: { shows: 'Daniel Osei' },
  NonRegisteredPrescriber: { as: 'norole', shows: 'Register' },
  PrescriberDetail: { params, shows: 'Dr Daniel Osei' },
  PrescriberReview: { params, shows: 'Abigail Stone' },
  PrescriberContact: { params },
  PrescriberDashboard: { as: 'prescriber', shows: 'Prescribing Directory' },
  NonRegisteredPrescriberDashboard: { as: 'unregistered', shows: 'My Rx Account' },
  // Its tour soon covers the rows.
  PrescriberDirectory: { as: 'prescriber' },
  NonPrescriberDirectory: { shows: 'Daniel Osei' },
  PendingPrescriberConnectRequests: { as: 'prescriber', shows: 'Rosie Dale' },
  RejectedPrescriberConnectRequests: { as: 'prescriber', shows: 'Vicky Sharp' },
  PendingNonPrescriberConnectRequests: { shows: 'Hugo Tennant' },
  PrescriberPharmacies: { shows: 'Meridian Pharmacy' },
};
