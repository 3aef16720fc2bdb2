import { type Id } from '@/constants';
import { backHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    MedicalForm: { elementId?: Id; initForwardMedicalForm?: () => void };
    DeletedClientDirectory: { showFiltersModal?: () => void };
  }
}

export const clientsRoutes: RouteTable = {
  MedicalQuestions: { header: backHeader('Medical Form Questions') },
  ClientDirectoryPassword: { header: backHeader('Password Protection') },
  MedicalForm: {
    header: ({ elementId, initForwardMedicalForm }) =>
      backHeader('Medical Form', {
        right: elementId ? { icon: 'forward-to-inbox', label: 'Forward', onPress: initForwardMedicalForm } : undefined,
      }),
  },
  Dashboard: { header: homeHeader('Consent Form') },
  ClientSearch: { header: backHeader('Search Client') },
  ClientGroup: { header: backHeader('Client Group') },
  ClientDirectory: { header: backHeader('Client Directory') },
  CreateClient: { header: backHeader('Client Info') },
  DeletedClientDirectory: {
    header: ({ showFiltersModal }) =>
      backHeader('Deleted Clients', { right: { icon: 'search', label: 'Search', onPress: showFiltersModal } }),
  },
  CDConsentForms: { header: backHeader('Consent Forms') },
  CDDashboard: { header: homeHeader('Client Directory') },
};
