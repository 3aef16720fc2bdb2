import * as rules from './choice';
import { type PharmacyChoice, NO_CHOICE } from './choice';

const NORTH = { id: 1, title: 'North' };
const SOUTH = { id: 2, title: 'South' };
const row = (prd_id: number) => ({
  prd_id,
  prd_name: `No. ${prd_id}`,
  prd_price: 5,
  vendor_id: 1,
  vendor_name: 'North',
});
const page = (total: number, ...ids: number[]) => ({ total, elements: ids.map(row) });
const request = { id: 9, products_data: [{ id: '3', quantity: '2' }, { id: 1 }, { id: 8 }] };

/** Answers each request for products with the next page, and tells how many there were. */
function listing(start: Partial<PharmacyChoice>, ...pages: ReturnType<typeof page>[]) {
  let choice: PharmacyChoice = {
    ...NO_CHOICE,
    prescriberPharmaciesData: [NORTH, SOUTH],
    isLoadingProducts: true,
    ...start,
  };
  let next: string[] | undefined = ['products'];
  const asked: number[] = [];
  while (next?.includes('products')) {
    asked.push(choice.productPage);
    ({ next, ...choice } = { ...choice, ...rules.productsArrived(choice, pages[asked.length - 1]) });
  }
  const lines = choice.selectedProductsList.map((line) => [line.product.id, line.quantity]);
  return { choice, asked, next, lines };
}

test("a pharmacy's list comes whole, with the products of the request wherever they stand", () => {
  const { choice, asked, lines } = listing({ selectedPharmacy: [NORTH], request }, page(3, 1), page(3, 2), page(3, 3));
  expect([asked, choice.productList.length, choice.isLoadingProducts]).toEqual([[1, 2, 3], 3, false]);
  expect(lines).toEqual([
    [3, 2],
    [1, 1],
  ]);
});

test('a form needs no further pages once it has its lines', () => {
  const needsMore = (request: object | undefined, ...ids: number[]) => {
    const old = { ...NO_CHOICE, selectedPharmacy: [NORTH], request: request as PharmacyChoice['request'] };
    return rules.needsProducts({ ...old, ...rules.productsArrived(old, page(400, ...ids)) });
  };
  expect([needsMore(undefined, 5), needsMore(request, 3, 1), needsMore(request, 8, 3, 1)]).toEqual([
    false,
    true,
    false,
  ]);
});

test('what was picked meanwhile stays beside them, and what was removed afterwards does not return', () => {
  const picked = { product: { id: 1, title: 'No. 1' }, quantity: 5 };
  const first = listing({ selectedPharmacy: [NORTH], request, selectedProductsList: [picked] }, page(3, 1, 2, 3));
  expect(first.lines).toEqual([
    [3, 2],
    [1, 5],
  ]);
  const reload = { ...first.choice, ...rules.withPharmacy(first.choice, [NORTH]), selectedProductsList: [picked] };
  expect(listing(reload, page(3, 1, 2, 3)).lines).toEqual([[1, 5]]);
});

test('a server that repeats its page is not asked for ever', () => {
  expect(listing({ selectedPharmacy: [NORTH] }, page(9, 1, 2), page(9, 1, 2)).asked).toEqual([1, 2]);
});

test('while no pharmacy is chosen, the end of the list asks for the next page', () => {
  const { choice, asked } = listing({}, page(3, 1, 2));
  expect(asked).toEqual([1]);
  expect(rules.productsEndReached(choice)).toEqual({ productPage: 2, next: ['products'] });
  expect(rules.productsEndReached({ ...choice, isLoadingProducts: true })).toEqual({});
  const whole = { ...choice, ...rules.productsArrived({ ...choice, productPage: 2 }, page(3, 3)) };
  expect(whole.productList).toHaveLength(3);
  expect(rules.productsEndReached(whole)).toEqual({});
});

test.each<[Partial<PharmacyChoice>, string[]]>([
  [{ selectedPharmacy: [NORTH] }, ['warnOfMaintenance']],
  [{ productSearch: 'x' }, []],
  [{ prescriberPharmaciesData: [] }, []],
])('no products for %j lead to %j', (start, next) => expect(listing(start, page(0)).next).toEqual(next));

test('another pharmacy takes over nothing, and a late search does not undo its choice', () => {
  const { choice } = listing({ selectedPharmacy: [NORTH], request }, page(1, 1));
  const south = { ...choice, ...rules.withPharmacy(choice, [SOUTH]) };
  expect(south).toMatchObject({ productList: [], hasPreSelectedLines: false });
  expect(rules.productsSearched(south, 'cr')).toEqual({});
  expect(rules.productsSearched(NO_CHOICE, 'cr')).toMatchObject({ productSearch: 'cr', next: ['products'] });
});
