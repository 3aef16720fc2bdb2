/*
 * Opens the client screens on seeded records. The dashboard's walk opens its sheets one after
 * another, closing or finishing one before the next.
 */
import type { Phone, Visits } from '../Visit';

async function throughTheSheets({ tap, sees }: Phone) {
  await tap('Aisha Walsh');
  await tap('Email Client');
  await sees('Send Email');
  await tap('Close');

  // The client is tapped again, because the menu is gone once the email sheet has been used.
  await tap('Aisha Walsh');
  await tap('Forward medical form to prescriber');
  await tap('Send');

  await tap('Search');
  await tap(/^Select Client Group/);
  await sees('Regulars');
}

/**
 * The group screen's walk is a single tap, which fails by itself if the button is missing or the
 * sheet draws with a fault.
 */
export const visits: Visits = {
  Dashboard: { shows: 'Client Directory (30)', walk: throughTheSheets },
  ClientDirectory: { shows: 'Total Clients: 30' },
  ClientGroup: { shows: 'Regulars', walk: ({ tap }) => tap('Add group') },
  CDConsentForms: { params: { elementId: 1 }, shows: /Harley Street/ },
  CreateClient: { params: { elementId: 1 }, shows: '- Regulars' },
  MedicalForm: { params: { elementId: 1 }, shows: 'Cold sores' },
};
