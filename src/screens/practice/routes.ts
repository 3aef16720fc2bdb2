import { type Id } from '@/constants';
import { backHeader, settingsButton } from '@/navigation/headers';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    ListTreatments: { showFiltersModal?: () => void };
    SaveClinic: { elementId?: Id };
  }
}

export const practiceRoutes: RouteTable = {
  AddConsentFormQuestion: { header: backHeader('Add Consent Form', { right: settingsButton }) },
  ConsentFormList: { header: backHeader('Consent Form Templates', { right: settingsButton }) },
  editConsentFormQuestions: { header: backHeader('Edit', { right: settingsButton }) },
  RearrangeCFQuestions: { header: backHeader('Rearrange Questions', { right: settingsButton }) },
  Clinics: { header: backHeader('My Clinics', { backScreen: Routes.PROFILE_SETTING, right: settingsButton }) },
  SaveTreatment: {
    header: backHeader('Save Treatment', { backScreen: Routes.LIST_TREATMENTS, right: settingsButton }),
  },
  ListTreatments: {
    header: ({ showFiltersModal }) =>
      backHeader('List Treatment', {
        backScreen: Routes.PROFILE_SETTING,
        right: { icon: 'filter-list', label: 'Filter', onPress: showFiltersModal },
      }),
  },
  SaveClinic: {
    header: ({ elementId }) =>
      backHeader(elementId ? 'Edit Clinic' : 'Add Clinic', { backScreen: Routes.CLINICS, right: settingsButton }),
  },
  AftercareTemplate: { header: backHeader('Aftercare Templates', { right: settingsButton }) },
  CustomizeConsentForm: { header: backHeader('Customise Form') },
};
