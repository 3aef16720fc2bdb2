/*
 * Exercises the cascade rules as plain functions, without requests or timers. A test builds a
 * state with `opened`, gives it to a rule with an answer or a choice, and inspects the returned
 * change, in places merged over the state just as the form would merge it. The records at the top
 * are tied together by ids and names, so changing one of them can shift the expectations of
 * several tables.
 */
import { newLineOf, pickerItemOf } from '@/components/prescriptions';
import type { ConnectListAnswer, ConnectRequestRecord } from '@/store/prescribers/types';
import * as rules from './cascade';
import { newPrescription, type Params, type Prescription } from './prescriptionValues';

const NORTH = { id: 1, title: 'North' };
const SOUTH = { id: 2, title: 'South' };
const PHARMACIES = { total: 2, elements: [NORTH, SOUTH].map(({ id, title }) => ({ vnd_id: id, vnd_name: title })) };
/**
 * South sells the cream, so a line with it leads to pharmacy 2 through the vendor's name.
 */
const CREAM = { prd_id: 7, prd_name: 'Cream', prd_price: 5, vendor_id: 2, vendor_name: 'South' };
const LINE = { ...newLineOf(pickerItemOf(CREAM)), direction: 'Daily' };
const ANSWERED = [{ question: 'Seen?', answer: 'Yes' }];
const OWN = { id: 50, title: 'Own clients', isSelf: true };
const ANN = { id: 60, title: 'No. 60' };

const REQUEST = { productPrescriptionId: 9, behalfUserId: 60 };
const RECREATE = { prescriptionId: 9, behalfUserId: 60 };
const BEHALF = { behalfUserId: 60 };
const PRODUCT = { productId: 7, pharmacyId: '2' };

/**
 * The extra values are spread last and replace whole fields, nested ones included.
 */
const opened = (params: Params, more?: Partial<Prescription>) => ({ ...newPrescription(params), ...more });

/**
 * The prescriber's own profile comes with every listing: its id 50 becomes the "Own clients"
 * entry, and its fee of 25 is the source of the '25' expected below.
 */
const listing = (...ids: number[]): ConnectListAnswer => ({
  total: ids.length,
  currentPrescriberProfile: { id: 50, prescription_fee: 25 },
  elements: ids.map(
    (id) => ({ connect_other_prescriber_id: id, name: `No. ${id}`, allow_new_prescription: 1 }) as ConnectRequestRecord,
  ),
});

// The ids are the listed practitioners, followed by the expected choice and fee. A request that
// names nobody still gets 61, since that is the sole row and it allows new prescriptions; BEHALF
// asks for 60, finds only 61 and gets nobody. In the search with one hit, 60 and the typed '40'
// stay although 60 is not among the hits.
test.each<[string, Prescription, number[], id: number | undefined, fee: string]>([
  ['a request', opened(REQUEST), [61, 60], 60, '25'],
  ['a request that names nobody', opened({ productPrescriptionId: 9 }), [61], 61, '25'],
  ['a re-creation', opened(RECREATE), [60], 60, '0'],
  ['a product', opened(PRODUCT), [60], 50, '0'],
  ['a practitioner who is not listed', opened(BEHALF), [61], undefined, '0'],
  ['a search with one hit', opened(BEHALF, { selectedBehalfOf: ANN, prescriptionPrice: '40' }), [61], 60, '40'],
  ['own clients', opened(PRODUCT, { selectedBehalfOf: OWN }), [61], 50, '0'],
  [
    'a pharmacy that the choice lacks',
    opened({}, { selectedBehalfOf: ANN, firstTimeFlag: false }),
    [61],
    undefined,
    '0',
  ],
])('the practitioners arrive for %s', (_, state, ids, id, fee) => {
  const after = { ...state, ...rules.practitionersArrived(state, listing(...ids)) };
  expect([after.selectedBehalfOf?.id, after.prescriptionPrice]).toEqual([id, fee]);
  // Pharmacies are loaded only when this answer made the choice. A practitioner held before, or
  // none at all, leaves `next` unset.
  expect(after.next).toEqual(id && !state.selectedBehalfOf ? ['pharmacies'] : undefined);
});

// On page 2 the held list is the starting point: 60 is already in it and is skipped, 61 is
// appended, and the own entry 50 is not added a second time.
test('a further page adds only new practitioners', () => {
  const state = opened(BEHALF, { behalfUsersPage: 2, behalfOfUsersList: [OWN, ANN] });
  expect(rules.practitionersArrived(state, listing(60, 61)).behalfOfUsersList?.map(({ id }) => id)).toEqual([
    50, 60, 61,
  ]);
});

const preSelecting = (...pharmacyIds: number[]) => ({ preSelectedData: { pharmacyIds } });
const BOTH = ['products', 'questions'];

