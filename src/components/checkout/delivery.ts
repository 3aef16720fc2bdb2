import dayjs from 'dayjs';
import { pennies } from '@/constants';
import { DateFormat } from '@/constants/DateFormat';
import type { CheckoutVendorRecord, ShippingOptionRecord } from '@/store/checkout/checkoutTypes';

/** One for each seller, in its place; null for a seller without options. */
export type ShippingChoices = (ShippingOptionRecord | null)[];

export const firstOptionsOf = (vendors: CheckoutVendorRecord[]): ShippingChoices =>
  vendors.map((vendor) => vendor.shippingOptions?.[0] ?? null);

/** In pennies. */
export const shippingOf = (choices: ShippingChoices) =>
  choices.reduce((sum, option) => sum + pennies(option?.amount), 0);

/** `today` is a "YYYY-MM-DD" text. */
export const getExpectedDate = ({ shippingDays }: ShippingOptionRecord, today: string) =>
  dayjs(today)
    .add(Number(shippingDays) || 0, 'day')
    .format(DateFormat.dd_MM_yyyy);

export const isChristmasRush = (today: string) => dayjs(today).month() === 11 && dayjs(today).date() >= 15;
