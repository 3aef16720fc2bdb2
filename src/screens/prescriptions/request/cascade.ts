// Prescriber, pharmacy and products depend on one another. Each function takes the choice and what has happened,
// and gives the new choice with what must follow. `cascadeRunner.ts` carries that out.
import { pickerItemOf, type PrescriptionLineItem, type ProductPickerItem } from '@/components/prescriptions/products';
import { type Id, isOn, sameId } from '@/constants/values';
import type { ParamsOf } from '@/navigation/types';
import { listOf, type ListOf } from '@/services/envelope';
import type { ConnectListAnswer, ConnectRequestRecord, PharmacyListAnswer } from '@/store/prescribers/types';
import type { PrescriptionProductLine, PrescriptionRequestRecord } from '@/store/prescriptions/types';
import type { PharmacyProductRecord } from '@/store/shop/types';
import { named, pharmaciesOf, type Pharmacy, vendorsOf } from '../pharmacies';

export type ProductPage = { page: number; search: string };
type Params = ParamsOf<'RequestPrescription'>;

export type Choice = {
  mode: 'edit' | 'productFirst' | 'prescriberFirst';
  /** Choosing a pharmacy asks anew who prescribes for it. */
  followsPharmacy: boolean;
  /** What to choose when its list arrives. A choice by hand takes its place. */
  wantedPrescriberId?: Id | null;
  wantedPharmacyIds?: Id[] | null;
  /** The edited request's products, until they have been restored. */
  storedLines?: PrescriptionProductLine[] | null;
  /** The server lets one request go to all pharmacies. */
  splits: boolean;

  connections: ConnectRequestRecord[];
  prescriber?: ConnectRequestRecord;
  /** Missing until they have been loaded. */
  pharmacies?: Pharmacy[];
  /** All are sent; the first decides what is listed. */
  chosen: Pharmacy[];
  products: ProductPickerItem[];
  /** The last page of `products`, and how many there are in all. */
  listed?: ProductPage & { total: number };
  search: string;
  isLoadingProducts: boolean;
  lines: PrescriptionLineItem[];

  sheet?: 'products' | 'prescribers';
  picksMany: boolean;
  /** The prescriber is known, and the first product will tell the pharmacy. */
  awaitsFirstProduct: boolean;
};

export type Outcome = {
  choice: Choice;
  connections?: boolean;
  pharmacies?: boolean;
  products?: ProductPage;
  alert?: 'holiday' | 'missingDetails' | 'maintenance';
};

export const NO_CHOICE: Choice = {
  mode: 'edit',
  followsPharmacy: false,
  splits: true,
  connections: [],
  chosen: [],
  products: [],
  search: '',
  isLoadingProducts: false,
  lines: [],
  picksMany: true,
  awaitsFirstProduct: false,
};

const FIRST_PAGE = { page: 1, search: '' };

/** The products of the pharmacy before must not be on offer while the new ones load. */
const turnedTo = (choice: Choice, chosen: Pharmacy[]): Choice =>
  choice.chosen[0]?.id === chosen[0]?.id
    ? { ...choice, chosen }
    : { ...choice, chosen, products: [], listed: undefined };

export function startedAnew({ screen, prescriberUserId }: Params): Outcome {
  const picking = { ...NO_CHOICE, sheet: 'products', picksMany: false } as const;
  if (screen === 'NonPrescriberDashboard')
    return { choice: { ...picking, mode: 'productFirst', followsPharmacy: true }, products: FIRST_PAGE };
  return {
    choice: { ...picking, mode: 'prescriberFirst', wantedPrescriberId: prescriberUserId, awaitsFirstProduct: true },
    connections: true,
  };
}

export const startedFrom = (request: PrescriptionRequestRecord, { recreateFlag }: Params): Outcome => ({
  choice: {
    ...NO_CHOICE,
    followsPharmacy: !recreateFlag,
    wantedPrescriberId: request.prescriber_id,
    wantedPharmacyIds: request.vendor_ids,
    storedLines: request.products_data,
  },
  connections: true,
  pharmacies: true,
});

export function connectionsArrived(old: Choice, answer: ConnectListAnswer): Outcome {
  const connections = listOf(answer).elements;
  const prescriber = connections.find((row) => sameId(row.prescriber_id, old.wantedPrescriberId));
  const choice = { ...old, connections, prescriber, splits: isOn(answer?.enableSplitPrescription) };
  if (old.mode !== 'productFirst') return { choice, pharmacies: !!prescriber };
  const kept = { ...choice, wantedPrescriberId: prescriber?.prescriber_id };
  return { choice: old.picksMany ? kept : { ...kept, picksMany: true, sheet: 'prescribers' } };
}

export function pharmaciesArrived(old: Choice, answer: PharmacyListAnswer): Outcome {
  const pharmacies = pharmaciesOf(answer);
  const outcome = (old.mode === 'productFirst' ? byProduct : byPrescriber)({ ...old, pharmacies }, pharmacies);
  if (!isOn(answer?.nonPrescriberDetailsNotAdded)) return outcome;
  return { choice: outcome.choice, alert: 'missingDetails', products: old.awaitsFirstProduct ? FIRST_PAGE : undefined };
}

function byProduct(choice: Choice, pharmacies: Pharmacy[]): Outcome {
  const chosen = named(pharmacies, choice.lines[0]?.product.vendor_name);
  return chosen.length ? { choice: turnedTo(choice, chosen), connections: true, products: FIRST_PAGE } : { choice };
}

