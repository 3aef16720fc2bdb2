import type { Amount } from '@/constants/money';
import type { Flag, Id } from '@/constants/values';
import type { UserAddressRecord } from './addressTypes';
import type { BasketGroup } from './basketTypes';

type Text = string | null;

export type ShippingOptionRecord = {
  id: Id;
  name: string;
  amount: Amount;
  /** Whole days from today to the delivery. */
  shippingDays: number | string;
  /** It may carry items that must stay cold. */
  isFreezeOption?: Flag;
};

export type CheckoutVendorRecord = {
  vnd_id: Id;
  /** The seller's name and address. */
  checkout_info?: Text;
  shippingOptions?: ShippingOptionRecord[] | null;
  show_freeze_warning?: Flag;
  freeze_warning_info?: Text;
  // Only the prescription basket's answer carries these.
  vnd_name?: Text;
  image_url?: Text;
  shipping_text?: Text;
  terms_link?: Text;
};

/** `usla_additional_data` is JSON text that holds the `cardDetails`. */
export type ZingCardRecord = { usla_id: Id; usla_additional_data?: Text };

export type CheckoutQuery = { 'item-type': string; 'vendor-ids': Id[] };

export type CheckoutDataRecord = {
  elements: BasketGroup[];
  /** With `shipping_amount` in it. */
  cartTotal: Amount;
  shipping_amount?: Amount | null;
  vat_total_amount?: Amount | null;
  totalDiscountAmount?: Amount | null;
  billing: UserAddressRecord;
  shipping: UserAddressRecord;
  vendor_data?: CheckoutVendorRecord[] | null;
  zing_cards: ZingCardRecord[];
  payment_provider?: Text;
  order_note?: Text;
  terms_link?: Text;
  privacy_link?: Text;
  /** The buyer must tick the terms. */
  allow_customs?: Flag;
};

export type CheckoutRequest = CheckoutQuery & {
  'request-from': 'app';
  order_note?: Text;
  /** One for each seller of `vendor_data`, in its place; null for a seller without options. */
  'selected-shipping-options': (ShippingOptionRecord | null)[];
  /** 0 for no saved card. */
  'zing-payment-linked-account-id': Id;
  'initiate-card-registration'?: 1;
};

export type PaymentRedirectRecord = { 'payment-redirect-url': string; 'order-id': Id };

export type PaymentStatusRecord = { paymentCompleted?: Flag };
