/*
 * Opens the lender list, and the contact screen of the first lender.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  FinanceLender: { shows: 'Harbour Credit' },
  FinanceLenderContact: { params: { elementId: 1 } },
};
