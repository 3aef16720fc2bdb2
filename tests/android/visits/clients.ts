import type { Visits } from '../Visit';

export const visits: Visits = {
  ClientDirectory: { shows: 'Total Clients: 30' },
  ClientGroup: { shows: 'Regulars' },
  CDConsentForms: { params: { elementId: 1 }, shows: /Harley Street/ },
  CreateClient: { params: { elementId: 1 }, shows: '- Regulars' },
  MedicalForm: { params: { elementId: 1 }, shows: 'Cold sores' },
};
