import { newLineOf, newPatients, pickerItemOf } from '@/components/prescriptions';
import { clientOfRecord } from '@/components/prescriptions/client';
import { turnedTo } from '@/components/prescriptions/patient';
import { runChecks } from '@/components/ui';
import type { ConnectListAnswer, ConnectRequestRecord } from '@/store/prescribers/types';
import { prescriptionChecksOf } from './prescriptionChecks';
import {
  newPrescription,
  type Params,
  type Prescription,
  prescriptionOnWire,
  valuesOfRequest,
} from './prescriptionValues';
import * as rules from './rules';

const NORTH = { id: 1, title: 'North' };
const SOUTH = { id: 2, title: 'South' };
const PHARMACIES = { total: 2, elements: [NORTH, SOUTH].map(({ id, title }) => ({ vnd_id: id, vnd_name: title })) };
const CREAM = { prd_id: 7, prd_name: 'Cream', prd_price: 5, vendor_id: 2, vendor_name: 'South' };
const LINE = newLineOf(pickerItemOf(CREAM));
const ANSWERED = ['Seen?'];
const OWN = { id: 50, title: 'Own clients', isSelf: true };
const ANN = { id: 60, title: 'No. 60' };

const REQUEST = { productPrescriptionId: 9, behalfUserId: 60 };
const RECREATE = { prescriptionId: 9, behalfUserId: 60 };
const BEHALF = { behalfUserId: 60 };
const PRODUCT = { productId: 7, pharmacyId: '2' };

const opened = (params: Params, more?: Partial<Prescription>) => ({ ...newPrescription(params), ...more });

const listing = (...ids: number[]): ConnectListAnswer => ({
  total: ids.length,
  currentPrescriberProfile: { id: 50, prescription_fee: 25 },
  elements: ids.map(
    (id) => ({ connect_other_prescriber_id: id, name: `No. ${id}`, allow_new_prescription: 1 }) as ConnectRequestRecord,
  ),
});

test.each<[string, Prescription, number[], id: number | undefined, fee: string]>([
  ['a request', opened(REQUEST), [61, 60], 60, '25'],
  ['a request that names nobody', opened({ productPrescriptionId: 9 }), [61], 61, '25'],
  ['a re-creation', opened(RECREATE), [60], 60, '25'],
  ['a product', opened(PRODUCT), [60], 50, '25'],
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
  const after = { ...state, ...rules.connectionsArrived(state, listing(...ids)) };
  expect([after.selectedBehalfOf?.id, after.prescriptionPrice]).toEqual([id, fee]);
  expect(after.next).toEqual(id && !state.selectedBehalfOf ? ['pharmacies'] : undefined);
});

test('a further page adds only new practitioners', () => {
  const state = opened(BEHALF, { behalfUsersPage: 2, behalfOfUsersList: [OWN, ANN] });
  expect(rules.connectionsArrived(state, listing(60, 61)).behalfOfUsersList?.map(({ id }) => id)).toEqual([50, 60, 61]);
});

const preSelecting = (...pharmacyIds: number[]) => ({ preSelectedData: { pharmacyIds } });
const BOTH = ['products', 'questions'];

test.each<[string, Prescription, ids: number[], next: string[]]>([
  ['no pick yet', opened({}), [], ['products']],
  ['an earlier pick', opened({}, { selectedProductsList: [LINE] }), [2], ['connections', ...BOTH]],
  ['a split prescription', opened(BEHALF), [1, 2], BOTH],
  ['no split', opened(BEHALF, { enableSplitPrescription: false }), [], ['products']],
  ['another practitioner', opened(BEHALF, { firstTimeFlag: false, selectedProductsList: [LINE] }), [2], BOTH],
  ['a product', opened(PRODUCT), [2], BOTH],
  ['old answers', opened(RECREATE, { ...preSelecting(2), pharmacyQuestions: ANSWERED }), [2], ['products']],
  ['a pharmacy that is gone', opened(RECREATE, { ...preSelecting(3), enableSplitPrescription: false }), [], BOTH],
])('the pharmacies arrive after %s', (_, state, ids, next) => {
  const after = { ...state, ...rules.pharmaciesArrived(state, PHARMACIES) };
  expect(after.selectedPharmacy.map(({ id }) => id)).toEqual(ids);
  expect(after.next).toEqual(next);
});

