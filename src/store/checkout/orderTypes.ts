/*
 * Describes shop orders at two depths. A list row is a short summary with a total, while the
 * detail nests items in sellers and sellers in the order. Amounts therefore appear on three
 * levels, for the item, the seller and the whole order, and must not be mixed.
 */
import type { Amount } from '@/constants/money';

/**
 * Where a field is also marked `?`, it may be missing, null or text.
 */
type Text = string | null;

/** What the rows of shop orders and of pharmacy orders both show. */
export type OrderSummary = {
  readable_order_id: string | number;
  readable_date?: Text;
  /** Begins with `readable_date`. */
  readable_date_time?: Text;
  order_status_readable?: Text;
  client_invoice_url?: Text;
};

export type ShopOrderRecord = OrderSummary & { ord_id: number; ord_total_amount: Amount };

export type ShopOrderItem = {
  product?: {
    prd_name?: Text;
    vendor?: { vnd_contact?: Text; vnd_email?: Text; additional_data?: { operatingHours?: Text } | null } | null;
  } | null;
  ord_itm_qnt: number | string;
  /** The price and the discount are those of one unit. */
  ord_itm_prd_price: Amount;
  ord_itm_discount_amount?: Amount | null;
  ord_itm_refunded_amount?: Amount | null;
  back_order_ship_date?: Text;
};

/**
 * Each seller has its own shipping option and amount, beside the order's `ord_shipping_amount`.
 */
export type ShopOrderVendor = {
  ord_vnd_vnd_name: string;
  ord_vnd_shipping_option_name?: Text;
  ord_vnd_shipping_amount?: Amount | null;
  expected_shipping_day?: Text;
  items?: ShopOrderItem[] | null;
};

/**
 * Not built on `OrderSummary`: here the id is text only.
 */
export type ShopOrderDetailRecord = {
  readable_order_id: string;
  readable_date_time?: Text;
  orderVendors?: ShopOrderVendor[] | null;
  billing_address_string?: Text;
  shipping_address_string?: Text;
  order_note?: Text;
  ord_total_amount: Amount;
  ord_shipping_amount?: Amount | null;
  ord_vat_amount?: Amount | null;
  ord_discount_amount?: Amount | null;
  ord_refunded_amount?: Amount | null;
};
