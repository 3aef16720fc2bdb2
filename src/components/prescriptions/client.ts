// The client of a request or a prescription: the form's values, their checks, and how they are sent.
import { clientValuesOf, splitName } from '@/components/clients/clientValues';
import { type Check, filled, phoneCountryOf, phoneCountryOnWire } from '@/components/ui';
import { clientDobAgeValidation, dobValidation, type RuleName, validate } from '@/constants';
import type { PrescriptionRequestRecord } from '@/store/prescriptions/types';

/** The fields in which a client is typed. */
export const CLIENT_LABELS = {
  clientFirstName: 'Client First Name',
  clientSurname: 'Client Surname',
  clientEmail: 'Client Email',
  clientMobile: 'Client Mobile',
  clientDob: 'Client D.O.B',
  clientHouseNo: 'Client House name or number',
  clientStreet: 'Client Street Name',
  clientCity: 'Client City',
  clientPostcode: 'Client Full Postcode',
};

export type ClientField = keyof typeof CLIENT_LABELS;
export const CLIENT_FIELDS = Object.keys(CLIENT_LABELS) as ClientField[];

export function newClient() {
  const { clientName: _whole, ...fields } = clientValuesOf();
  return {
    ...fields,
    isExisting: false,
    /** The client as picked, or as the request names them. */
    knownClient: undefined as Record<ClientField, string> | undefined,
  };
}

export type RequestClient = ReturnType<typeof newClient>;

/** What the fields hold is the known client's from here on. */
export const asKnown = (client: RequestClient) => ({
  knownClient: Object.fromEntries(CLIENT_FIELDS.map((name) => [name, client[name]])) as Record<ClientField, string>,
});

export function clientOfRequest(request: PrescriptionRequestRecord): RequestClient {
  const { firstName, surname } = splitName(request.client_name);
  const client = {
    clientId: request.client_id ?? 0,
    clientFirstName: firstName,
    clientSurname: surname,
    clientEmail: request.client_email ?? '',
    clientMobile: String(request.client_phone_no ?? ''),
    clientCountry: phoneCountryOf(request.client_phone_country, request.client_country_code),
    clientDob: request.client_dob ?? '',
    clientAddress: request.client_address ?? '',
    clientHouseNo: String(request.client_house_no ?? ''),
    clientStreet: request.client_street_name ?? '',
    clientCity: request.client_city ?? '',
    clientPostcode: request.client_postcode ?? '',
    clientLatitude: '',
    clientLongitude: '',
  };
  return { ...client, isExisting: true, knownClient: client };
}

export const valid = (field: ClientField, rule: RuleName, message: string): Check<RequestClient> => ({
  field,
  // Blanks alone would pass as a name.
  when: (client) => !client[field].trim() || !!validate(rule, client[field]),
  message,
});

export const adultCheck: Check<RequestClient> = {
  field: 'clientDob',
  when: (it) => !clientDobAgeValidation(it.clientDob),
  message: "Your DOB for this patient is under 18, you cannot create a prescription for under 18's",
};

export const personChecks: Check<RequestClient>[] = [
  valid('clientFirstName', 'validName', 'Please enter valid client first name!'),
  valid('clientSurname', 'validName', 'Please enter valid client surname!'),
  valid('clientEmail', 'customEmail', 'Please enter client email!'),
  valid('clientMobile', 'validPhoneNo', 'Please enter valid client phone number!'),
  { field: 'clientDob', when: (it) => !!dobValidation(it.clientDob), message: 'Please enter valid client dob!' },
  adultCheck,
];

export const addressChecks: Check<RequestClient>[] = [
  filled('clientHouseNo', 'Please enter client house no!'),
  filled('clientStreet', 'Please enter client street name!'),
  filled('clientCity', 'Please enter client city!'),
  filled('clientPostcode', 'Please enter client postcode!'),
];

/** Of what stands before the at sign, the first three characters and the last stay. */
export const maskedEmail = (email: string) =>
  email.replace(/^([^@]{3})([^@]+)([^@]@[^@]*)$/, (_, start, hidden, end) => start + '*'.repeat(hidden.length) + end);

export function clientPartsOf(client: RequestClient) {
  const phone = phoneCountryOnWire(client.clientCountry);
  return {
    'client-name': `${client.clientFirstName.trim()} ${client.clientSurname.trim()}`,
    'client-email': client.clientEmail,
    'client-dob': client.clientDob,
    'client-address': client.clientAddress,
    'client-mobile': client.clientMobile,
    'client-phone-country': phone.code,
    'client-country-code': phone.country,
    'client-postcode': client.clientPostcode,
    'client-house-no': client.clientHouseNo,
    'client-street-name': client.clientStreet,
    'client-city': client.clientCity,
  };
}
