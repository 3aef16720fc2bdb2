import {
  addressChecks,
  clientOfRequest,
  clientPartsOf,
  type Evidence,
  evidencePartsOf,
  forwardsUnsigned,
  lineChecks,
  MEDICAL_FORM,
  newClient,
  NO_EVIDENCE,
  personChecks,
  productDataOf,
  type RequestClient,
  SIGNATURE_MISSING,
} from '@/components/prescriptions';
import type { Check } from '@/components/ui';
import { type Id, isOn, someId } from '@/constants';
import type { ParamsOf } from '@/navigation/types';
import type { PickedFile } from '@/platform/PickedFile';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import type { PrescriptionRequestRecord, ProductPrescriptionRequestRecord } from '@/store/prescriptions/types';
import { type Choice, idsOf, NO_CHOICE } from '../choice/choice';
import { withoutRequested } from '../choice/requestedFor';

/** A file that was picked here, or one that the server holds with the edited request. */
export type Upload = PickedFile | { mcf_id: Id; prescription_media: string };

export type RequestValues = Choice &
  RequestClient &
  Evidence & {
    /** What is chosen first: a product of any pharmacy, or a prescriber. */
    mode: 'edit' | 'productFirst' | 'prescriberFirst';
    /** The request that is edited, or 0. */
    requestId: Id;
    recreateFlag: boolean;
    connections: ConnectRequestRecord[];
    selectedPrescriber?: ConnectRequestRecord;
    isChoosingPrescriber: boolean;
    notes: string;
    uploads: Upload[];
  };

export function newRequest(params: ParamsOf<'RequestPrescription'>): RequestValues {
  const isNew = !params.prescriptionId;
  const mode = params.screen === 'NonPrescriberDashboard' ? 'productFirst' : 'prescriberFirst';
  return {
    ...NO_CHOICE,
    ...newClient(),
    ...NO_EVIDENCE,
    mode: isNew ? mode : 'edit',
    requestId: params.prescriptionId ?? 0,
    recreateFlag: !!params.recreateFlag,
    preSelectedData: { partyId: params.prescriberUserId, pharmacyIds: [] },
    firstTimeFlag: isNew && mode === 'prescriberFirst',
    isPicking: isNew,
    multipleFlag: !isNew,
    isForwarding: isNew,
    connections: [],
    isChoosingPrescriber: false,
    notes: '',
    uploads: [],
  };
}

export const valuesOfRequest = (request: PrescriptionRequestRecord) => ({
  ...clientOfRequest(request),
  request,
  preSelectedData: { partyId: request.prescriber_id, pharmacyIds: idsOf(request.vendor_ids) },
  consentFormId: someId(request.consent_form_id),
  linksMedicalForm: isOn(request.is_medical_form_enabled),
  notes: request.prescription_notes ?? '',
  uploads: request.uploaded_consent_forms ?? [],
});

/** Another patient's request is a new one. The edited one stays as it is, with the files that the server holds. */
export const forAnother = (values: RequestValues) => ({
  ...withoutRequested(values),
  requestId: 0,
  uploads: values.uploads.filter((upload) => 'uri' in upload),
});

export const requestChecks: Check<RequestValues>[] = [
  {
    field: 'selectedPrescriber',
    when: (it) => !it.selectedPrescriber?.prescriber_id,
    message: 'Please select a prescriber!',
  },
  { field: 'selectedPharmacy', when: (it) => !it.selectedPharmacy.length, message: 'Please select a pharmacy!' },
  ...personChecks,
  ...addressChecks,
  ...lineChecks<RequestValues>('selectedProductsList', (it) => it.selectedProductsList),
  {
    field: 'signature',
    when: (it) => forwardsUnsigned(it) && !it.forwardedIds.includes(MEDICAL_FORM),
    message: SIGNATURE_MISSING,
  },
];

export const requestOf = (values: RequestValues): ProductPrescriptionRequestRecord => ({
  prp_id: values.requestId,
  'prescriber-id': values.selectedPrescriber?.prescriber_id ?? 0,
  ...clientPartsOf(values),
  longitude: values.clientLongitude,
  latitude: values.clientLatitude,
  'request-from': 'search-prescriber',
  'vendor-id': values.selectedPharmacy.map(({ id }) => id),
  ...evidencePartsOf(values),
  uploadConsentForm: values.uploads.filter((upload) => 'uri' in upload),
  'product-data': productDataOf(values.selectedProductsList),
});
