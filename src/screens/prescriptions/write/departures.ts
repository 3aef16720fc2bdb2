// Where a prescription departs from the request that it answers. The prescriber may mean that, but must know of it.
import { sameId } from '@/constants/values';
import type { Prescription } from './prescriptionValues';

/** Only the products that the pharmacy still lists become line items by themselves. */
export function productsLeftOut({ request, hasPreSelectedLines, selectedProductsList: lines }: Prescription) {
  if (!request || !hasPreSelectedLines) return '';
  const missing = (request.products_data ?? [])
    // Another pharmacy sells the same product under another id.
    .filter(({ id, name }) => !lines.some(({ product }) => sameId(product.id, id) || product.title === name))
    .map(({ id, name, quantity }) => `${quantity ?? 1} × ${name ?? id}`);
  return missing.length ? ['Requested, but not on this prescription:', ...missing].join('\n') : '';
}

export const requestLeftOpen = ({ openRequestOf: name }: Prescription) =>
  name && `This prescription is for another patient. The request for ${name} stays open.`;