// The ids are the pharmacies selected afterwards. Old answers drop 'questions' from the steps,
// because loading them again would blank the answers. The pharmacy that is gone has id 3, which
// neither option matches; without splitting, the selection ends up empty, yet products and
// questions are still asked for.
test.each<[string, Prescription, ids: number[], next: string[]]>([
  ['no pick yet', opened({}), [], []],
  ['an earlier pick', opened({}, { selectedProductsList: [LINE] }), [2], ['practitioners', ...BOTH]],
  ['a split prescription', opened(BEHALF), [1, 2], BOTH],
  ['no split', opened(BEHALF, { enableSplitPrescription: false }), [], []],
  ['another practitioner', opened(BEHALF, { firstTimeFlag: false, selectedProductsList: [LINE] }), [2], BOTH],
  ['a product', opened(PRODUCT), [2], BOTH],
  ['old answers', opened(RECREATE, { ...preSelecting(2), pharmacyQuestions: ANSWERED }), [2], ['products']],
  ['a pharmacy that is gone', opened(RECREATE, { ...preSelecting(3), enableSplitPrescription: false }), [], BOTH],
])('the pharmacies arrive after %s', (_, state, ids, next) => {
  const after = { ...state, ...rules.pharmaciesArrived(state, PHARMACIES) };
  expect(after.selectedPharmacy.map(({ id }) => id)).toEqual(ids);
  expect(after.next).toEqual([...next, 'pause']);
});

// Pharmacy 2 was pre-selected and North has id 1. Were the pre-selected ids kept after the choice,
// the next list of pharmacies would bring South back.
test('a pharmacy chosen by hand keeps nothing of the last, and outlasts the pre-selected one', () => {
  const held = { selectedProductsList: [LINE], productList: [LINE.product], pharmacyQuestions: ANSWERED };
  const state = opened(RECREATE, { ...preSelecting(2), ...held, selectedPharmacy: [SOUTH] });
  const chosen = { ...state, ...rules.pharmacyChosen(state, NORTH) };
  expect(chosen).toMatchObject({ selectedProductsList: [], productList: [], pharmacyQuestions: [] });
  expect(rules.pharmaciesArrived(chosen, PHARMACIES).selectedPharmacy).toEqual([NORTH]);
});

/**
 * Product 8 is not in the arriving list and yields no line. The text id '7' matches the numeric 7,
 * and the quantity '3' becomes a number.
 */
const requested = { id: 9, products_data: [{ id: 8 }, { id: '7', quantity: '3' }] };

test.each<[string, Prescription, object[]]>([
  ['the product of the page', opened(PRODUCT), [{ quantity: 1, direction: '' }]],
  ['what was entered', opened(PRODUCT, { selectedProductsList: [LINE] }), [LINE]],
  ['the request', opened(REQUEST, { request: requested }), [{ product: { id: 7 }, quantity: 3 }]],
  ['nothing', opened({}), []],
])('the products arrive, and the lines hold %s', (_, state, lines) => {
  expect(rules.productsArrived(state, { elements: [CREAM], total: 1 }).selectedProductsList).toMatchObject(lines);
});

// The warning needs all three at once: an empty list, no search text and at least one pharmacy. A
// search for 'x' without hits is an ordinary result.
test.each([
  [[NORTH], '', ['warnOfMaintenance']],
  [[NORTH], 'x', []],
  [[], '', []],
])('no products of %j for "%s"', (prescriberPharmaciesData, productSearch, next) => {
  const state = opened({}, { prescriberPharmaciesData, productSearch });
  expect(rules.productsArrived(state, { elements: [], total: 0 }).next).toEqual(next);
});

// With a line already picked, the end of the pause must not open the picker or load products
// again.
test('neither a late search nor the pause undoes a pick', () => {
  const state = opened({}, { selectedPharmacy: [SOUTH], selectedProductsList: [LINE] });
  expect(rules.productsSearched(state, 'cr')).toEqual({});
  expect(rules.pauseEnded(state)).toEqual({ next: [] });
});

// The exact list also shows that no product load joins the warning, as no first pick is awaited in
// this state.
test('the pause ends with the objection to a pre-selected practitioner', () => {
  const state = opened(REQUEST, { selectedBehalfOf: { ...ANN, invalid_non_prescriber_message: 'Not insured.' } });
  expect(rules.pauseEnded(state).next).toEqual(['warnOfPractitioner']);
});

// ANN is not the own entry, so client 4 is reset to 0 and the fee comes from the profile.
test("a practitioner is not given the id of the prescriber's own client", () => {
  const state = opened(
    {},
    { clientId: 4, isExisting: true, currentPrescriberProfile: { id: 50, prescription_fee: 25 } },
  );
  expect(rules.practitionerChosen(state, ANN)).toMatchObject({
    clientId: 0,
    isExisting: false,
    prescriptionPrice: '25',
  });
});
