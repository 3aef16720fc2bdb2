import { type Amount, penniesOf, twoDecimals } from '@/constants/money';
import { type Id, sameId } from '@/constants/values';
import type { PharmacyProductRecord } from '@/store/shop/types';

export type ProductPickerItem = {
  id: Id;
  title: string;
  price?: Amount | null;
  vendor_id?: Id | null;
  vendor_name?: string | null;
  prd_image?: string | null;
  back_order_ship_date?: string | null;
};

export type PrescriptionLineItem = { product: ProductPickerItem; quantity: number };

export const BACK_ORDER_NOTE =
  'This product is currently out of stock, however you can order it on back order and it will be delivered on';

export const pickerItemOf = (row: PharmacyProductRecord): ProductPickerItem => ({
  id: row.prd_id,
  title: row.prd_name ?? '',
  price: row.prd_price,
  vendor_id: row.vendor_id,
  vendor_name: row.vendor_name,
  prd_image: row.prd_image,
  back_order_ship_date: row.back_order_ship_date,
});

export const newLineOf = (product: ProductPickerItem): PrescriptionLineItem => ({ product, quantity: 1 });

export const holds = (lines: PrescriptionLineItem[], { id }: ProductPickerItem) =>
  lines.some(({ product }) => sameId(product.id, id));

/** Adds the product, or takes it out, unless it is the only one. */
export function toggled(lines: PrescriptionLineItem[], product: ProductPickerItem) {
  if (!holds(lines, product)) return [...lines, newLineOf(product)];
  return lines.length > 1 ? lines.filter((line) => !sameId(line.product.id, product.id)) : lines;
}

export const narrowed = (items: ProductPickerItem[], { text, letter }: { text: string; letter: string }) =>
  items.filter(
    ({ title }) => title.toLowerCase().includes(text.toLowerCase()) && title.toUpperCase().startsWith(letter),
  );

export function linePriceOf({ product, quantity }: PrescriptionLineItem, currency: string) {
  const pennies = penniesOf(product.price);
  return pennies === null ? 'N/A' : `${currency} ${twoDecimals(pennies * quantity)}`;
}
