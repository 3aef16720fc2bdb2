// How practitioner, pharmacy, products and questions follow from each other. Each rule takes the form's values and
// an answer or a choice, and gives what changes and what happens next.
import { newLineOf, pickerItemOf, type PrescriptionLineItem, type ProductPickerItem } from '@/components/prescriptions';
import { isOn, pennies, sameId } from '@/constants';
import { listOf, type ListOf } from '@/services/envelope';
import type { ConnectListAnswer, PharmacyListAnswer } from '@/store/prescribers/types';
import type { PharmacyQuestionRecord } from '@/store/prescriptions/types';
import type { PharmacyProductRecord } from '@/store/shop/types';
import { named, pharmaciesOf, type Pharmacy } from '../pharmacies';
import { type BehalfOfEntry, carriesRequest, isFree, type Prescription } from './prescriptionValues';

/** Five loads, the pause that follows the pharmacies, and two alerts. */
export type Step =
  | 'request'
  | 'practitioners'
  | 'pharmacies'
  | 'products'
  | 'questions'
  | 'pause'
  | 'warnOfPractitioner'
  | 'warnOfMaintenance';

/**
 * `next` is not a form value; the runner takes it off before storing the rest. The steps run in
 * the order given, and leaving it out means the same as an empty list.
 */
export type Outcome = Partial<Prescription> & { next?: Step[] };

/**
 * A request has to be read first because its values feed the loads that follow. In 'general' mode
 * the pharmacy comes before the practitioner, in the remaining modes after.
 */
export const firstStepOf = ({ mode }: Prescription): Step =>
  carriesRequest(mode) ? 'request' : mode === 'general' ? 'pharmacies' : 'practitioners';

const ownFeeOf = ({ currentPrescriberProfile }: Prescription) =>
  String(currentPrescriberProfile?.prescription_fee ?? '0');

/**
 * Page 1 starts over with the own entry in front; a later page starts from a copy, so that pushing
 * does not alter the array held by the form. Rows whose id is already present are skipped, which
 * also covers duplicates within one answer.
 */
