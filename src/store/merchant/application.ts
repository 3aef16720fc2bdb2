// The card-machine application. The form edits a few of its fields, and sends the others back as they came.
import { type Id, isOn } from '@/constants/values';

/** The server sends these with "cra_" before their names. What the codes stand for is its own matter. */
const PREFIXED = {
  merchant_title: '',
  merchant_first_name: '',
  merchant_last_name: '',
  merchant_email: '',
  merchant_phone: '',
  merchant_phone_country: '',
  merchant_phone_country_code: '',
  merchant_website: '',
  owner_first_name: '',
  owner_last_name: '',
  owner_address: '',
  owner_dob: '',
  company_name: '',
  brand_name: '',
  entity_type: 1,
  crn_no: '',
  tin_no: '',
  vat_no: '',
  company_number_enable: 0,
  business_street: '',
  business_city: '',
  business_postcode: '',
  business_state: '',
  business_country: '',
  same_office_address: 0,
  office_street: '',
  office_postcode: '',
  office_city: '',
  office_country: '',
  office_state: '',
  business_type: '',
  service_description: '',
  product_delivery: '',
  delivery_time: '',
  delivered_by: '',
  annual_turnover: '',
  annual_turnover_currency: 1,
  estimated_sales: '',
  estimated_sales_currency: 1,
  estimated_card_sales: '',
  estimated_card_sales_currency: 1,
  card_transaction_currency: 1,
  card_transaction_min: '',
  card_transaction_avg: '',
  card_transaction_max: '',
  institute_name: '',
  institute_address: '',
  institute_sort_code: '',
  institute_account_number: '',
  terminal_multiple_location: 0,
  terminal_contract_length: 0,
  domestic_consumer_debit_visa: 1,
  domestic_consumer_debit_master: 1,
  domestic_consumer_credit_visa: 1,
  domestic_consumer_credit_master: 1,
  domestic_commercial_debit_visa: 2,
  domestic_commercial_debit_master: 2,
  domestic_commercial_credit_visa: 3,
  domestic_commercial_credit_master: 3,
  euro_consumer_debit_visa: 1,
  euro_consumer_debit_master: 1,
  euro_consumer_credit_visa: 1,
  euro_consumer_credit_master: 1,
  euro_commercial_debit_visa: 2,
  euro_commercial_debit_master: 2,
  euro_commercial_credit_visa: 3,
  euro_commercial_credit_master: 3,
  other_consumer_debit_visa: 3,
  other_consumer_debit_master: 3,
  other_consumer_credit_visa: 3,
  other_consumer_credit_master: 3,
  other_commercial_debit_visa: 3,
  other_commercial_debit_master: 3,
  other_commercial_credit_visa: 3,
  other_commercial_credit_master: 3,
  merchant_name: '',
  merchant_sign_date: '',
  ecom_name: '',
  ecom_sign_date: '',
  number_of_merchants: 0,
  app_submitted: 0,
};

const UNPREFIXED = { directors: [] as unknown[], merchants: [] as unknown[], merchant_sign_url: '', ecom_sign_url: '' };

type Fields<Defaults, Prefix extends string = ''> = {
  [Name in keyof Defaults & string as `${Prefix}${Name}`]?: Defaults[Name] | null;
};

/** As the server sends it. */
export type StoredApplication = { cra_id: Id } & Fields<typeof PREFIXED, 'cra_'> & Fields<typeof UNPREFIXED>;

/** `app_submitted` is 0 until it has been submitted. */
export type CardReaderApplicationRecord = { elementId: Id; 'request-from'?: 'app' } & Fields<
  typeof PREFIXED & typeof UNPREFIXED
>;

export const DEFAULT_APPLICATION: CardReaderApplicationRecord = {
  elementId: 0,
  'request-from': 'app',
  ...PREFIXED,
  ...UNPREFIXED,
};

/** The key under which the server sends each field. */
export const ANSWER_KEYS: Record<string, string> = Object.fromEntries([
  ['elementId', 'cra_id'],
  ...Object.keys(PREFIXED).map((name) => [name, `cra_${name}`]),
  ...Object.keys(UNPREFIXED).map((name) => [name, name]),
]);

/** A key that the server left out stays out: a default would be saved over what the server holds. */
export const applicationOf = (stored: StoredApplication) =>
  Object.fromEntries(
    Object.entries(ANSWER_KEYS).flatMap(([name, key]) =>
      key in stored ? [[name, stored[key as keyof StoredApplication]]] : [],
    ),
  ) as CardReaderApplicationRecord;

export const isSubmitted = (application: CardReaderApplicationRecord | null) => isOn(application?.app_submitted);
