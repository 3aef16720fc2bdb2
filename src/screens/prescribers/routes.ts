import { backHeader, homeHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';

declare module '@/navigation/types' {
  interface RouteParams {
    Prescriber: { showInviteModal?: () => void };
    NonRegisteredPrescriber: { showInviteModal?: () => void };
    PrescriberDetail: { prescriberName?: string };
  }
}

export const prescribersRoutes: RouteTable = {
  PendingPrescriberConnectRequests: { header: backHeader('Pending Practitioner Requests') },
  NonPrescriberDirectory: { header: backHeader('My Prescribers') },
  PendingNonPrescriberConnectRequests: { header: backHeader('Pending Prescriber Requests') },
  ShopPrescription: { header: backHeader('Prescription') },
  Prescriber: {
    header: ({ showInviteModal }) =>
      backHeader('Prescribers near you', { right: { icon: 'person-add', label: 'Invite', onPress: showInviteModal } }),
  },
  PrescriberPharmacies: { header: backHeader('My Stockists') },
  NonRegisteredPrescriber: {
    header: ({ showInviteModal }) =>
      homeHeader('Prescribers near you', { right: { icon: 'person-add', label: 'Invite', onPress: showInviteModal } }),
  },
  PrescriberDetail: { header: ({ prescriberName }) => backHeader(prescriberName ?? 'Prescriber') },
  PrescriberContact: { header: backHeader('Prescriber Contact') },
  PrescriberReview: { header: backHeader('Review') },
  NonRegisteredPrescriberDashboard: { header: homeHeader('Prescriber Dashboard') },
  PrescriberDashboard: { header: homeHeader('Prescriber Dashboard') },
  NonPrescriberDashboard: { header: homeHeader('Practitioner Dashboard') },
  PrescriberDirectory: { header: backHeader('Prescriber Directory') },
  RejectedPrescriberConnectRequests: { header: backHeader('Rejected Practitioner Requests') },
  PrescriberConnectRequests: { header: backHeader('Practitioner Requests') },
};
