// Where a form departs from the request that it answers or edits. That may be meant, but must not go unnoticed.
import type { Patients } from '@/components/prescriptions';
import { sameId } from '@/constants/values';
import type { PharmacyChoice } from './choice';

export type Departing = PharmacyChoice & Patients;

/** Only the products that the pharmacy still lists become line items by themselves. */
export function productsLeftOut({ request, patient, hasPreSelectedLines, selectedProductsList: lines }: Departing) {
  if (!request || !patient.isRequested || !hasPreSelectedLines) return '';
  const missing = (request.products_data ?? [])
    // Another pharmacy sells the same product under another id.
    .filter(({ id, name }) => !lines.some(({ product }) => sameId(product.id, id) || product.title === name))
    .map(({ id, name, quantity }) => `${quantity ?? 1} × ${name ?? id}`);
  return missing.length ? ['Requested, but not on this prescription:', ...missing].join('\n') : '';
}

export const requestLeftOpen = ({ request, patient }: Departing) =>
  request && !patient.isRequested
    ? `This prescription is for another patient. The request for ${request.client_name ?? ''} stays as it is.`
    : '';
