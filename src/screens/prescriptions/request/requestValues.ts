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
import { type Id, isOn } from '@/constants';
import type { PickedFile } from '@/platform/PickedFile';
import type { PrescriptionRequestRecord, ProductPrescriptionRequestRecord } from '@/store/prescriptions/types';
import { type Choice, NO_CHOICE } from './cascade';

/** A file that was picked here, or one that the server holds with the edited request. */
export type Upload = PickedFile | { mcf_id: Id; prescription_media: string };

export type RequestValues = RequestClient &
  Evidence & {
    /** The request that is edited, or 0. */
    requestId: Id;
    choice: Choice;
    notes: string;
    uploads: Upload[];
  };

export const newRequest = (): RequestValues => ({
  ...newClient(),
  ...NO_EVIDENCE,
  requestId: 0,
  choice: NO_CHOICE,
  notes: '',
  uploads: [],
});

export const valuesOf = (request: PrescriptionRequestRecord, requestId: Id): RequestValues => ({
  ...newRequest(),
  ...clientOfRequest(request),
  requestId,
  linksMedicalForm: isOn(request.is_medical_form_enabled),
  notes: request.prescription_notes ?? '',
  uploads: request.uploaded_consent_forms ?? [],
});

export const requestChecks: Check<RequestValues>[] = [
  {
    field: 'choice.prescriber',
    when: (it) => !it.choice.prescriber?.prescriber_id,
    message: 'Please select a prescriber!',
  },
  { when: (it) => !it.choice.chosen.length, message: 'Please select a pharmacy!' },
  ...personChecks,
  ...addressChecks,
  ...lineChecks<RequestValues>('choice.lines', (it) => it.choice.lines),
  { when: (it) => forwardsUnsigned(it) && !it.forwardedIds.includes(MEDICAL_FORM), message: SIGNATURE_MISSING },
];

export const requestOf = ({ choice, ...values }: RequestValues): ProductPrescriptionRequestRecord => ({
  prp_id: values.requestId,
  'prescriber-id': choice.prescriber?.prescriber_id ?? 0,
  ...clientPartsOf(values),
  longitude: values.clientLongitude,
  latitude: values.clientLatitude,
  'request-from': 'search-prescriber',
  'vendor-id': choice.chosen.map(({ id }) => id),
  ...evidencePartsOf(values),
  uploadConsentForm: values.uploads.filter((upload) => 'uri' in upload),
  'product-data': productDataOf(choice.lines),
});
