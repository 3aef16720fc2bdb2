import type { Id } from '@/constants';
import { backHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { NonPrescriberDirectory } from './connections/NonPrescriberDirectory';
import { PrescriberDirectory } from './connections/PrescriberDirectory';
import {
  PendingNonPrescriberConnectRequests,
  PendingPrescriberConnectRequests,
  RejectedPrescriberConnectRequests,
} from './connections/requests';
import { NonPrescriberDashboard, NonRegisteredPrescriberDashboard, PrescriberDashboard } from './menus/dashboards';
import { ShopPrescription } from './menus/ShopPrescription';
import { PrescriberContact } from './profile/PrescriberContact';
import { PrescriberDetail } from './profile/PrescriberDetail';
import { PrescriberReview } from './profile/PrescriberReview';
import { Prescriber } from './search/Prescriber';
import { PrescriberPharmacies } from './stockists/PrescriberPharmacies';

declare module '@/navigation/types' {
  interface RouteParams {
    /** `changedId` is the record id of a row that its profile has changed. */
    Prescriber: { showInviteModal?: () => void; changedId?: Id };
    NonRegisteredPrescriber: { showInviteModal?: () => void };
    // Each `elementId` is a record id.
    PrescriberDetail: { elementId: Id; prescriberName?: string };
    PrescriberContact: { elementId: Id };
    PrescriberReview: { elementId?: Id };
  }
}

export const prescribersRoutes: RouteTable = {
  PendingPrescriberConnectRequests: {
    screen: () => PendingPrescriberConnectRequests,
    header: backHeader('Pending Practitioner Requests'),
  },
  NonPrescriberDirectory: { screen: () => NonPrescriberDirectory, header: backHeader('My Prescribers') },
  PendingNonPrescriberConnectRequests: {
    screen: () => PendingNonPrescriberConnectRequests,
    header: backHeader('Pending Prescriber Requests'),
  },
  ShopPrescription: { screen: () => ShopPrescription, header: backHeader('Prescription') },
  Prescriber: {
    screen: () => Prescriber,
    header: ({ showInviteModal }) =>
      backHeader('Prescribers near you', { right: { icon: 'send', label: 'Invite', onPress: showInviteModal } }),
  },
  PrescriberPharmacies: { screen: () => PrescriberPharmacies, header: backHeader('My Stockists') },
  NonRegisteredPrescriber: {
    screen: () => Prescriber,
    header: ({ showInviteModal }) =>
      homeHeader('Prescribers near you', { right: { icon: 'send', label: 'Invite', onPress: showInviteModal } }),
  },
  PrescriberDetail: {
    screen: () => PrescriberDetail,
    header: ({ prescriberName }) => backHeader(prescriberName ?? 'Prescriber'),
  },
  PrescriberContact: { screen: () => PrescriberContact, header: backHeader('Prescriber Contact') },
  PrescriberReview: { screen: () => PrescriberReview, header: backHeader('Review') },
  NonRegisteredPrescriberDashboard: {
    screen: () => NonRegisteredPrescriberDashboard,
    header: homeHeader('Prescriber Dashboard'),
  },
  PrescriberDashboard: { screen: () => PrescriberDashboard, header: homeHeader('Prescriber Dashboard') },
  NonPrescriberDashboard: { screen: () => NonPrescriberDashboard, header: homeHeader('Practitioner Dashboard') },
  PrescriberDirectory: { screen: () => PrescriberDirectory, header: backHeader('Prescriber Directory') },
  RejectedPrescriberConnectRequests: {
    screen: () => RejectedPrescriberConnectRequests,
    header: backHeader('Rejected Practitioner Requests'),
  },
  // Where the kit's request counter leads.
  PrescriberConnectRequests: {
    screen: () => PendingPrescriberConnectRequests,
    header: backHeader('Practitioner Requests'),
  },
};
