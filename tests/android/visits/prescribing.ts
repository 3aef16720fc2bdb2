/*
 * Opens registration, profile and settings screens, with accounts at different stages of becoming
 * a prescriber.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  PrescriberRegistration: { as: 'norole' },
  CompletePrescriberProfile: { as: 'newcomer', shows: 'Prescribers' },
  PrescriberSettings: { as: 'prescriber', shows: 'Verification Documents' },
  NonPrescriberSettings: { shows: 'Aesthetic Practitioner' },
};