function entriesOf(state: Prescription, answer: ConnectListAnswer) {
  const own = answer?.currentPrescriberProfile;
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

/**
 * A product page is for own clients. Otherwise a pre-selected id wins, and a lone row is taken
 * only if it allows new prescriptions. The own entry carries no such permission, so it can't be
 * mistaken for that row.
 */
function openingEntryOf({ mode, preSelectedData }: Prescription, entries: BehalfOfEntry[], rowCount: number) {
  if (mode === 'productId') return entries.find(({ isSelf }) => isSelf);
  const preSelected = entries.find(({ id }) => sameId(id, preSelectedData.behalfOfUserId));
  // For a request the server lists its practitioner alone.
  const isOnlyOne = carriesRequest(mode) && rowCount === 1;
  return preSelected ?? entries.find((entry) => isOnlyOne && entry.allow_new_prescription);
}

export function practitionersArrived(state: Prescription, answer: ConnectListAnswer): Outcome {
  const entries = entriesOf(state, answer);
  const held = state.selectedBehalfOf;
  // Here practitioners load after the pharmacy, so a held one is looked up again and becomes
  // undefined if the new list lacks it. The first time round, the chooser opens instead and the
  // held value is left alone.
  if (state.mode === 'general') {
    const selectedBehalfOf = entries.find(({ id }) => sameId(id, held?.id));
    const choice = state.firstTimeFlag ? { isChoosingBehalf: true } : { selectedBehalfOf };
    return { behalfOfUsersList: entries, multipleFlag: true, ...choice };
  }

  // The page number moves on with each answer, from 1 to 2 for instance, so the next load asks for
  // the following page.
  const listed = {
    behalfOfUsersList: entries,
    behalfUsersPage: state.behalfUsersPage + 1,
    currentPrescriberProfile: answer?.currentPrescriberProfile ?? state.currentPrescriberProfile,
    enableSplitPrescription: isOn(answer?.enableSplitPrescription),
  };
  // A search or a further page changes neither the practitioner nor the fee that was typed.
  const pick = !held && openingEntryOf(state, entries, listOf(answer).elements.length);
  // Returning without `next` keeps a search or a further page from loading the pharmacies again.
  if (!pick) return listed;
  // The fee is worked out from the merged state, because the profile may have arrived with this
  // very answer: a profile fee of 25 gives '25', or '0' when the prescription is free.
  const chosen = { ...state, ...listed, selectedBehalfOf: pick };
  return {
    ...listed,
    selectedBehalfOf: pick,
    isExisting: state.isExisting || !!pick.isSelf,
    prescriptionPrice: isFree(chosen) ? '0' : ownFeeOf(chosen),
    next: ['pharmacies'],
  };
}

/**
 * Going back to page 1 makes the next answer replace the list rather than add to it.
 */
export const practitionersSearched = (_: Prescription, behalfUserSearch: string): Outcome => ({
  behalfUserSearch,
  behalfOfUsersList: [],
  behalfUsersPage: 1,
  next: ['practitioners'],
});

/**
 * A fee above zero survives the change: '40' stays '40', while '0' gives way to the prescriber's
 * own fee. Own clients always cost '0'. The client id is kept only for own clients, since it would
 * not belong to another practitioner's patient.
 */
export function practitionerChosen(state: Prescription, entry: BehalfOfEntry): Outcome {
  const hasFee = pennies(state.prescriptionPrice) > 0;
  return {
    selectedBehalfOf: entry,
    isExisting: !!entry.isSelf,
    clientId: entry.isSelf ? state.clientId : 0,
    prescriptionPrice: entry.isSelf ? '0' : hasFee ? state.prescriptionPrice : ownFeeOf(state),
    firstTimeFlag: false,
    next: state.mode === 'general' ? [] : ['pharmacies'],
  };
}

/**
 * In 'general' mode, closing the chooser ends the first round, so that later answers look up the
 * held practitioner instead of opening it again. The other modes keep their flag.
 */
export const practitionersClosed = ({ mode, firstTimeFlag }: Prescription): Outcome => ({
  isChoosingBehalf: false,
  firstTimeFlag: firstTimeFlag && mode !== 'general',
});

/** Nothing of another pharmacy stays, even when the loads that follow should fail. */
function withPharmacy(state: Prescription, selectedPharmacy: Pharmacy[]): Outcome {
  // Products are tied to pharmacies by vendor name, so with North selected a product of South
  // leaves the list at once, before the new load answers.
  const isSold = (product: ProductPickerItem) => named(selectedPharmacy, product.vendor_name).length > 0;
  return {
    selectedPharmacy,
    productList: state.productList.filter(isSold),
    productSearch: '',
    pharmacyQuestions: [],
    next: ['products', 'questions'],
  };
}

function pharmacyAmong(options: Pharmacy[], state: Prescription): Outcome {
  const { mode, selectedPharmacy: held, selectedProductsList: lines } = state;
  // The first line decides the pharmacy here; without lines the selection stays as it is.
  if (mode === 'general')
    return lines.length ? pharmacyOfPick(state, named(options, lines[0].product.vendor_name)) : {};
  // After a change of practitioner the pharmacy is found again by name, from the first line or
  // else from the one held, in case the new practitioner works with it too.
  if (mode === 'behalfUserId' && !state.firstTimeFlag)
    return withPharmacy(state, named(options, lines[0]?.product.vendor_name ?? held[0]?.title));

  const { pharmacyIds } = state.preSelectedData;
  // Pre-selected ids outrank the held pharmacy, which is why a choice by hand has to clear them.
  const wanted = pharmacyIds.length ? pharmacyIds : held.map(({ id }) => id);
  const chosen = options.filter((option) => wanted.some((id) => sameId(id, option.id)));
  if (!chosen.length) {
    // Nothing wanted was found. With splitting allowed all options are selected, otherwise none,
    // and the lines go in both cases. If nothing was wanted and nothing can be offered, the form
    // is left as it is.
    const all = state.enableSplitPrescription ? options : [];
    return all.length || wanted.length ? { ...withPharmacy(state, all), selectedProductsList: [] } : {};
  }
  // Answers already given are kept by going round `withPharmacy`, which would empty them, and by
  // not loading the questions, which would replace them with blank ones.
  if (state.pharmacyQuestions.length) return { selectedPharmacy: chosen, next: ['products'] };
  return withPharmacy(state, chosen);
}

/**
 * The pause is appended last, after whatever the selection asks for, even if that is nothing.
 * Until a first pick is made the products count as loading, because their load may start only when
 * the pause ends.
 */
export function pharmaciesArrived(state: Prescription, answer: PharmacyListAnswer): Outcome {
  const options = pharmaciesOf(answer);
  const { next = [], ...choice } = pharmacyAmong(options, state);
  return {
    currentPrescriberProfile: answer?.currentPrescriberProfile ?? state.currentPrescriberProfile,
    prescriberPharmaciesData: options,
    isLoadingProducts: awaitsFirstPick(state),
    ...choice,
    next: [...next, 'pause'],
  };
}

const awaitsFirstPick = (state: Prescription) => state.firstTimeFlag && !state.selectedProductsList.length;

/**
 * Both outcomes can occur together: the objection is raised first, then the products load for the
 * picker that opens.
 */
export function pauseEnded(state: Prescription): Outcome {
  const next: Step[] = state.selectedBehalfOf?.invalid_non_prescriber_message ? ['warnOfPractitioner'] : [];
  return awaitsFirstPick(state) ? { isPicking: true, next: [...next, 'products'] } : { next };
}

/**
 * `next` comes after the spread and so replaces the steps from `withPharmacy`. Outside the two
 * modes named here, the practitioners are loaded again as well, since their query includes the
 * pharmacy.
 */
export function pharmacyChosen(state: Prescription, pharmacy: Pharmacy): Outcome {
  const keepsPractitioners = state.mode === 'behalfUserId' || state.mode === 'productPrescriptionId';
  return {
    ...withPharmacy(state, [pharmacy]),
    selectedProductsList: [],
    preSelectedData: { ...state.preSelectedData, pharmacyIds: [] },
    next: keepsPractitioners ? ['products', 'questions'] : ['products', 'practitioners', 'questions'],
  };
}

/**
 * A requested product that is not on sale yields no line, and a missing quantity counts as 1. The
 * single pre-selected product is used only if no requested product was found.
 */
function preSelectedLinesOf({ preSelectedData: { productId }, request }: Prescription, products: ProductPickerItem[]) {
  const requested = (request?.products_data ?? []).flatMap(({ id, quantity, direction }) => {
    const product = products.find((it) => sameId(it.id, id));
    return product ? [{ product, quantity: Number(quantity ?? 1), direction: direction ?? '' }] : [];
  });
  return requested.length ? requested : products.filter(({ id }) => sameId(id, productId)).map(newLineOf);
}

export function productsArrived(state: Prescription, answer: ListOf<PharmacyProductRecord>): Outcome {
  const productList = listOf(answer).elements.map(pickerItemOf);
  const lines = state.selectedProductsList;
  // An empty list means maintenance only without search text and with pharmacies to sell; a search
  // may simply find nothing.
  const isClosed = !productList.length && !state.productSearch && state.prescriberPharmaciesData.length > 0;
  return {
    productList,
    isLoadingProducts: false,
    selectedProductsList: lines.length ? lines : preSelectedLinesOf(state, productList),
    next: isClosed ? ['warnOfMaintenance'] : [],
  };
}

/** A search that was still waiting when a pick settled the pharmacy is dropped. */
export const productsSearched = (state: Prescription, productSearch: string): Outcome =>
  state.selectedPharmacy.length ? {} : { productSearch, next: ['products'] };

/**
 * In 'general' mode the practitioners still have to be loaded for the new pharmacy, so the steps
 * are replaced and the first round goes on. Otherwise the pick ends it, and the steps from
 * `withPharmacy` stand.
 */
const pharmacyOfPick = (state: Prescription, pharmacies: Pharmacy[]): Outcome => ({
  ...withPharmacy(state, pharmacies),
  ...(state.mode === 'general'
    ? { next: ['practitioners', 'products', 'questions'] }
    : { multipleFlag: true, firstTimeFlag: false }),
});

export function productsPicked(state: Prescription, selectedProductsList: PrescriptionLineItem[]): Outcome {
  const options = state.prescriberPharmaciesData;
  // Once the first round is over the pharmacy is settled, so a pick changes only the lines.
  if (!state.firstTimeFlag) return { selectedProductsList, multipleFlag: true };
  // The lines are stored before the options exist; `pharmaciesArrived` can then derive the
  // pharmacy from them.
  if (!options.length) return { selectedProductsList, next: ['pharmacies'] };
  // The first line's vendor decides for the whole pick, so this path relies on at least one line.
  return {
    selectedProductsList,
    ...pharmacyOfPick(state, named(options, selectedProductsList[0].product.vendor_name)),
  };
}

/**
 * The answers start blank and the whole list is replaced, so whatever was entered before does not
 * carry over.
 */
export const questionsArrived = (_: Prescription, answer: { questions?: PharmacyQuestionRecord[] }): Outcome => ({
  pharmacyQuestions: (answer?.questions ?? []).map(({ ppq_question }) => ({ question: ppq_question, answer: '' })),
});
