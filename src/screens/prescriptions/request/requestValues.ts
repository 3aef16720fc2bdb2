import {
  addressChecks,
  clientPartsOf,
  evidencePartsOf,
  forwardsUnsigned,
  lineChecks,
  MEDICAL_FORM,
  newPatients,
  patientOfRequest,
  type Patients,
  personChecks,
  productDataOf,
  SIGNATURE_MISSING,
} from '@/components/prescriptions';
import { type Check, ofGroup } from '@/components/ui';
import type { Id } from '@/constants';
import type { ParamsOf } from '@/navigation/types';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import type { PrescriptionRequestRecord, ProductPrescriptionRequestRecord } from '@/store/prescriptions/types';
import { type PharmacyChoice, idsOf, NO_CHOICE } from '../choice/choice';

export type RequestValues = PharmacyChoice &
  Patients & {
    /** What is chosen first: a product of any pharmacy, or a prescriber. */
    mode: 'edit' | 'productFirst' | 'prescriberFirst';
    /** The request that the form was opened for, or 0. */
    requestId: Id;
    recreateFlag: boolean;
    connections: ConnectRequestRecord[];
    selectedPrescriber?: ConnectRequestRecord;
    isChoosingPrescriber: boolean;
  };

export function newRequest(params: ParamsOf<'RequestPrescription'>): RequestValues {
  const isNew = !params.prescriptionId;
  const mode = params.screen === 'NonPrescriberDashboard' ? 'productFirst' : 'prescriberFirst';
  return {
    ...NO_CHOICE,
    ...newPatients(),
    mode: isNew ? mode : 'edit',
    requestId: params.prescriptionId ?? 0,
    recreateFlag: !!params.recreateFlag,
    preSelectedData: { partyId: params.prescriberUserId, pharmacyIds: [] },
    firstTimeFlag: isNew && mode === 'prescriberFirst',
    isPicking: isNew,
    multipleFlag: !isNew,
    connections: [],
    isChoosingPrescriber: false,
  };
}

export const valuesOfRequest = (request: PrescriptionRequestRecord) => ({
  request,
  patient: patientOfRequest(request),
  preSelectedData: { partyId: request.prescriber_id, pharmacyIds: idsOf(request.vendor_ids) },
});

export const MOST_UPLOADS = 3;
export const TOO_MANY_UPLOADS = 'You can add maximum upto 3 consent forms';

export const requestChecks: Check<RequestValues>[] = [
  {
    field: 'selectedPrescriber',
    when: (it) => !it.selectedPrescriber?.prescriber_id,
    message: 'Please select a prescriber!',
  },
  { field: 'selectedPharmacy', when: (it) => !it.selectedPharmacy.length, message: 'Please select a pharmacy!' },
  ...ofGroup('patient', [...personChecks, ...addressChecks]),
  ...lineChecks<RequestValues>('selectedProductsList', (it) => it.selectedProductsList),
  {
    field: 'patient.signature',
    when: ({ patient }) => forwardsUnsigned(patient) && !patient.forwardedIds.includes(MEDICAL_FORM),
    message: SIGNATURE_MISSING,
  },
  {
    // A patient who is picked again has forms of their own.
    field: 'patient.uploads',
    when: ({ patient }) => patient.uploads.length > MOST_UPLOADS,
    message: TOO_MANY_UPLOADS,
  },
];

export const requestOf = ({ patient, ...values }: RequestValues): ProductPrescriptionRequestRecord => ({
  // For another patient it is a new request, and the one that was to be edited stays as it is.
  prp_id: patient.isRequested ? values.requestId : 0,
  'prescriber-id': values.selectedPrescriber?.prescriber_id ?? 0,
  ...clientPartsOf(patient),
  longitude: patient.clientLongitude,
  latitude: patient.clientLatitude,
  'request-from': 'search-prescriber',
  'vendor-id': values.selectedPharmacy.map(({ id }) => id),
  ...evidencePartsOf(patient),
  uploadConsentForm: patient.uploads.filter((upload) => 'uri' in upload),
  'product-data': productDataOf(values.selectedProductsList),
});
