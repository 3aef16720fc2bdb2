import { newLineOf, pickerItemOf } from '@/components/prescriptions/products';
import type { ConnectRequestRecord } from '@/store/prescribers/types';
import * as rules from './cascade';
import type { Choice, Outcome } from './cascade';

const NAMES = ['', 'Meridian', 'Northgate'];
/** Products 10 to 19 are Meridian's, 20 to 29 Northgate's. */
const product = (prd_id: number) => {
  const vendor_id = Math.floor(prd_id / 10);
  return { prd_id, prd_name: `Product ${prd_id}`, prd_price: 5, vendor_id, vendor_name: NAMES[vendor_id] };
};
const prescriber = (id: number, more = {}) => ({ id: 300 + id, prescriber_id: id, ...more }) as ConnectRequestRecord;
const listed = <Row>(elements: Row[], total = elements.length) => ({ elements, total });
const FIRST = { page: 1, search: '' };

type Event = (choice: Choice) => Outcome;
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
  (ids: number[], asked = FIRST, total?: number): Event =>
  (it) =>
    rules.productsArrived(it, asked, listed(ids.map(product), total));
const pick =
  (...ids: number[]): Event =>
  (it) =>
    rules.productsPicked(it, [...it.lines, ...ids.map((id) => newLineOf(pickerItemOf(product(id))))]);
const byHand =
  (id: number): Event =>
  (it) =>
    rules.pharmacyChosen(it, { id, title: NAMES[id] });
const ask =
  (id: number, more = {}): Event =>
  (it) =>
    rules.prescriberChosen(it, prescriber(id, more));
const type =
  (text: string): Event =>
  (it) =>
    rules.searchTyped(it, text);

const productFirst: Event[] = [() => rules.startedAnew({ screen: 'NonPrescriberDashboard' })];
const prescriberFirst: Event[] = [() => rules.startedAnew({ prescriberUserId: '7', flag: true })];
const stored = {
  id: 1,
  prescriber_id: 7,
  vendor_ids: ['1'],
  products_data: [
    { id: '11', quantity: '3' },
    { id: 12, quantity: 2 },
  ],
};
const edit: Event[] = [() => rules.startedFrom(stored, { recreateFlag: true })];

const picked = [...productFirst, products([11, 21]), pick(21), pharmacies([1, 2])];
const offered = [...prescriberFirst, connections([6, 7]), pharmacies([1, 2])];
const restored = [...edit, connections([7]), pharmacies([1, 2]), products([11, 13])];
const paged = [...productFirst, type('a'), products([11], { page: 1, search: 'a' }, 2)];

function outcomeOf(events: Event[]) {
  const { choice, ...follows } = events.reduce<Outcome>((outcome, event) => event(outcome.choice), {
    choice: rules.NO_CHOICE,
  });
  return {
    prescriber: choice.prescriber?.prescriber_id,
    chosen: choice.chosen.map(({ id }) => id),
    vendor: rules.vendorOf(choice),
    products: choice.products.map(({ id }) => id),
    lines: choice.lines.map((line) => `${line.quantity} x ${line.product.id}`),
    sheet: choice.sheet,
    picksMany: choice.picksMany,
    page: follows.products,
    then: Object.entries(follows).flatMap(([name, value]) => (typeof value === 'string' ? value : value ? name : [])),
  };
}

test.each<[string, Event[], Partial<ReturnType<typeof outcomeOf>>]>([
  [
    'a product comes first, of any pharmacy',
    productFirst,
    { sheet: 'products', picksMany: false, vendor: 0, then: ['products'] },
  ],
  ['it tells the pharmacy', picked, { chosen: [2], vendor: [2], products: [], then: ['connections', 'products'] }],
  [
    'whose prescribers open by themselves',
    [...picked, connections([7])],
    { sheet: 'prescribers', picksMany: true, then: [] },
  ],
  [
    'a pharmacy that the user lacks is not chosen',
    [...productFirst, pick(21), pharmacies([1])],
    { chosen: [], then: [] },
  ],
  ['missing details stop the loads', [...productFirst, pick(21), pharmacies([2], true)], { then: ['missingDetails'] }],
  ['another pharmacy empties the lines', [...picked, byHand(1)], { lines: [], then: ['products', 'connections'] }],
  [
    'and drops who does not prescribe for it',
    [...picked, ask(7), byHand(1), connections([6])],
    { prescriber: undefined },
  ],
  ['but keeps who does', [...picked, ask(7), byHand(1), connections([6, 7])], { prescriber: 7 }],
  ["another pharmacy's product is dropped", [...picked, pick(11, 22)], { lines: ['1 x 21', '1 x 22'] }],
  ['a pharmacy without products is closed', [...picked, products([])], { then: ['maintenance'] }],
  ['a search without matches is not', [...offered, products([], { page: 1, search: 'z' })], { then: [] }],

  ['a prescriber comes first', offered, { prescriber: 7, chosen: [], vendor: [1, 2], then: ['products'] }],
  [
    'a stranger loads nothing',
    [...prescriberFirst, connections([6])],
    { prescriber: undefined, sheet: 'products', then: [] },
  ],
  [
    'splitting chooses no pharmacy for them',
    [...prescriberFirst, connections([7], true), pharmacies([1, 2])],
    { chosen: [] },
  ],
  [
    'a pick on page 2 loads page 1 of its pharmacy',
    [...offered, products([21], { page: 2, search: '' }), pick(21)],
    { chosen: [2], picksMany: true, page: FIRST },
  ],
  ['a prescriber without that pharmacy unchooses it', [...offered, pick(21), ask(6), pharmacies([1])], { chosen: [] }],
  ['a holiday is asked about first', [...offered, ask(6, { holiday_readable_date: 'May' })], { then: ['holiday'] }],
  [
    '"Yes" goes on',
    [...offered, ask(6, { holiday_readable_date: 'May' }), rules.prescriberKept],
    { prescriber: 6, then: ['pharmacies'] },
  ],

  ['an edit restores unlisted products too', restored, { prescriber: 7, chosen: [1], lines: ['3 x 11', '2 x 12'] }],
  [
    'once, and they outlast a pick',
    [...restored, pick(13), products([11, 12])],
    { lines: ['3 x 11', '2 x 12', '1 x 13'] },
  ],
  [
    'a pharmacy chosen by hand stays',
    [...restored, byHand(2), products([21]), pick(21), ask(6), pharmacies([1, 2])],
    { chosen: [2], lines: ['1 x 21'] },
  ],
  [
    'a pharmacy that returns takes no products of its stand-in',
    [...restored, connections([6, 7], true), ask(6), pharmacies([2]), pick(21), ask(7), pharmacies([1, 2])],
    { chosen: [1], lines: [] },
  ],
  [
    'a lost pharmacy splits, without its products',
    [...edit, connections([7], true), pharmacies([2]), products([21])],
    { chosen: [2], lines: [] },
  ],

  ['the end asks for the next page of the search', [...paged, rules.endReached], { page: { page: 2, search: 'a' } }],
  [
    'and again while it has not come',
    [...paged, rules.endReached, rules.endReached],
    { page: { page: 2, search: 'a' } },
  ],
  [
    'not past the last',
    [...paged, products([21], { page: 2, search: 'a' }, 2), rules.endReached],
    { products: [11, 21], then: [] },
  ],
  ['not while a new search waits', [...paged, type('ab'), rules.endReached], { then: [] }],
  ['a late search leaves a pharmacy whole', [...offered, type('a'), pick(21), rules.searchPaused], { then: [] }],
])('%s', (_, events, expected) => {
  expect(outcomeOf(events)).toMatchObject(expected);
});
