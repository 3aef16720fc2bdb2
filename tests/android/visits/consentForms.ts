/*
 * Opens the consent form screens, empty and with a seeded form, and checks for a question, a
 * signature label or a client's name. The attached forms need the prescriber's account and the
 * user they are for.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  AddConsentFormFull: { shows: 'Practitioner Signature:' },
  EditConsentFormFull: { params: { elementId: 1 }, shows: 'Do you have any allergies?' },
  AddConsentForm: { params: { elementId: 1 }, shows: 'Do you have any allergies?' },
  ClientConsentForm: { shows: 'Practitioner Signature' },
  ConsentForms: { shows: 'Olivia Bennett' },
  ForwardedConsentForms: { shows: 'Ava Clarke' },
  PrescriberAttachedConsentForms: { as: 'prescriber', params: { behalfUserId: 1 }, shows: 'Olivia Bennett' },
  ConsentFormHistory: { params: { elementId: 1 }, shows: '• Consent form created' },
};
