import { newLineOf, pickerItemOf } from '@/components/prescriptions/products';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import { productsArrived } from '../choice/choice';
import { newRequest, type RequestValues } from './requestValues';
import * as rules from './rules';

const NAMES = ['', 'Meridian', 'Northgate'];
/** Products 10 to 19 are Meridian's, 20 to 29 Northgate's. */
const product = (prd_id: number) => {
  const vendor_id = Math.floor(prd_id / 10);
  return { prd_id, prd_name: `Product ${prd_id}`, prd_price: 5, vendor_id, vendor_name: NAMES[vendor_id] };
};
const prescriber = (id: number, more = {}) => ({ id: 300 + id, prescriber_id: id, ...more }) as ConnectRequestRecord;
const listed = <Row>(elements: Row[]) => ({ elements, total: elements.length });

type Event = (values: RequestValues) => object;
const connections =
  (ids: number[], enableSplitPrescription = false): Event =>
  (it) =>
    rules.connectionsArrived(it, { ...listed(ids.map((id) => prescriber(id))), enableSplitPrescription });
const pharmacies =
  (ids: number[], nonPrescriberDetailsNotAdded = false): Event =>
  (it) =>
    rules.pharmaciesArrived(it, {
      ...listed(ids.map((vnd_id) => ({ vnd_id, vnd_name: NAMES[vnd_id] }))),
      nonPrescriberDetailsNotAdded,
    });
const products =
  (...ids: number[]): Event =>
  (it) =>
    productsArrived(it, listed(ids.map(product)));
const pick =
  (...ids: number[]): Event =>
  (it) =>
    rules.productsPicked(it, [...it.selectedProductsList, ...ids.map((id) => newLineOf(pickerItemOf(product(id))))]);
const byHand =
  (id: number): Event =>
  (it) =>
    rules.pharmacyChosen(it, { id, title: NAMES[id] });
const ask =
  (id: number, more = {}): Event =>
  (it) =>
    rules.prescriberChosen(it, prescriber(id, more));

const start =
  (params: Parameters<typeof newRequest>[0]): Event =>
  () =>
    newRequest(params);
const productFirst = [start({ screen: 'NonPrescriberDashboard' })];
const prescriberFirst = [start({ prescriberUserId: '7', flag: true })];
const stored = {
  id: 1,
  prescriber_id: 7,
  vendor_ids: ['1'],
  products_data: [
    { id: '11', quantity: '3' },
    { id: 12, quantity: 2 },
  ],
};
const edit: Event[] = [
  start({ prescriptionId: 1, recreateFlag: true }),
  (it) => rules.requestArrived(it, structuredClone(stored)),
];

const picked = [...productFirst, products(11, 21), pick(21), pharmacies([1, 2])];
const offered = [...prescriberFirst, connections([6, 7]), pharmacies([1, 2])];
const restored = [...edit, connections([7]), pharmacies([1, 2]), products(11, 12, 13)];

function outcomeOf(events: Event[]) {
  const after = events.reduce<RequestValues & { next?: string[] }>(
    (values, event) => ({ ...values, next: undefined, ...event(values) }),
    newRequest({}),
  );
  return {
    ...after,
    prescriber: after.selectedPrescriber?.prescriber_id,
    chosen: after.selectedPharmacy.map(({ id }) => id),
    lines: after.selectedProductsList.map((line) => `${line.quantity} x ${line.product.id}`),
    next: after.next ?? [],
  };
}

test.each<[string, Event[], Partial<ReturnType<typeof outcomeOf>>]>([
  ['a product comes first, of any pharmacy', productFirst, { isPicking: true, multipleFlag: false }],
  ['it tells the pharmacy', picked, { chosen: [2], next: ['connections', 'products'] }],
  [
    'whose prescribers open by themselves',
    [...picked, connections([7])],
    { isChoosingPrescriber: true, multipleFlag: true, next: [] },
  ],
  [
    'unless there are none',
    [...picked, connections([])],
    { isChoosingPrescriber: false, multipleFlag: true, next: ['tellOfNobody'] },
  ],
  [
    'a pharmacy that the user lacks is not chosen',
    [...productFirst, pick(21), pharmacies([1])],
    { chosen: [], next: [] },
  ],
  [
    'missing details stop the loads',
    [...productFirst, pick(21), pharmacies([2], true)],
    { next: ['tellOfMissingDetails'] },
  ],
  ['another pharmacy empties the lines', [...picked, byHand(1)], { lines: [], next: ['products', 'connections'] }],
  [
    'and drops who does not prescribe for it',
    [...picked, ask(7), byHand(1), connections([6])],
    { prescriber: undefined },
  ],
  ['but keeps who does', [...picked, ask(7), byHand(1), connections([6, 7])], { prescriber: 7 }],
  ["another pharmacy's product is dropped", [...picked, pick(11, 22)], { lines: ['1 x 21', '1 x 22'] }],

  ['a prescriber comes first', offered, { prescriber: 7, chosen: [], isPicking: true, next: ['products'] }],
  ['a stranger loads nothing', [...prescriberFirst, connections([6])], { prescriber: undefined, next: [] }],
  [
    'splitting chooses no pharmacy for them',
    [...prescriberFirst, connections([7], true), pharmacies([1, 2])],
    { chosen: [] },
  ],
  [
    'a pick on page 2 loads page 1 of its pharmacy',
    [...offered, (it) => ({ ...it, productPage: 2 }), products(21), pick(21)],
    { chosen: [2], multipleFlag: true, productPage: 1, next: ['products'] },
  ],
  [
    'a prescriber without that pharmacy unchooses it',
    [...offered, pick(21), ask(6), pharmacies([1])],
    { chosen: [], lines: [] },
  ],
  ['and one with it keeps all', [...offered, pick(21), ask(6), pharmacies([1, 2])], { chosen: [2], lines: ['1 x 21'] }],
  [
    'a holiday is asked about first',
    [...offered, ask(6, { holiday_readable_date: 'May' })],
    { next: ['askAboutHoliday'] },
  ],
  [
    '"Yes" goes on',
    [...offered, ask(6, { holiday_readable_date: 'May' }), rules.prescriberKept],
    { prescriber: 6, next: ['pharmacies'] },
  ],

  ['an edit restores everything', restored, { prescriber: 7, chosen: [1], lines: ['3 x 11', '2 x 12'] }],
  [
    'a pharmacy chosen by hand stays',
    [...restored, byHand(2), products(21), pick(21), ask(6), pharmacies([1, 2])],
    { chosen: [2], lines: ['1 x 21'] },
  ],
  [
    'a pharmacy that returns takes no products of its stand-in',
    [...restored, connections([6, 7], true), ask(6), pharmacies([2]), pick(21), ask(7), pharmacies([1, 2])],
    { chosen: [1], lines: [] },
  ],
  [
    'a lost pharmacy splits, without its products',
    [...edit, connections([7], true), pharmacies([2]), products(21)],
    { chosen: [2], lines: [] },
  ],
])('%s', (_, events, expected) => {
  expect(outcomeOf(events)).toMatchObject(expected);
});
