import type { Amount } from '@/constants/money';
import type { Flag, Id } from '@/constants/values';
import type { UserAddressRecord } from '../checkout/addressTypes';
import type { CheckoutVendorRecord, ShippingOptionRecord, ZingCardRecord } from '../checkout/checkoutTypes';
import type { OrderSummary } from '../checkout/orderTypes';

type Text = string | null;

/** One payable part of a prescription. */
export type PrescriptionCartSubItem = {
  id: Id;
  /** 0 the prescriber's fee, 1 the pharmacy items. */
  type: 0 | 1 | '0' | '1';
  amount: Amount;
  allow_payment?: Flag;
  /** Set on a pharmacy part that is paid on its own. */
  parent_id?: Id | null;
  take_fee?: Flag;
  vendor_id?: Id;
  has_freeze_items?: Flag;
  /** The app's own: ticked for the combined checkout. */
  selectForCheckout?: 0 | 1;
};

export type PrescriptionCartEntry = {
  id: Id;
  readable_id: string;
  pdf_url?: Text;
  /** The prescriber's name. The spelling is the server's. */
  prescriber_ame?: Text;
  patient_name?: Text;
  vendor_id: Id;
  sub_items: PrescriptionCartSubItem[];
};

export type PrescriptionCartRecord = {
  elements: PrescriptionCartEntry[];
  vendor_data?: CheckoutVendorRecord[] | null;
  zing_cards?: ZingCardRecord[] | null;
  billing?: UserAddressRecord | null;
  shipping?: UserAddressRecord | null;
  terms_link?: Text;
  privacy_link?: Text;
  /** Saved cards are offered, and the payer must tick the terms. */
  allow_customs?: Flag;
  nonPrescriberDetailsNotAdded?: Flag;
};

export type PrescriptionCheckoutParams = { 'request-from': 'app' } & (
  { type: 'combined'; cartItemIds: Id[] } | { type: 'individual'; elementId: Id; parentId: Id | null }
);

export type PrescriptionCheckoutRequest = PrescriptionCheckoutParams & {
  'selected-shipping-options': (ShippingOptionRecord | null)[];
  'zing-payment-linked-account-id': Id;
  'initiate-card-registration': 0 | 1;
};

export type PrescriptionOrderRecord = OrderSummary & { prs_ord_id: Id; prs_ord_total_amount: Amount };

export type PrescriptionOrderItem = {
  type_label?: Text;
  /** Empty or 0 for a line without a count. */
  quantity?: number | Text;
  back_order_ship_date?: Text;
  /** 1 for a line that is highlighted and has no price. */
  poi_item_type?: number | Text;
  poi_price?: Amount | null;
};

export type OrderedPrescription = {
  /** It shows without a heading. */
  multiple?: Flag;
  prescription?: { readable_id?: Text; pharmacy_name?: Text } | null;
  items?: PrescriptionOrderItem[] | null;
};

type OrderedPharmacy = {
  pov_vnd_name?: Text;
  pov_shipping_option_name?: Text;
  pov_shipping_amount?: Amount | null;
  expected_shipping_day?: Text;
};

export type PrescriptionOrderDetailRecord = OrderSummary & {
  prs_ord_total_amount: Amount;
  prs_ord_vat_amount?: Amount | null;
  prs_ord_shipping_amount?: Amount | null;
  prescriptionItems?: OrderedPrescription[] | null;
  billing_address_string?: Text;
  shipping_address_string?: Text;
  order_vendors?: OrderedPharmacy[] | null;
  prescriptionFees?: { prescription_ids: string; amount: Amount }[] | null;
};
