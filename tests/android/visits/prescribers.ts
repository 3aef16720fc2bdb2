/*
 * Opens the prescriber screens from both sides. The account decides which directory, dashboard or
 * requests are drawn, so several rows name one, and the screens about a single prescriber share
 * one record id.
 */
import type { Visits } from '../Visit';

/** The record id of the account "prescriber". */
const params = { elementId: 7002 };

export const visits: Visits = {
  Prescriber: {
    // Goes through the options menu of one prescriber to the rating sheet.
    async walk({ tap, sees }) {
      await tap('Options for Daniel Osei');
      await tap('Submit Review');
      await sees('Rate Prescriber');
    },
  },
  NonRegisteredPrescriber: { as: 'norole', shows: 'Register' },
  PrescriberDetail: { params, shows: 'Dr Daniel Osei' },
  PrescriberReview: { params, shows: 'Abigail Stone' },
  PrescriberContact: { params },
  PrescriberDashboard: { as: 'prescriber', shows: 'Prescribing Directory' },
  NonRegisteredPrescriberDashboard: { as: 'unregistered', shows: 'My Rx Account' },
  PrescriberDirectory: { as: 'prescriber', shows: 'Abigail Stone' },
  NonPrescriberDirectory: { shows: 'Daniel Osei' },
  PendingPrescriberConnectRequests: { as: 'prescriber', shows: 'Rosie Dale' },
  PrescriberConnectRequests: { as: 'prescriber', shows: 'Rosie Dale' },
  RejectedPrescriberConnectRequests: { as: 'prescriber', shows: 'Vicky Sharp' },
  PendingNonPrescriberConnectRequests: { shows: 'Hugo Tennant' },
  PrescriberPharmacies: {
    async walk({ tap, sees }) {
      await tap('Details: Meridian Pharmacy');
      await sees('Date Joined');
    },
  },
};
