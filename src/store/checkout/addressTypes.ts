import type { Flag, Id } from '@/constants/values';

type Text = string | null;

export type AddressType = 'billing' | 'shipping';

export type UserAddressRecord = {
  usr_adrs_id: number;
  usr_adrs_name?: Text;
  /** Two free lines that no form shows. */
  usr_adrs_address?: Text;
  usr_adrs_address_2?: Text;
  usr_adrs_house_no?: Text;
  usr_adrs_street_name?: Text;
  usr_adrs_city?: Text;
  /** A county's `label` or its `value`, by the form that saved it. */
  usr_adrs_state?: Text;
  usr_adrs_zipcode?: Text;
  usr_adrs_country?: Text;
  usr_adrs_country_code?: Text;
  /** The calling code, without its "+". */
  usr_adrs_phone_country?: Text;
  usr_adrs_phone_no?: Text;
  formatted_phone_no?: Text;
  usr_adrs_is_billing?: Flag;
  usr_adrs_is_shipping?: Flag;
  address_string?: Text;
};

export type AddressBookRecord = {
  billing_address_exists: Flag;
  shipping_address_exists: Flag;
  billing?: UserAddressRecord | null;
  shipping?: UserAddressRecord | null;
  shipping_same_as_billing: Flag;
  addresses?: UserAddressRecord[] | null;
};

export type CountyOption = { label: string; value: string };

export type AddressFormRequest = {
  /** 0 for a new address. */
  address_id: Id;
  address_name: string;
  address_city: string;
  /** The county's `label`. */
  address_state: string;
  address_house_no: string;
  address_street_name: string;
  address_zipcode: string;
  address_phone_no: string;
  address_phone_no_country: string;
  address_country_code: string;
  'form-type': 'add' | 'edit';
  'request-from': 'app';
};

export type DefaultAddressOnWire = {
  /** 0 while the user has no such address. */
  id: Id;
  usr_adrs_name: string;
  address: string;
  address_2: string;
  house_no: string;
  street_name: string;
  city: string;
  /** The county's `value`. */
  state: string;
  zipcode: string;
  phone_no: string;
  phone_no_country: string;
  country_code: string;
};

export type BillingShippingAddressRequest = {
  billing_address: DefaultAddressOnWire;
  shipping_address: DefaultAddressOnWire;
  'shipping-same-as-billing': 0 | 1;
  'request-from': 'app';
};
