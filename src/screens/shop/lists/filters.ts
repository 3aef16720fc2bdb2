import { type Id, pennies, plainAmount, sameId, ValidationMessage } from '@/constants';
import type { PriceBandRecord, ProductListRequest } from '@/store/shop/types';

export const SORT_ORDERS = [
  { id: 1, title: 'Highest Price' },
  { id: 2, title: 'Lowest Price' },
  { id: 3, title: 'Highest Reviews' },
  { id: 4, title: 'Lowest Reviews' },
];

/** The order and the filters of a product list, named as they are sent. */
export type Filters = Pick<ProductListRequest, 'vendors' | 'sorting' | 'price' | 'min_price' | 'max_price' | 'ratings'>;

export const NO_FILTERS: Filters = { vendors: [], sorting: 3, price: 0, min_price: '0', max_price: '0', ratings: [] };

const CUSTOM_BAND = 5;

export const hasCustomRange = ({ price }: Filters) => sameId(price, CUSTOM_BAND);

export function rangeErrorOf(filters: Filters) {
  const { min_price: min, max_price: max } = filters;
  if (!hasCustomRange(filters)) return '';
  if ([min, max].some((bound) => bound && plainAmount(bound) === null)) return ValidationMessage.notAnAmount;
  return pennies(min) > pennies(max) ? 'Min price can not be higher than max price.' : '';
}

export const bandOnWire = ({ id, min, max }: PriceBandRecord) => ({
  price: id,
  min_price: min ?? '0',
  max_price: max ?? '0',
});

/** "RESET" leaves the ratings ticked. */
export const afterReset = ({ ratings }: Filters): Filters => ({ ...NO_FILTERS, ratings });

export const holds = (ids: Id[], id: Id) => ids.some((held) => sameId(held, id));

export const toggled = <Value extends Id>(values: Value[], value: Value) =>
  holds(values, value) ? values.filter((held) => !sameId(held, value)) : [...values, value];

/** A list that was opened for a seller always asks for that seller. */
export const withSeller = (filters: Filters, sellerId?: Id): Filters =>
  sellerId === undefined || holds(filters.vendors, sellerId)
    ? filters
    : { ...filters, vendors: [...filters.vendors, sellerId] };
