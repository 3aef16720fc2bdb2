// How practitioner, pharmacy, products and questions follow from each other in a prescription. `steps.ts` carries out
// what the rules call for.
import type { PrescriptionLineItem } from '@/components/prescriptions';
import { isOn, pennies, sameId } from '@/constants';
import { listOf } from '@/services/envelope';
import type { ConnectListAnswer, PharmacyListAnswer } from '@/store/prescribers/types';
import type { PharmacyQuestionRecord } from '@/store/prescriptions/types';
import type * as cascade from '../choice/cascade';
import { named, pharmaciesOf, type Pharmacy, wantedAmong, withPharmacy } from '../choice/choice';
import { objectionOf } from './prescriptionChecks';
import { type BehalfOfEntry, carriesRequest, type Prescription } from './prescriptionValues';

export type Step = 'request' | 'connections' | 'pharmacies' | 'questions' | 'warnOfPractitioner' | 'warnOfMaintenance';

export type Outcome = cascade.Outcome<Prescription, Step>;

export const firstStepOf = ({ mode }: Prescription): Step =>
  carriesRequest(mode) ? 'request' : mode === 'general' ? 'pharmacies' : 'connections';

/** A fee that was typed stays. */
const feeOf = (state: Prescription) =>
  pennies(state.prescriptionPrice) > 0
    ? state.prescriptionPrice
    : String(state.currentPrescriberProfile?.prescription_fee ?? '0');

function entriesOf(state: Prescription, answer: ConnectListAnswer) {
  const own = answer?.currentPrescriberProfile ?? state.currentPrescriberProfile;
  const fresh = own ? [{ id: own.id, title: 'Own clients', isSelf: true }] : [];
  const entries: BehalfOfEntry[] = state.behalfUsersPage === 1 ? fresh : [...state.behalfOfUsersList];
  for (const row of listOf(answer).elements) {
    if (entries.some(({ id }) => sameId(id, row.connect_other_prescriber_id))) continue;
    entries.push({
      id: row.connect_other_prescriber_id,
      title: row.name,
      allow_new_prescription: isOn(row.allow_new_prescription),
      invalid_non_prescriber_message: row.invalid_non_prescriber_message,
    });
  }
  return entries;
}

function openingEntryOf({ mode, preSelectedData }: Prescription, entries: BehalfOfEntry[], rowCount: number) {
  if (mode === 'productId') return entries.find(({ isSelf }) => isSelf);
  const preSelected = entries.find(({ id }) => sameId(id, preSelectedData.partyId));
  // For a request the server lists its practitioner alone.
  const isOnlyOne = carriesRequest(mode) && rowCount === 1;
  return preSelected ?? entries.find((entry) => isOnlyOne && entry.allow_new_prescription);
}

const withPractitioner = (state: Prescription, selectedBehalfOf: BehalfOfEntry) => ({
  selectedBehalfOf,
  prescriptionPrice: feeOf(state),
  // One's own clients are in the directory, and those of a practitioner are typed.
  patient: { ...state.patient, isExisting: !!selectedBehalfOf.isSelf || state.patient.isRequested },
});

export function connectionsArrived(state: Prescription, answer: ConnectListAnswer): Outcome {
  const entries = entriesOf(state, answer);
  const held = state.selectedBehalfOf;
  if (state.mode === 'general') {
    const listed = { behalfOfUsersList: entries, isLoadingUsers: false, multipleFlag: true };
    if (state.firstTimeFlag) return { ...listed, isChoosingBehalf: true };
    const isServed = !held || !!state.behalfUserSearch || entries.some(({ id }) => sameId(id, held.id));
    return isServed ? listed : { ...listed, selectedBehalfOf: undefined };
  }

  const listed = {
    behalfOfUsersList: entries,
    isLoadingUsers: false,
    behalfUsersPage: state.behalfUsersPage + 1,
    currentPrescriberProfile: answer?.currentPrescriberProfile ?? state.currentPrescriberProfile,
    enableSplitPrescription: isOn(answer?.enableSplitPrescription),
  };
  // A search or a further page changes neither the practitioner nor the fee that was typed.
  const pick = !held && openingEntryOf(state, entries, listOf(answer).elements.length);
  if (!pick) return listed;
  return { ...listed, ...withPractitioner({ ...state, ...listed }, pick), next: ['pharmacies'] };
}

/** Who is new joins the list. Nobody who is chosen, or has come with a further page, leaves it. */
export function connectionsRenewed(state: Prescription, answer: ConnectListAnswer) {
  const fresh = entriesOf({ ...state, behalfUsersPage: 1 }, answer);
  const others = state.behalfOfUsersList.filter(({ id }) => !fresh.some((entry) => sameId(entry.id, id)));
  return { behalfOfUsersList: [...fresh, ...others] };
}

