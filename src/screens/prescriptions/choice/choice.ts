// The pharmacy and its products, as both prescription forms hold them, and the rules that both follow.
import {
  newLineOf,
  pickerItemOf,
  type PrescriptionLineItem,
  type ProductPickerItem,
} from '@/components/prescriptions/products';
import { type Id, sameId } from '@/constants/values';
import { listOf, type ListOf } from '@/services/envelope';
import type { PharmacyListAnswer } from '@/store/prescribers/types';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';
import type { PharmacyProductRecord } from '@/store/shop/types';

export type Pharmacy = { id: Id; title: string };

export const NO_CHOICE = {
  /** What is edited, answered or written anew, as the server gave it. */
  request: undefined as PrescriptionRequestRecord | undefined,
  /** What the opener or the request names, to be chosen once it is listed. */
  preSelectedData: { pharmacyIds: [] } as {
    /** The other party's record id. */
    partyId?: Id | null;
    /** Ends with a choice by hand. */
    pharmacyIds: Id[];
    productId?: Id | null;
  },
  /** The first product that is picked will tell the pharmacy. */
  firstTimeFlag: false,

  prescriberPharmaciesData: [] as Pharmacy[],
  /** They have come, and there are none. */
  hasNoPharmacies: false,
  /** All are sent; the first decides which products are listed. */
  selectedPharmacy: [] as Pharmacy[],
  /** The server lets one prescription go to all pharmacies. */
  enableSplitPrescription: true,

  productList: [] as ProductPickerItem[],
  /** The page that was asked for last, of the search that was sent last. */
  productPage: 1,
  productSearch: '',
  hasMoreProducts: false,
  isLoadingProducts: false,
  /** A load has failed, perhaps one that the products wait for, and nothing has made up for it yet. */
  hasFailed: false,
  selectedProductsList: [] as PrescriptionLineItem[],
  /** The pre-selected products have come, or the whole list without them. */
  hasPreSelectedLines: false,
  isPicking: false,
  multipleFlag: true,
};

export type PharmacyChoice = typeof NO_CHOICE;
export type ChoiceStep = 'products' | 'warnOfMaintenance';
type Outcome = Partial<PharmacyChoice> & { next?: ChoiceStep[] };

export const idsOf = (ids: Id | Id[] | null | undefined) => [ids ?? []].flat().filter(Boolean);

export function pharmaciesOf(answer: PharmacyListAnswer) {
  const prescriberPharmaciesData = listOf(answer).elements.map((row): Pharmacy => ({
    id: row.vnd_id,
    title: row.vnd_name,
  }));
  return { prescriberPharmaciesData, hasNoPharmacies: !prescriberPharmaciesData.length };
}

/** A product tells its pharmacy by name. */
export const named = (pharmacies: Pharmacy[], name: string | null | undefined) =>
  pharmacies.filter(({ title }) => title === name);

/** The pharmacies that the opener or the request names; after a choice by hand, the chosen ones. */
export function wantedAmong(offered: Pharmacy[], { preSelectedData, selectedPharmacy }: PharmacyChoice) {
  const { pharmacyIds } = preSelectedData;
  const wanted = pharmacyIds.length ? pharmacyIds : selectedPharmacy.map(({ id }) => id);
  return offered.filter((pharmacy) => wanted.some((id) => sameId(id, pharmacy.id)));
}

/** Nothing of another pharmacy stays, even when the loads that follow should fail. */
export function withPharmacy(old: PharmacyChoice, selectedPharmacy: Pharmacy[]) {
  const isSame = sameId(old.selectedPharmacy[0]?.id, selectedPharmacy[0]?.id);
  const isSold = ({ vendor_name }: ProductPickerItem) => named(selectedPharmacy.slice(0, 1), vendor_name).length > 0;
  return {
    selectedPharmacy,
    productList: old.productList.filter(isSold),
    productPage: 1,
    productSearch: '',
    hasPreSelectedLines: isSame && old.hasPreSelectedLines,
  };
}

export const pharmacyDropped = (old: PharmacyChoice) => ({ ...withPharmacy(old, []), selectedProductsList: [] });

function preSelectedLinesOf(
  { preSelectedData: { productId }, request }: PharmacyChoice,
  products: ProductPickerItem[],
) {
  const requested = (request?.products_data ?? []).flatMap(({ id, quantity }) => {
    const product = products.find((it) => sameId(it.id, id));
    return product ? [{ product, quantity: Number(quantity ?? 1) }] : [];
  });
  return requested.length ? requested : products.filter(({ id }) => sameId(id, productId)).map(newLineOf);
}

/** They join the lines once all of them are listed, or no more will be. */
function withPreSelected(old: PharmacyChoice, products: ProductPickerItem[], isWhole: boolean): Outcome {
  const { preSelectedData, request, selectedProductsList: picked } = old;
  if (!old.selectedPharmacy.length || old.hasPreSelectedLines) return {};
  const wanted = request?.products_data?.length || (preSelectedData.productId ? 1 : 0);
  const found = preSelectedLinesOf(old, products);
  if (found.length < wanted && !isWhole) return {};
  const added = found.filter(({ product }) => !picked.some((line) => sameId(line.product.id, product.id)));
  return { hasPreSelectedLines: true, selectedProductsList: [...added, ...picked] };
}

/** Page 1 starts afresh. A product that is listed already is updated in its place. */
function withPage(listed: ProductPickerItem[], page: number, more: ProductPickerItem[]) {
  const byId = new Map((page > 1 ? listed : []).map((item) => [String(item.id), item]));
  for (const item of more) byId.set(String(item.id), { ...byId.get(String(item.id)), ...item });
  return [...byId.values()];
}

/** A pharmacy's list is fetched whole, page after page: the picker searches it, and a request's products are in it. */
export function productsArrived(old: PharmacyChoice, answer: ListOf<PharmacyProductRecord>): Outcome {
  const { elements, total } = listOf(answer);
  const productList = withPage(old.productList, old.productPage, elements.map(pickerItemOf));
  const hasGrown = productList.length > (old.productPage > 1 ? old.productList.length : 0);
  const hasMoreProducts = hasGrown && productList.length < total;
  const listed = { productList, hasMoreProducts, ...withPreSelected(old, productList, !hasMoreProducts) };
  if (hasMoreProducts && old.selectedPharmacy.length)
    return { ...listed, productPage: old.productPage + 1, next: ['products'] };

  const isClosed = !productList.length && !old.productSearch && old.prescriberPharmaciesData.length > 0;
  return { ...listed, isLoadingProducts: false, next: isClosed ? ['warnOfMaintenance'] : [] };
}

/** Further pages are only for the picker: a form that has its lines may be sent without them. */
export const needsProducts = ({ productPage, selectedPharmacy, hasPreSelectedLines }: PharmacyChoice) =>
  productPage === 1 || (selectedPharmacy.length > 0 && !hasPreSelectedLines);

export const productsEndReached = (old: PharmacyChoice): Outcome =>
  old.hasMoreProducts && !old.isLoadingProducts ? { productPage: old.productPage + 1, next: ['products'] } : {};

/** A search that was still waiting when a pick settled the pharmacy is dropped. */
export const productsSearched = (old: PharmacyChoice, productSearch: string): Outcome =>
  old.selectedPharmacy.length ? {} : { productSearch, productPage: 1, next: ['products'] };
