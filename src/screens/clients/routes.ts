/*
 * Registers the client screens with navigation: the module block types the params a route takes,
 * and the table ties a route name to its screen and header. Where a header depends on those params
 * it is written as a function of them, otherwise it is a ready-made value. The screens sit behind
 * arrow functions, so an imported component is read only when the function is called.
 */
import { type Id } from '@/constants';
import { backHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import type { NamedClient } from '@/store/clients/types';
import { CDConsentForms } from './CDConsentForms';
import { ClientSearch } from './ClientSearch';
import { CDDashboard } from './directory/CDDashboard';
import { ClientDirectory } from './directory/ClientDirectory';
import { DeletedClientDirectory } from './directory/DeletedClientDirectory';
import { ClientGroup } from './groups/ClientGroup';
import { Dashboard } from './hub/Dashboard';
import { MedicalForm } from './medical/MedicalForm';
import { MedicalQuestions } from './questionnaire/MedicalQuestions';
import { ClientDirectoryPassword } from './record/ClientDirectoryPassword';
import { CreateClient } from './record/CreateClient';

/**
 * Merges into the RouteParams interface instead of replacing it. A name declared there a second
 * time with a different type is a compile error.
 */
declare module '@/navigation/types' {
  interface RouteParams {
    Dashboard: { refreshList?: boolean };
    ClientSearch: { onGoBack?: (client: NamedClient) => void };
    CreateClient: { elementId?: Id };
    /**
     * The one required param in this block: leaving out elementId is a type error, while the other
     * routes here accept an empty object.
     */
    CDConsentForms: { elementId: Id };
    /** `returns`: a save leads back to what a notification covered, which may be half filled in. */
    MedicalForm: { elementId?: Id; returns?: boolean; initForwardMedicalForm?: () => void };
    DeletedClientDirectory: { showFiltersModal?: () => void };
  }
}

export const clientsRoutes: RouteTable = {
  MedicalQuestions: { screen: () => MedicalQuestions, header: backHeader('Medical Form Questions') },
  ClientDirectoryPassword: { screen: () => ClientDirectoryPassword, header: backHeader('Password Protection') },
  MedicalForm: {
    screen: () => MedicalForm,
    // The button and its action both come from the params. Without an elementId there is no
    // Forward button, and with one the button calls whatever initForwardMedicalForm the params
    // hold at that moment.
    header: ({ elementId, initForwardMedicalForm }) =>
      backHeader('Medical Form', {
        right: elementId ? { icon: 'forward-to-inbox', label: 'Forward', onPress: initForwardMedicalForm } : undefined,
      }),
  },
  Dashboard: { screen: () => Dashboard, header: homeHeader('Consent Form') },
  ClientSearch: { screen: () => ClientSearch, header: backHeader('Search Client') },
  ClientGroup: { screen: () => ClientGroup, header: backHeader('Client Group') },
  ClientDirectory: { screen: () => ClientDirectory, header: backHeader('Client Directory') },
  CreateClient: { screen: () => CreateClient, header: backHeader('Client Info') },
  DeletedClientDirectory: {
    screen: () => DeletedClientDirectory,
    header: ({ showFiltersModal }) =>
      backHeader('Deleted Clients', { right: { icon: 'search', label: 'Search', onPress: showFiltersModal } }),
  },
  CDConsentForms: { screen: () => CDConsentForms, header: backHeader('Consent Forms') },
  CDDashboard: { screen: () => CDDashboard, header: homeHeader('Client Directory') },
};
