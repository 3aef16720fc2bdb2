import type { Amount, Id } from '@/constants';
import { backHeader } from '@/navigation/headers';
import type { RouteTable } from '@/navigation/types';
import { PaidPrescriptionFees } from './fees/PaidPrescriptionFees';
import { PrescriptionFees } from './fees/PrescriptionFees';
import { ProductPrescriptionRequests } from './inbox/ProductPrescriptionRequests';
import { ManageVerificationCode } from './ManageVerificationCode';
import { RequestPrescription } from './request/RequestPrescription';
import { FulfilledPrescriptionRequests, UnfulfilledPrescriptionRequests } from './status/plainSections';
import { PrescriptionRequests } from './status/PrescriptionRequests';
import { PrescriptionRequestsArchived } from './status/PrescriptionRequestsArchived';
import { CreatePrescriptionRequest } from './write/CreatePrescriptionRequest';

declare module '@/navigation/types' {
  interface RouteParams {
    // Despite their names, `prescriberUserId` and `behalfUserId` are record ids.
    RequestPrescription: {
      screen?: 'NonPrescriberDashboard';
      prescriberUserId?: Id;
      flag?: boolean;
      prescriptionId?: Id;
      recreateFlag?: boolean;
    };
    CreatePrescriptionRequest: {
      behalfUserId?: Id | null;
      productId?: Id | null;
      pharmacyId?: Id | null;
      /** The prescription to re-create. */
      prescriptionId?: Id;
      /** The request to answer, and what its details do not tell. */
      productPrescriptionId?: Id;
      clientPhoneCountry?: Id | null;
      clientCountryCode?: string | null;
      latitude?: Amount | null;
      longitude?: Amount | null;
    };
    PrescriptionRequests: { clientId?: Id; refreshList?: boolean; showOptions?: () => void };
    PrescriptionRequestsArchived: { showSearch?: () => void };
  }
}

export const prescriptionsRoutes: RouteTable = {
  CreatePrescriptionRequest: { screen: () => CreatePrescriptionRequest, header: backHeader('Create Prescription') },
  PrescriptionRequests: {
    screen: () => PrescriptionRequests,
    header: ({ clientId, showOptions }) =>
      backHeader('Prescription Status', {
        right: clientId ? undefined : { icon: 'more-vert', label: 'Options', onPress: showOptions },
      }),
  },
  PrescriptionRequestsArchived: {
    screen: () => PrescriptionRequestsArchived,
    header: ({ showSearch }) =>
      backHeader('Archived Prescriptions', { right: { icon: 'search', label: 'Search', onPress: showSearch } }),
  },
  ProductPrescriptionRequests: {
    screen: () => ProductPrescriptionRequests,
    header: backHeader('Prescription Requests'),
  },
  PrescriptionFees: { screen: () => PrescriptionFees, header: backHeader('Prescription Fees') },
  RequestPrescription: { screen: () => RequestPrescription, header: backHeader('Create a Prescription') },
  PaidPrescriptionFees: { screen: () => PaidPrescriptionFees, header: backHeader('Paid Prescription Fees') },
  ManageVerificationCode: { screen: () => ManageVerificationCode, header: backHeader('Manage Verification Code') },
  UnfulfilledPrescriptionRequests: {
    screen: () => UnfulfilledPrescriptionRequests,
    header: backHeader('Unfulfilled Prescriptions'),
  },
  FulfilledPrescriptionRequests: {
    screen: () => FulfilledPrescriptionRequests,
    header: backHeader('Fulfilled Prescriptions'),
  },
};