test('a pharmacy chosen by hand keeps nothing of the last, and outlasts the pre-selected one', () => {
  const held = { selectedProductsList: [LINE], productList: [LINE.product], pharmacyQuestions: ANSWERED };
  const state = opened(RECREATE, { ...preSelecting(2), ...held, selectedPharmacy: [SOUTH] });
  const chosen = { ...state, ...rules.pharmacyChosen(state, NORTH) };
  expect(chosen).toMatchObject({ selectedProductsList: [], productList: [], pharmacyQuestions: [] });
  expect(rules.pharmaciesArrived(chosen, PHARMACIES).selectedPharmacy).toEqual([NORTH]);
});

test('the objection to a pre-selected practitioner is told', () => {
  const state = opened(REQUEST, { selectedBehalfOf: { ...ANN, invalid_non_prescriber_message: 'Not insured.' } });
  expect(rules.pharmaciesArrived(state, PHARMACIES).next).toContain('warnOfPractitioner');
});

test('another practitioner changes nothing of the patient', () => {
  const { patient } = newPatients();
  const typed = { ...patient, clientFirstName: 'Eve', notes: 'Asthma', answers: { 'Seen?': 'Yes' } };
  const state = opened({}, { selectedBehalfOf: { id: 61, title: 'No. 61' }, patient: typed, prescriptionPrice: '40' });
  expect(rules.practitionerChosen(state, ANN)).toMatchObject({ patient: typed, prescriptionPrice: '40' });
});

test('a search leaves the chosen practitioner alone', () => {
  const state = opened({}, { selectedBehalfOf: ANN, firstTimeFlag: false });
  const searched = { ...state, ...rules.practitionersSearched(state, 'zo') };
  expect({ ...searched, ...rules.connectionsArrived(searched, listing(61)) }).toMatchObject({
    selectedBehalfOf: ANN,
    isLoadingUsers: false,
  });
});

const EVE = { id: 9, requester_id: 60, client_id: 4, client_name: 'Eve Stone', client_dob: '01-02-1990' };
const ANOTHER = { cl_dt_id: 5, cl_dt_name: 'Ann Stone' };

test.each<[string, Params, isAnother: boolean, ids: [number, number], fee: number]>([
  ['the requested patient', REQUEST, false, [9, 0], 40],
  ['another', REQUEST, true, [0, 0], 40],
  ['the patient of a re-creation', RECREATE, false, [0, 9], 0],
  ['another than that', RECREATE, true, [0, 0], 40],
])('a prescription for %s', (_, params, isAnother, ids, fee) => {
  const state = opened(params, { ...valuesOfRequest(EVE, params), selectedBehalfOf: ANN, prescriptionPrice: '40' });
  const turned = isAnother ? turnedTo(state, clientOfRecord(ANOTHER), false) : {};
  const sent = prescriptionOnWire({ ...state, ...turned }, '1234');
  expect([sent['prescription-request-id'], sent['parent-prescription-request-id']]).toEqual(ids);
  expect([sent['behalf-of-prescriber'], sent['prescription-price']]).toEqual([60, fee]);
});

test('a practitioner whose fees are pending gets no prescription but for the requested patient', () => {
  const state = opened(REQUEST, { ...valuesOfRequest(EVE, REQUEST), selectedBehalfOf: ANN, selectedPharmacy: [NORTH] });
  const complaintAt = (values: Prescription) => runChecks(prescriptionChecksOf(values), values).first;
  expect(complaintAt(state)).not.toMatch(/fees are pending/);
  expect(complaintAt({ ...state, ...turnedTo(state, clientOfRecord(ANOTHER), false) })).toMatch(/fees are pending/);
});

test('a prescription bears the day of the clock on the wall', () => {
  // Half past midnight in London.
  jest.useFakeTimers({ now: new Date('2026-06-14T23:30:00Z') });
  expect(prescriptionOnWire(opened({}), '1234').date).toBe('15-06-2026');
  jest.useRealTimers();
});
