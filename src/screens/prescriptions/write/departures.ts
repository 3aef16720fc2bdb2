// Where a prescription departs from the request that it answers. The prescriber may mean that, but must know of it.
import { splitName } from '@/components/clients/clientValues';
import { isAsKnown } from '@/components/prescriptions';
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

export function patientChanged(values: Prescription) {
  const { request, clientId } = values;
  if (!request) return '';
  const { firstName, surname } = splitName(request.client_name);
  const isSame = sameId(clientId, request.client_id ?? 0) && !!values.knownClient && isAsKnown(values);
  return isSame ? '' : `You have changed the patient. This request and its forms are for ${firstName} ${surname}.`;
}
