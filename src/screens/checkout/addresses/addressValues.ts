import { type PhoneCountry, phoneCountryOf, phoneCountryOnWire } from '@/components/ui';
import { isOn, sameId } from '@/constants';
import type {
  AddressFormRequest,
  CountyOption,
  DefaultAddressOnWire,
  UserAddressRecord,
} from '@/store/checkout/addressTypes';

/** With the fields by which the drop-down knows and shows it. */
export type County = CountyOption & { id: string; title: string };

export const NO_TEXTS = { name: '', house: '', street: '', city: '', postcode: '', phone: '' };

export type AddressValues = typeof NO_TEXTS & { county: County | null; country: PhoneCountry };

export const blankAddress = (country: PhoneCountry): AddressValues => ({ ...NO_TEXTS, county: null, country });

/** `countyKey` is what the form saves of a county, and so what it looks for. */
export const addressValuesOf = (
  address: UserAddressRecord,
  counties: County[],
  countyKey: keyof CountyOption,
): AddressValues => ({
  name: address.usr_adrs_name ?? '',
  house: String(address.usr_adrs_house_no ?? ''),
  street: address.usr_adrs_street_name ?? '',
  city: address.usr_adrs_city ?? '',
  postcode: address.usr_adrs_zipcode ?? '',
  phone: String(address.usr_adrs_phone_no ?? ''),
  county: counties.find((county) => sameId(county[countyKey], address.usr_adrs_state)) ?? null,
  country: phoneCountryOf(address.usr_adrs_phone_country, address.usr_adrs_country_code),
});

export function addressRequestOf(values: AddressValues, edited?: UserAddressRecord): AddressFormRequest {
  const { code, country } = phoneCountryOnWire(values.country);
  return {
    address_id: edited?.usr_adrs_id ?? 0,
    address_name: values.name,
    address_city: values.city,
    address_state: values.county?.label ?? '',
    address_house_no: values.house,
    address_street_name: values.street,
    address_zipcode: values.postcode,
    address_phone_no: values.phone,
    address_phone_no_country: code,
    address_country_code: country,
    'form-type': edited ? 'edit' : 'add',
    'request-from': 'app',
  };
}

export function defaultAddressOnWire(values: AddressValues, stored?: UserAddressRecord | null): DefaultAddressOnWire {
  const { code, country } = phoneCountryOnWire(values.country);
  return {
    id: stored?.usr_adrs_id ?? 0,
    usr_adrs_name: values.name,
    address: stored?.usr_adrs_address ?? '',
    address_2: stored?.usr_adrs_address_2 ?? '',
    house_no: values.house,
    street_name: values.street,
    city: values.city,
    state: values.county?.value ?? '',
    zipcode: values.postcode,
    phone_no: values.phone,
    phone_no_country: code,
    country_code: country,
  };
}

const rankOf = (address: UserAddressRecord) =>
  isOn(address.usr_adrs_is_billing) ? 0 : isOn(address.usr_adrs_is_shipping) ? 1 : 2;

/** The billing address, the shipping address, then the others as they came. */
export const defaultsFirst = (addresses: UserAddressRecord[]) =>
  [0, 1, 2].flatMap((rank) => addresses.filter((address) => rankOf(address) === rank));