export const practitionersSearched = (_: Prescription, behalfUserSearch: string): Outcome => ({
  behalfUserSearch,
  behalfOfUsersList: [],
  behalfUsersPage: 1,
  isLoadingUsers: true,
  next: ['connections'],
});

export const practitionerChosen = (state: Prescription, entry: BehalfOfEntry): Outcome => ({
  ...withPractitioner(state, entry),
  firstTimeFlag: false,
  next: state.mode === 'general' ? [] : ['pharmacies'],
});

export const practitionersClosed = ({ mode, firstTimeFlag }: Prescription): Outcome => ({
  isChoosingBehalf: false,
  firstTimeFlag: firstTimeFlag && mode !== 'general',
});

const turnedTo = (state: Prescription, pharmacies: Pharmacy[]): Outcome => ({
  ...withPharmacy(state, pharmacies),
  pharmacyQuestions: [],
  next: ['products', 'questions'],
});

function pharmacyAmong(options: Pharmacy[], state: Prescription): Outcome {
  const { mode, selectedPharmacy: held, selectedProductsList: lines } = state;
  if (mode === 'general')
    return lines.length ? pharmacyOfPick(state, named(options, lines[0].product.vendor_name)) : {};
  if (mode === 'behalfUserId' && !state.firstTimeFlag)
    return turnedTo(state, named(options, lines[0]?.product.vendor_name ?? held[0]?.title));

  const chosen = wantedAmong(options, state);
  if (!chosen.length) {
    const all = state.enableSplitPrescription ? options : [];
    const isLost = held.length > 0 || state.preSelectedData.pharmacyIds.length > 0;
    return all.length || isLost ? { ...turnedTo(state, all), selectedProductsList: [] } : {};
  }
  // What was answered for the pharmacy stays.
  return state.pharmacyQuestions.length
    ? { ...withPharmacy(state, chosen), next: ['products'] }
    : turnedTo(state, chosen);
}

export function pharmaciesArrived(state: Prescription, answer: PharmacyListAnswer): Outcome {
  const listed = pharmaciesOf(answer);
  const { next = [], ...choice } = pharmacyAmong(listed.prescriberPharmaciesData, state);
  const awaitsFirstPick = state.firstTimeFlag && !state.selectedProductsList.length;
  return {
    currentPrescriberProfile: answer?.currentPrescriberProfile ?? state.currentPrescriberProfile,
    ...listed,
    isPicking: state.isPicking || awaitsFirstPick,
    ...choice,
    next: [
      ...(awaitsFirstPick && !next.length ? ['products' as const] : next),
      ...(objectionOf(state) ? ['warnOfPractitioner' as const] : []),
    ],
  };
}

export function pharmacyChosen(state: Prescription, pharmacy: Pharmacy): Outcome {
  const isSettled = state.mode === 'behalfUserId' || state.mode === 'productPrescriptionId';
  const keepsPractitioners = isSettled && !state.behalfUserSearch;
  return {
    ...turnedTo(state, [pharmacy]),
    selectedProductsList: [],
    // The directions are by product, and stand again should the pharmacy have been a slip.
    patient: { ...state.patient, answers: {} },
    behalfUserSearch: '',
    behalfUsersPage: 1,
    preSelectedData: { ...state.preSelectedData, pharmacyIds: [] },
    next: keepsPractitioners ? ['products', 'questions'] : ['products', 'connections', 'questions'],
  };
}

const pharmacyOfPick = (state: Prescription, pharmacies: Pharmacy[]): Outcome => ({
  ...turnedTo(state, pharmacies),
  ...(state.mode === 'general'
    ? { next: ['connections', 'products', 'questions'] }
    : { multipleFlag: true, firstTimeFlag: false }),
});

export function productsPicked(state: Prescription, selectedProductsList: PrescriptionLineItem[]): Outcome {
  const options = state.prescriberPharmaciesData;
  if (!state.firstTimeFlag) return { selectedProductsList, multipleFlag: true };
  if (!options.length) return { selectedProductsList, next: ['pharmacies'] };
  return {
    selectedProductsList,
    ...pharmacyOfPick(state, named(options, selectedProductsList[0].product.vendor_name)),
  };
}

export const questionsArrived = (_: Prescription, answer: { questions?: PharmacyQuestionRecord[] }): Outcome => ({
  pharmacyQuestions: (answer?.questions ?? []).map((it) => it.ppq_question),
});
