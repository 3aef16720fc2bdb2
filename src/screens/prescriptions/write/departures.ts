// Where a prescription departs from the request that it answers. The prescriber may mean that, but must know of it.
import { sameId } from '@/constants/values';
import type { Prescription } from './prescriptionValues';

/** Only the products that the pharmacy still lists become line items by themselves. */
export function productsLeftOut({ request, patient, hasPreSelectedLines, selectedProductsList: lines }: Prescription) {
  if (!request || !patient.isRequested || !hasPreSelectedLines) return '';
  const missing = (request.products_data ?? [])
    // Another pharmacy sells the same product under another id.
    .filter(({ id, name }) => !lines.some(({ product }) => sameId(product.id, id) || product.title === name))
    .map(({ id, name, quantity }) => `${quantity ?? 1} × ${name ?? id}`);
  return missing.length ? ['Requested, but not on this prescription:', ...missing].join('\n') : '';
}

export const requestLeftOpen = ({ request, patient }: Prescription) =>
  request && !patient.isRequested
    ? `This prescription is for another patient. The request for ${request.client_name ?? ''} stays open.`
    : '';
