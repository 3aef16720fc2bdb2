import type { Amount, Id } from '@/constants';
import { backHeader, settingsButton } from '@/navigation/headers';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';
import type { TreatmentExtras, TreatmentSaveRequest } from '@/store/practice/types';
import { AftercareTemplate } from './aftercare/AftercareTemplate';
import { Clinics } from './clinics/Clinics';
import { SaveClinic } from './clinics/SaveClinic';
import { ConsentFormList } from './templates/ConsentFormList';
import { CustomizeConsentForm } from './templates/CustomizeConsentForm';
import { RearrangeCFQuestions } from './templates/RearrangeCFQuestions';
import { AddConsentFormQuestion, EditConsentFormQuestions } from './templates/TemplateEditor';
import { ListTreatments } from './treatments/ListTreatments';
import { SaveTreatment } from './treatments/SaveTreatment';

declare module '@/navigation/types' {
  interface RouteParams {
    Clinics: { refreshList?: boolean };
    /** 0 for a new clinic. */
    SaveClinic: { elementId: Id };
    ListTreatments: {
      refreshList?: boolean;
      /** What the editor has just sent. */
      saved?: TreatmentSaveRequest;
      showFiltersModal?: () => void;
    };
    /** Opened with `openTreatmentEditor`. */
    SaveTreatment: {
      elementId: Id;
      name: string;
      price: Amount;
      description: string;
      clinicId: Id;
      clinicName?: string;
      additionalData: TreatmentExtras | null;
      time: Id | null;
    };
    ConsentFormList: { refreshList?: boolean };
    editConsentFormQuestions: { elementId: Id };
    RearrangeCFQuestions: { elementId: Id };
  }
}

export const practiceRoutes: RouteTable = {
  AddConsentFormQuestion: {
    screen: () => AddConsentFormQuestion,
    header: backHeader('Add Consent Form', { right: settingsButton }),
  },
  ConsentFormList: {
    screen: () => ConsentFormList,
    header: backHeader('Consent Form Templates', { right: settingsButton }),
  },
  editConsentFormQuestions: {
    screen: () => EditConsentFormQuestions,
    header: backHeader('Edit', { right: settingsButton }),
  },
  RearrangeCFQuestions: {
    screen: () => RearrangeCFQuestions,
    header: backHeader('Rearrange Questions', { right: settingsButton }),
  },
  Clinics: {
    screen: () => Clinics,
    header: backHeader('My Clinics', { backScreen: Routes.PROFILE_SETTING, right: settingsButton }),
  },
  SaveTreatment: {
    screen: () => SaveTreatment,
    header: backHeader('Save Treatment', { backScreen: Routes.LIST_TREATMENTS, right: settingsButton }),
  },
  ListTreatments: {
    screen: () => ListTreatments,
    header: ({ showFiltersModal }) =>
      backHeader('List Treatment', {
        backScreen: Routes.PROFILE_SETTING,
        right: { icon: 'filter-list', label: 'Filter', onPress: showFiltersModal },
      }),
  },
  SaveClinic: {
    screen: () => SaveClinic,
    header: ({ elementId }) =>
      backHeader(elementId ? 'Edit Clinic' : 'Add Clinic', { backScreen: Routes.CLINICS, right: settingsButton }),
  },
  AftercareTemplate: {
    screen: () => AftercareTemplate,
    header: backHeader('Aftercare Templates', { right: settingsButton }),
  },
  CustomizeConsentForm: { screen: () => CustomizeConsentForm, header: backHeader('Customise Form') },
};
