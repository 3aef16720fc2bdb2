// What the prescription form holds, what a request brings into it, and how it is sent.
import dayjs from 'dayjs';
import { clientPartsOf, newPatients, patientOfRequest } from '@/components/prescriptions';
import type { Form, Signature } from '@/components/ui';
import { DateFormat, type Id, pennies } from '@/constants';
import type { ParamsOf } from '@/navigation/types';
import type { CurrentPrescriberProfile } from '@/store/prescribers/types';
import type { CreatePrescriptionRequestRecord, PrescriptionRequestRecord } from '@/store/prescriptions/types';
import { type PharmacyChoice, idsOf, NO_CHOICE } from '../choice/choice';

export type Params = ParamsOf<'CreatePrescriptionRequest'>;

/** In their order of precedence: answering a request, re-creating, for a practitioner, from a product's page. */
const MODES = ['productPrescriptionId', 'prescriptionId', 'behalfUserId', 'productId'] as const;

type Mode = (typeof MODES)[number] | 'general';

/** Whom the prescription is written for: a connected practitioner, or the prescriber's own clients. */
export type BehalfOfEntry = {
  id: Id;
  title: string;
  isSelf?: boolean;
  allow_new_prescription?: boolean;
  invalid_non_prescriber_message?: string | null;
};

/** The modes in which the first product that is picked decides the pharmacy. */
const startsWithPick = (mode: Mode) => mode === 'general' || mode === 'behalfUserId';

/** The modes that start from a request, whose practitioner cannot be changed. */
export const carriesRequest = (mode: Mode) => mode === 'productPrescriptionId' || mode === 'prescriptionId';

export function newPrescription(params: Params) {
  const mode: Mode = MODES.find((name) => params[name]) ?? 'general';
  const preSelectedData: PharmacyChoice['preSelectedData'] =
    mode === 'productId'
      ? { productId: params.productId, pharmacyIds: idsOf(params.pharmacyId) }
      : { partyId: params.behalfUserId, pharmacyIds: [] };
  return {
    ...NO_CHOICE,
    mode,
    preSelectedData,
    firstTimeFlag: startsWithPick(mode),
    isPicking: mode === 'general',
    multipleFlag: !startsWithPick(mode),
    productPrescriptionRequestId: 0 as Id,
    parentPrescriptionRequestId: 0 as Id,
    currentPrescriberProfile: undefined as CurrentPrescriberProfile | undefined,

    behalfOfUsersList: [] as BehalfOfEntry[],
    behalfUsersPage: 1,
    behalfUserSearch: '',
    selectedBehalfOf: undefined as BehalfOfEntry | undefined,
    isChoosingBehalf: false,
    isLoadingUsers: false,

    ...newPatients(),
    pharmacyQuestions: [] as string[],
    prescriptionDate: dayjs().format(DateFormat.dd_MM_yyyy),
    prescriptionPrice: '0',
    signature: {} as Signature,
  };
}

export type Prescription = ReturnType<typeof newPrescription>;
export type SectionProps = { form: Form<Prescription> };

/** A practitioner whose fees are pending gets no prescription that was not requested. */
export const mayReceive = (entry?: BehalfOfEntry) => !!entry?.isSelf || !!entry?.allow_new_prescription;

/** Own clients pay no fee, and the fee of a re-created prescription has been paid. */
export const isFree = ({ mode, selectedBehalfOf, patient }: Prescription) =>
  (mode === 'prescriptionId' && patient.isRequested) || !!selectedBehalfOf?.isSelf;

export function valuesOfRequest(request: PrescriptionRequestRecord, params: Params): Partial<Prescription> {
  if (params.productPrescriptionId) {
    const { behalfUserId: partyId, productId } = params;
    const asked = {
      ...request,
      client_phone_country: params.clientPhoneCountry || request.client_phone_country,
      client_country_code: params.clientCountryCode || request.client_country_code,
    };
    return {
      request,
      patient: patientOfRequest(asked, {
        clientLatitude: String(params.latitude ?? ''),
        clientLongitude: String(params.longitude ?? ''),
      }),
      productPrescriptionRequestId: params.productPrescriptionId,
      preSelectedData: { partyId, productId, pharmacyIds: idsOf(request.vendor_ids ?? params.pharmacyId) },
    };
  }
  return {
    request,
    patient: patientOfRequest(request),
    productPrescriptionRequestId: request.original_prescription_id ?? 0,
    parentPrescriptionRequestId: params.prescriptionId,
    pharmacyQuestions: (request.questions ?? []).map((it) => it.prpa_question),
    preSelectedData: { partyId: request.requester_id, pharmacyIds: idsOf(request.pharmacy_id) },
  };
}

/**
 * A prescription for another patient than the request's does not answer it: the server would close the request, and
 * hand on its forms.
 */
export function prescriptionOnWire(values: Prescription, code: string): CreatePrescriptionRequestRecord {
  const { patient } = values;
  const pharmacyIds = values.selectedPharmacy.map(({ id }) => id);
  return {
    'request-from': 'app',
    'verification-code': code,
    'prescription-request-id': patient.isRequested ? Number(values.productPrescriptionRequestId) : 0,
    'parent-prescription-request-id': patient.isRequested ? values.parentPrescriptionRequestId : 0,
    'behalf-of-prescriber': values.selectedBehalfOf?.id ?? 0,
    'vendor-id': pharmacyIds.length ? pharmacyIds : 0,
    // A practitioner's own patient is in no directory here, though a client of the same name may be.
    'client-id': carriesRequest(values.mode) || values.selectedBehalfOf?.isSelf ? patient.clientId : 0,
    'prescription-price': isFree(values) ? 0 : pennies(values.prescriptionPrice) / 100,
    ...clientPartsOf(patient),
    longitude: patient.clientLongitude,
    latitude: patient.clientLatitude,
    date: values.prescriptionDate,
    signature: values.signature.drawn ?? '',
    'product-data': values.selectedProductsList.map(({ product, quantity }) => ({
      id: product.id,
      quantity,
      direction: patient.directions[product.id] ?? '',
    })),
    prescription_notes: patient.notes,
    // The server takes the questions of all pharmacies under the first one.
    qas: values.pharmacyQuestions.length
      ? {
          [pharmacyIds[0]]: values.pharmacyQuestions.map((question) => ({
            question,
            answer: patient.answers[question],
          })),
        }
      : {},
  };
}
