/*
 * Sets out which delivery options each seller offers and checks the options sent back with an
 * order. Amounts are strings in pounds, turned into pennies where an order is added up.
 */
import { z } from 'zod';
import type { CheckoutVendorRecord, ShippingOptionRecord } from '@/store/checkout/checkoutTypes';
import type { VendorRecord } from '@/store/shop/types';
import { id } from '../area';

const STANDARD = { id: 1, name: 'Standard delivery', amount: '4.95', shippingDays: 3, isFreezeOption: false };
const NEXT_DAY = { id: 2, name: 'Next Day', amount: '8.50', shippingDays: 1, isFreezeOption: false };
/**
 * The freeze warning looks for this very object, so a seller's list must hold it and not a copy.
 */
const CHILLED = {
  id: 3,
  name: 'Next Day before noon, chilled box',
  amount: '12.99',
  shippingDays: 1,
  isFreezeOption: true,
};

/** By seller. The others offer no choice, and deliver for nothing. */
const OPTIONS: Record<number, ShippingOptionRecord[] | undefined> = {
  1: [STANDARD, NEXT_DAY, CHILLED],
  3: [STANDARD, NEXT_DAY, CHILLED],
  4: [STANDARD, NEXT_DAY],
};

/**
 * A seller without an entry, such as 2, gets an empty list and no warning. Checkout then uses null
 * as its option, which is why the choices below accept null.
 */
export const checkoutVendorOf = ({ vnd_id, vnd_name }: VendorRecord): CheckoutVendorRecord => ({
  vnd_id,
  checkout_info: `${vnd_name}\nUnit ${vnd_id}, Riverside Park, Leeds, LS10 1AB`,
  shippingOptions: OPTIONS[vnd_id] ?? [],
  show_freeze_warning: !!OPTIONS[vnd_id]?.includes(CHILLED),
  freeze_warning_info: 'Items that must stay cold travel in a chilled box. Someone must be in to take it.',
});

/** The "selected-shipping-options" of an order: each as it was sent to the app. */
export const shippingChoices = z.array(
  z
    .strictObject({ id, name: z.string(), amount: z.string(), shippingDays: z.number(), isFreezeOption: z.boolean() })
    .nullable(),
);
