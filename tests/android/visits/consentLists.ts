/*
 * Opens the lists of consent forms and the history of one, with a text from a record to tell them
 * from empty lists.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  ConsentForms: { shows: 'Olivia Bennett' },
  ForwardedConsentForms: { shows: 'Ava Clarke' },
  PrescriberAttachedConsentForms: { as: 'prescriber', params: { behalfUserId: 1 }, shows: 'Olivia Bennett' },
  ConsentFormHistory: { params: { elementId: 1 }, shows: '● Consent form created' },
};
