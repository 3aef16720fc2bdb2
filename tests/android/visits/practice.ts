/*
 * Opens the clinic, treatment and question screens. Rows without a text are still checked for the
 * right route, for faults and for stray text.
 */
import type { Visits } from '../Visit';

export const visits: Visits = {
  Clinics: { shows: /Harley Street/ },
  SaveClinic: { params: { elementId: 1 } },
  SaveTreatment: {
    params: { elementId: 0, name: '', price: '0', description: '', clinicId: 0, additionalData: null, time: null },
  },
  ConsentFormList: { shows: 'Chemical Peel' },
  editConsentFormQuestions: { params: { elementId: 1 } },
  RearrangeCFQuestions: { params: { elementId: 1 }, shows: /Do you have any allergies/ },
};
