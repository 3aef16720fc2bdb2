// The client of a request or a prescription: the form's values, their checks, and how they are sent.
import { clientValuesOf } from '@/components/clients/clientValues';
import { type Check, filled, phoneCountryOnWire } from '@/components/ui';
import { clientDobAgeValidation, dobValidation, type RuleName, validate } from '@/constants';
import type { ClientRecord } from '@/store/clients/types';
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
  return { ...fields, isExisting: false };
}

export type RequestClient = ReturnType<typeof newClient>;

export function clientOfRecord(record: ClientRecord): RequestClient {
  const { clientName: _whole, ...fields } = clientValuesOf(record);
  return { ...fields, isExisting: true };
}

export const clientOfRequest = (request: PrescriptionRequestRecord) =>
  clientOfRecord({
    cl_dt_id: request.client_id ?? 0,
    cl_dt_name: request.client_name,
    cl_dt_email: request.client_email,
    cl_dt_mobile: request.client_phone_no,
    cl_dt_phone_country: String(request.client_phone_country ?? ''),
    cl_dt_country_code: request.client_country_code,
    readable_dob: request.client_dob,
    cl_dt_address: request.client_address,
    cl_dt_house_no: request.client_house_no,
    cl_dt_street_name: request.client_street_name,
    cl_dt_city: request.client_city,
    cl_dt_postcode: request.client_postcode,
  });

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
