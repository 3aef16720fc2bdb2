/*
 * Opens the finance and lender screens. The two walks try forms with nothing filled in, to see the
 * messages as well as the sheets.
 */
import type { Phone, Visits } from '../Visit';

/**
 * Confirms without typing a code, so that the four-character message appears, and closes that
 * sheet before opening the amount.
 */
async function throughTheOrdersSheets({ tap, sees }: Phone) {
  await tap('Add 4 digit code here');
  await tap('Confirm');
  await sees('Verification code must be of exactly 4 characters!');
  await tap('Close');
  await tap('Change Order Amount');
  await sees('UPDATE ORDER');
}

/**
 * Sends with no client chosen, which must bring up the request to select one.
 */
async function throughTheRequestSheet({ tap, sees }: Phone) {
  await tap('OK');
  await tap('Send to Client');
  await tap('Send');
  await sees('Please select client');
}

export const visits: Visits = {
  Payl8rDashboard: { as: 'paylater0', shows: 'How does it work?' },
  Payl8rForm: { as: 'paylater1', shows: 'Contact us' },
  FinanceOrder: { params: { orderStatus: 'pre_booking' }, shows: 'NV-5014' },
  FinanceOrderDetail: { params: { order_id: 'NV-5014' }, walk: throughTheOrdersSheets },
  FinanceLender: { shows: 'Harbour Credit' },
  FinanceLenderContact: { params: { elementId: 1 } },
  FinanceLenderDetail: { shows: 'How does it work?', walk: throughTheRequestSheet },
};
