import dayjs from 'dayjs';
import { type Id, pennies, sameId } from '@/constants';
import { DateFormat } from '@/constants/DateFormat';
import type { CheckoutVendorRecord, ShippingOptionRecord } from '@/store/checkout/checkoutTypes';

/** One for each seller, in its place; null for a seller without options. */
export type ShippingChoices = (ShippingOptionRecord | null)[];

/** The ids of the options that the buyer has picked, by seller. */
export type PickedOptions = Record<Id, Id>;

/** What was picked counts while the seller offers it; the first option is chosen until then. */
export const choicesOf = (vendors: CheckoutVendorRecord[], picked: PickedOptions): ShippingChoices =>
  vendors.map(
    ({ vnd_id, shippingOptions }) =>
      shippingOptions?.find((option) => sameId(option.id, picked[vnd_id])) ?? shippingOptions?.[0] ?? null,
  );

/** In pennies. */
export const shippingOf = (choices: ShippingChoices) =>
  choices.reduce((sum, option) => sum + pennies(option?.amount), 0);

/** `today` is a "YYYY-MM-DD" text. */
export const getExpectedDate = ({ shippingDays }: ShippingOptionRecord, today: string) =>
  dayjs(today)
    .add(Number(shippingDays) || 0, 'day')
    .format(DateFormat.dd_MM_yyyy);

export const isChristmasRush = (today: string) => dayjs(today).month() === 11 && dayjs(today).date() >= 15;
