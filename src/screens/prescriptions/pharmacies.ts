// What both forms ask and learn about pharmacies and their products.
import type { Id } from '@/constants/values';
import { listOf } from '@/services/envelope';
import type { PharmacyListAnswer } from '@/store/prescribers/types';

export type Pharmacy = { id: Id; title: string };

export const MAINTENANCE = 'Pharmacy is currently under maintenance and will be back online early next week!';

/** `partyId` is the record id of the other party. */
export const pharmacyQuery = (partyId: Id | undefined) =>
  ({
    page: 1,
    'request-from': 'create-prescription',
    limit: -1,
    'behalf-of-prescriber': partyId,
    vendorId: 0,
  }) as const;

export const pharmaciesOf = (answer: PharmacyListAnswer): Pharmacy[] =>
  listOf(answer).elements.map((row) => ({ id: row.vnd_id, title: row.vnd_name }));

/** A product tells its pharmacy by name. */
export const named = (pharmacies: Pharmacy[], name: string | null | undefined) =>
  pharmacies.filter(({ title }) => title === name);

/** Whose products are listed: the first chosen pharmacy's, else those of all on offer. */
export const vendorsOf = (chosen: Pharmacy[], offered: Pharmacy[]) =>
  (chosen.length ? chosen.slice(0, 1) : offered).map(({ id }) => id);

/** A `vendor` of 0 stands for every pharmacy. */
export const productQuery = (vendor: Id[] | 0, search: string, page = 1) =>
  ({
    page,
    vendor,
    'request-from': 'create-prescription-app',
    action: 'create-prescription-list',
    sortBy: 'prd_price',
    sortOrder: 'asc',
    alpha_search: search,
  }) as const;
