/*
 * Registers the consent form screens with the navigator and declares the params each route takes.
 * The module augmentation gives the param types, and the table pairs a route name with its
 * component and header. A header is either fixed or a function of the route's params, which is how
 * a screen can influence its own title and buttons. A new route needs its entry in the table, and
 * its params in the interface if it takes any.
 */
import { type Id } from '@/constants';
import { backHeader, type HeaderButton } from '@/navigation/headers';
import { openRoute } from '@/navigation/openRoute';
import { Routes } from '@/navigation/Routes';
import type { RouteTable } from '@/navigation/types';
import type { ClientRouteParams } from '@/store/clients/types';
import { FacialMapping } from './facialMap/FacialMapping';
import { AddConsentFormFull } from './fill/AddConsentFormFull';
import { ClientConsentForm } from './fill/ClientConsentForm';
import { EditConsentFormFull } from './fill/EditConsentFormFull';
import { AddConsentForm } from './fill/wizard/AddConsentForm';
import { ConsentFormHistory } from './lists/ConsentFormHistory';
import { ConsentForms } from './lists/ConsentForms';
import { ForwardedConsentForms } from './lists/ForwardedConsentForms';
import { PrescriberAttachedConsentForms } from './lists/PrescriberAttachedConsentForms';

/**
 * This merges into the interface of the navigation module, so useParams and openRoute can know
 * these params without that module importing the screens.
 */
declare module '@/navigation/types' {
  interface RouteParams {
    EditConsentFormFull: {
      elementId: Id;
      duplicateElement?: boolean;
      /** The whole form has been saved. */
      onGoBack?: () => void;
    };
    /**
     * All params are optional, so the form can be opened with or without an existing element or a
     * client.
     */
    AddConsentForm: { elementId?: Id } & Partial<ClientRouteParams>;
    AddConsentFormFull: Partial<ClientRouteParams>;
    ClientConsentForm: Partial<Pick<ClientRouteParams, 'clientId' | 'clientName' | 'clientEmail'>>;
    ConsentFormHistory: { elementId: Id };
    /**
     * The function is put here at run time by the screen and not by whoever opens the route; the
     * header reads it from the params.
     */
    ForwardedConsentForms: { showFiltersModal?: () => void; refreshList?: boolean };
    PrescriberAttachedConsentForms: { behalfUserId: Id; behalfUserName?: string };
    ConsentForms: { showFiltersModal?: () => void; refreshList?: boolean };
  }
}

/**
 * Without an id there is no history to open, so the header gets no button at all.
 */
const historyButton = (elementId?: Id): HeaderButton | undefined =>
  elementId
    ? { icon: 'history', label: 'History', onPress: () => openRoute(Routes.CONSENT_FORM_HISTORY, { elementId }) }
    : undefined;

/**
 * The handler is optional because the header can be drawn before the screen has supplied its
 * function.
 */
const filterButton = (onPress?: () => void): HeaderButton => ({
  icon: 'filter-list',
  label: 'Filter',
  isFilled: true,
  onPress,
});

/**
 * Screens are given as functions that return the component, so the import is read when the
 * function is called and not while the table is being built.
 */
export const consentFormsRoutes: RouteTable = {
  EditConsentFormFull: {
    screen: () => EditConsentFormFull,
    // A duplicate shows no history button, even though its params do carry an elementId.
    header: ({ elementId, duplicateElement }) =>
      backHeader(duplicateElement ? 'Duplicate' : 'Edit', {
        right: duplicateElement ? undefined : historyButton(elementId),
      }),
  },
  AddConsentForm: {
    screen: () => AddConsentForm,
    // The warning text is given for this route but not for the other fill and edit routes. The
    // history button appears only if an elementId came with the params.
    header: ({ elementId }) =>
      backHeader('Fill Consent Form', {
        showWarningMessage: 'Are you sure you want to go back? All your changes on consent form will be lost!',
        right: historyButton(elementId),
      }),
  },
  ConsentFormHistory: { screen: () => ConsentFormHistory, header: backHeader('Consent Form History') },
  ClientConsentForm: { screen: () => ClientConsentForm, header: backHeader('Forward Consent Form') },
  ForwardedConsentForms: {
    screen: () => ForwardedConsentForms,
    // The header follows the params: once the screen has set showFiltersModal, the button opens
    // that screen's filter sheet.
    header: ({ showFiltersModal }) => backHeader('Sent Consent Form', { right: filterButton(showFiltersModal) }),
  },
  AddConsentFormFull: { screen: () => AddConsentFormFull, header: backHeader('Fill Consent Form') },
  PrescriberAttachedConsentForms: {
    screen: () => PrescriberAttachedConsentForms,
    // An empty name falls back to the general title as well, not only a missing one.
    header: ({ behalfUserName }) => backHeader(behalfUserName || 'Attached Consent Forms'),
  },
  ConsentForms: {
    screen: () => ConsentForms,
    header: ({ showFiltersModal }) => backHeader('Consent Forms', { right: filterButton(showFiltersModal) }),
  },
  FacialMapping: { screen: () => FacialMapping, header: backHeader('Facial Mapping') },
};