function byPrescriber(old: Choice, pharmacies: Pharmacy[]): Outcome {
  const wanted = pharmacies.filter(({ id }) => old.wantedPharmacyIds?.some((it) => sameId(it, id)));
  if (wanted.length) {
    // An earlier prescriber may have lacked the wanted pharmacy, and the lines be another's by now.
    const lines = old.chosen.length && !sameId(old.chosen[0].id, wanted[0].id) ? [] : old.lines;
    return { choice: { ...turnedTo(old, wanted), lines }, products: FIRST_PAGE };
  }

  const splits = old.splits && pharmacies.length > 0;
  const choice = splits ? { ...old, lines: [] } : old;
  if (old.mode === 'edit')
    return { choice: turnedTo(choice, splits ? pharmacies : []), products: splits ? FIRST_PAGE : undefined };

  const chosen = named(pharmacies, old.lines.length ? old.lines[0].product.vendor_name : old.chosen[0]?.title);
  const sheet = old.awaitsFirstProduct ? 'products' : old.sheet;
  return { choice: { ...turnedTo(choice, chosen), sheet }, products: FIRST_PAGE };
}

/** Every pharmacy's products are asked for until the user's own pharmacies are known. */
export const vendorOf = ({ chosen, pharmacies }: Choice) => (pharmacies ? vendorsOf(chosen, pharmacies) : 0);

/** Page 1 starts afresh. A product that is listed already is updated in its place. */
function withPage(listed: ProductPickerItem[], page: number, more: ProductPickerItem[]) {
  const byId = new Map((page > 1 ? listed : []).map((item) => [String(item.id), item]));
  for (const item of more) byId.set(String(item.id), { ...byId.get(String(item.id)), ...item });
  return [...byId.values()];
}

export function productsArrived(old: Choice, asked: ProductPage, answer: ListOf<PharmacyProductRecord>): Outcome {
  const { elements, total } = listOf(answer);
  const products = withPage(old.products, asked.page, elements.map(pickerItemOf));
  const listed = { ...asked, total: elements.length ? total : products.length };
  const choice = { ...old, products, listed, isLoadingProducts: false };
  if (!products.length) return { choice, alert: vendorOf(old) !== 0 && !asked.search ? 'maintenance' : undefined };
  const lines = restoredLines(choice);
  return { choice: lines.length ? { ...choice, lines, storedLines: undefined } : choice };
}

function restoredLines({ storedLines, products, chosen, wantedPharmacyIds }: Choice): PrescriptionLineItem[] {
  // A product that this page lacks is still the request's, unless its pharmacy is no longer chosen.
  const hasItsPharmacies =
    !!wantedPharmacyIds?.length && wantedPharmacyIds.every((wanted) => chosen.some(({ id }) => sameId(id, wanted)));
  return (storedLines ?? []).flatMap(({ id, name, price, back_order_ship_date, quantity }) => {
    const unlisted = hasItsPharmacies && { id, title: name ?? '', price, back_order_ship_date };
    const product = products.find((row) => sameId(row.id, id)) ?? unlisted;
    return product ? { product, quantity: Number(quantity) || 0, direction: '' } : [];
  });
}

export const searchTyped = (choice: Choice, search: string): Outcome => ({
  choice: { ...choice, search, ...(!search && { products: [], listed: undefined }) },
});

/** Once a pharmacy is chosen the picker searches by itself, and needs the whole list for that. */
export const searchPaused = (choice: Choice): Outcome => ({
  choice,
  products: choice.chosen.length ? undefined : { page: 1, search: choice.search },
});

export function endReached(choice: Choice): Outcome {
  const { chosen, products, listed, search, isLoadingProducts } = choice;
  if (chosen.length || isLoadingProducts || listed?.search !== search || products.length >= listed.total)
    return { choice };
  return { choice, products: { page: listed.page + 1, search } };
}

export function prescriberChosen(old: Choice, prescriber: ConnectRequestRecord): Outcome {
  const choice = { ...old, prescriber, wantedPrescriberId: prescriber.prescriber_id };
  return prescriber.holiday_readable_date ? { choice, alert: 'holiday' } : prescriberKept(choice);
}

export const prescriberKept = (choice: Choice): Outcome => ({ choice, pharmacies: choice.mode !== 'productFirst' });

export const prescriberDropped = (choice: Choice): Outcome => ({
  choice: { ...choice, prescriber: undefined, wantedPrescriberId: undefined },
});

export const pharmacyChosen = (old: Choice, pharmacy: Pharmacy): Outcome => ({
  choice: {
    ...turnedTo(old, [pharmacy]),
    lines: [],
    storedLines: undefined,
    wantedPharmacyIds: old.mode === 'edit' ? [pharmacy.id] : undefined,
  },
  products: FIRST_PAGE,
  connections: old.followsPharmacy,
});

export const pharmacyDropped = (old: Choice): Outcome => ({ choice: { ...turnedTo(old, []), lines: [] } });

export function productsPicked(old: Choice, picked: PrescriptionLineItem[]): Outcome {
  // A restored line that was not listed names no pharmacy.
  const isOffered = ({ product }: PrescriptionLineItem) =>
    sameId(product.vendor_id ?? old.chosen[0].id, old.chosen[0].id);
  const lines = old.chosen.length ? picked.filter(isOffered) : picked.slice(0, 1);
  const choice = { ...old, lines, storedLines: undefined, picksMany: old.picksMany || old.awaitsFirstProduct };
  if (old.mode === 'productFirst') return { choice, pharmacies: !old.pharmacies?.length };

  const chosen = old.awaitsFirstProduct ? named(old.pharmacies ?? [], lines[0]?.product.vendor_name) : [];
  if (!chosen.length) return { choice };
  return { choice: { ...turnedTo(choice, chosen), awaitsFirstProduct: false }, products: FIRST_PAGE };
}
