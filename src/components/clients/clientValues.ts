import type { AddressNames } from '@/components/address/correction';
import { phoneCountryOf } from '@/components/ui';
import type { ClientRecord } from '@/store/clients/types';

/** The first word of a name, and the rest. */
export function splitName(name: string | null | undefined) {
  const [firstName, ...rest] = (name ?? '').trim().split(/\s+/);
  return { firstName, surname: rest.join(' ') };
}

/** A client as the fields of a form; without one, those of a new client. A form holds the ones that it needs. */
export function clientValuesOf(client?: ClientRecord) {
  const { firstName, surname } = splitName(client?.cl_dt_name);
  return {
    /** 0 for a new client. */
    clientId: client?.cl_dt_id ?? 0,
    clientName: client?.cl_dt_name ?? '',
    clientFirstName: firstName,
    clientSurname: surname,
    clientEmail: client?.cl_dt_email ?? '',
    clientMobile: String(client?.cl_dt_mobile ?? ''),
    clientCountry: phoneCountryOf(client?.cl_dt_phone_country, client?.cl_dt_country_code),
    /** "DD-MM-YYYY" */
    clientDob: client?.readable_dob ?? '',
    clientAddress: client?.cl_dt_address ?? '',
    clientHouseNo: String(client?.cl_dt_house_no ?? ''),
    clientStreet: client?.cl_dt_street_name ?? '',
    clientCity: client?.cl_dt_city ?? '',
    clientPostcode: client?.cl_dt_postcode ?? '',
    clientLatitude: String(client?.cl_dt_latitude ?? ''),
    clientLongitude: String(client?.cl_dt_longitude ?? ''),
  };
}

export type ClientValues = ReturnType<typeof clientValuesOf>;

export const CLIENT_ADDRESS = {
  whole: 'clientAddress',
  houseNo: 'clientHouseNo',
  street: 'clientStreet',
  city: 'clientCity',
  postcode: 'clientPostcode',
  ofPlace: ['clientLatitude', 'clientLongitude'],
} satisfies AddressNames<ClientValues>;

/** A form may ask for the whole name, or for its two parts. */
export const nameOf = ({ clientName, clientFirstName = '', clientSurname = '' }: Partial<ClientValues> = {}) =>
  (clientName || `${clientFirstName} ${clientSurname}`).trim();
