// How prescriber, pharmacy and products follow from each other in a practitioner's request. `steps.ts` carries out
// what the rules call for.
import { withRequest } from '@/components/prescriptions/patient';
import type { PrescriptionLineItem } from '@/components/prescriptions/products';
import { isOn, sameId } from '@/constants/values';
import { listOf } from '@/services/envelope';
import type { ConnectListAnswer, ConnectRequestRecord, PharmacyListAnswer } from '@/store/prescribers/types';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import type * as cascade from '../choice/cascade';
import { named, pharmaciesOf, type Pharmacy, wantedAmong, withPharmacy } from '../choice/choice';
import { type RequestValues, valuesOfRequest } from './requestValues';

export type Step =
  'request' | 'connections' | 'pharmacies' | 'askAboutHoliday' | 'tellOfNobody' | 'tellOfMissingDetails';

export type Outcome = cascade.Outcome<RequestValues, Step>;

export const firstStepOf = ({ mode }: RequestValues) =>
  (({ edit: 'request', productFirst: 'products', prescriberFirst: 'connections' }) as const)[mode];

export function requestArrived(old: RequestValues, request: PrescriptionRequestRecord): Outcome {
  const values = valuesOfRequest(request);
  return { ...values, patient: withRequest(old.patient, values.patient), next: ['connections', 'pharmacies'] };
}

export function connectionsArrived(old: RequestValues, answer: ConnectListAnswer): Outcome {
  const { mode, multipleFlag, preSelectedData } = old;
  const connections = listOf(answer).elements;
  const selectedPrescriber = connections.find((row) => sameId(row.prescriber_id, preSelectedData.partyId));
  const listed = {
    connections,
    selectedPrescriber,
    enableSplitPrescription: isOn(answer?.enableSplitPrescription),
  };
  if (mode !== 'productFirst') return { ...listed, next: selectedPrescriber ? ['pharmacies'] : [] };

  const kept = { ...listed, preSelectedData: { ...preSelectedData, partyId: selectedPrescriber?.prescriber_id } };
  if (!connections.length) return { ...kept, multipleFlag: true, next: ['tellOfNobody'] };
  return multipleFlag ? kept : { ...kept, multipleFlag: true, isChoosingPrescriber: true };
}

function byProduct(old: RequestValues, offered: Pharmacy[]): Outcome {
  const chosen = named(offered, old.selectedProductsList[0]?.product.vendor_name);
  return chosen.length ? { ...withPharmacy(old, chosen), next: ['connections', 'products'] } : {};
}

function byPrescriber(old: RequestValues, offered: Pharmacy[]): Outcome {
  const { selectedPharmacy: held, selectedProductsList: lines, firstTimeFlag } = old;
  const wanted = wantedAmong(offered, old);
  if (wanted.length) {
    // An earlier prescriber may have lacked the wanted pharmacy, and the lines be another's by now.
    const isSame = !held.length || sameId(held[0].id, wanted[0].id);
    return { ...withPharmacy(old, wanted), selectedProductsList: isSame ? lines : [], next: ['products'] };
  }

  const isEdited = old.mode === 'edit';
  const chosen = isEdited && old.enableSplitPrescription ? offered : [];
  return {
    ...withPharmacy(old, chosen),
    selectedProductsList: [],
    isPicking: firstTimeFlag || old.isPicking,
    next: isEdited && !chosen.length ? [] : ['products'],
  };
}

export function pharmaciesArrived(old: RequestValues, answer: PharmacyListAnswer): Outcome {
  const listed = pharmaciesOf(answer);
  const choice = (old.mode === 'productFirst' ? byProduct : byPrescriber)(old, listed.prescriberPharmaciesData);
  const lacksDetails = isOn(answer?.nonPrescriberDetailsNotAdded);
  return { ...listed, ...choice, ...(lacksDetails && { next: ['tellOfMissingDetails'] }) };
}

export const prescriberKept = ({ mode }: RequestValues): Outcome => ({
  next: mode === 'productFirst' ? [] : ['pharmacies'],
});

export const prescriberChosen = (old: RequestValues, selectedPrescriber: ConnectRequestRecord): Outcome => ({
  selectedPrescriber,
  preSelectedData: { ...old.preSelectedData, partyId: selectedPrescriber.prescriber_id },
  next: selectedPrescriber.holiday_readable_date ? ['askAboutHoliday'] : prescriberKept(old).next,
});

export const prescriberDropped = ({ preSelectedData }: RequestValues): Outcome => ({
  selectedPrescriber: undefined,
  preSelectedData: { ...preSelectedData, partyId: undefined },
});

export const pharmacyChosen = (old: RequestValues, pharmacy: Pharmacy): Outcome => ({
  ...withPharmacy(old, [pharmacy]),
  selectedProductsList: [],
  preSelectedData: { ...old.preSelectedData, pharmacyIds: [] },
  // Who prescribes for it is asked anew, unless the prescriber was there first.
  next: old.mode === 'prescriberFirst' || old.recreateFlag ? ['products'] : ['products', 'connections'],
});

export function productsPicked(old: RequestValues, picked: PrescriptionLineItem[]): Outcome {
  const { selectedPharmacy: held, prescriberPharmaciesData: offered, firstTimeFlag } = old;
  const isSold = ({ product }: PrescriptionLineItem) => sameId(product.vendor_id ?? held[0].id, held[0].id);
  const selectedProductsList = held.length ? picked.filter(isSold) : picked.slice(0, 1);
  const change = { selectedProductsList, multipleFlag: old.multipleFlag || firstTimeFlag };
  if (old.mode === 'productFirst') return { ...change, next: offered.length ? [] : ['pharmacies'] };

  const chosen = firstTimeFlag ? named(offered, selectedProductsList[0]?.product.vendor_name) : [];
  if (!chosen.length) return change;
  return { ...change, ...withPharmacy(old, chosen), firstTimeFlag: false, next: ['products'] };
}
