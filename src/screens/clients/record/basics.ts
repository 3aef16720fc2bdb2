// What the record card and the medical form have in common: values, request and checks.
import type { AddressNames } from '@/components/address/correction';
import { splitName } from '@/components/clients/clientValues';
import { type Check, filled, matching, phoneCountryOf, phoneCountryOnWire, type StripPicture } from '@/components/ui';
import { dobValidation, type Id, textOf } from '@/constants';
import type { ClientFile, ClientRecord, ClientSaveBasics } from '@/store/clients/types';

export const PREFIXES = ['Mrs', 'Miss', 'Ms', 'Mr', 'Mx'].map((title) => ({ id: title.toLowerCase(), title }));

/** A new client is an empty record. */
export type Stored = Partial<ClientRecord>;

export function basicsOf(client: Stored) {
  const { firstName, surname } = splitName(client.cl_dt_name);
  return {
    client_title: (PREFIXES.find(({ id }) => id === client.cl_dt_title)?.id ?? null) as Id | null,
    fname: firstName,
    lname: surname,
    dob: textOf(client.readable_dob),
    address: textOf(client.cl_dt_address),
    house_no: textOf(client.cl_dt_house_no),
    street_name: textOf(client.cl_dt_street_name),
    city: textOf(client.cl_dt_city),
    post_code: textOf(client.cl_dt_postcode),
    email: textOf(client.cl_dt_email),
    mobile: textOf(client.cl_dt_mobile),
    country: phoneCountryOf(client.cl_dt_phone_country, client.cl_dt_country_code),
    gp_name: textOf(client.cl_dt_prc_name),
    gp_email: textOf(client.cl_dt_prc_email),
    gp_address: textOf(client.cl_dt_prc_address),
    gp_mobile: textOf(client.cl_dt_prc_mobile),
    gp_country: phoneCountryOf(client.cl_dt_prc_phone_country, client.cl_dt_prc_country_code),
  };
}

export type Basics = ReturnType<typeof basicsOf>;

// Details that make sense together only, and so are never made of two sides' changes.
export const ADDRESS = ['address', 'house_no', 'street_name', 'city', 'post_code'] satisfies (keyof Basics)[];
export const PHONES: (keyof Basics)[][] = [
  ['mobile', 'country'],
  ['gp_mobile', 'gp_country'],
];

export const ADDRESS_NAMES = {
  whole: 'address',
  houseNo: 'house_no',
  street: 'street_name',
  city: 'city',
  postcode: 'post_code',
  ofPlace: [],
} satisfies AddressNames<Basics>;

/** The values that are not named here bear the server's names, and go out as they are. */
export function basicRequestOf<Values extends Basics>(
  elementId: Id,
  { client_title, country, gp_country, ...texts }: Values,
) {
  const own = phoneCountryOnWire(country);
  const gp = phoneCountryOnWire(gp_country);
  const derived = {
    elementId,
    'request-from': 'app',
    client_title: textOf(client_title),
    name: `${texts.fname} ${texts.lname}`,
    phone_no_country: own.code,
    country_code: own.country,
    gp_phone_no_country: gp.code,
    gp_country_code: gp.country,
  } satisfies Partial<ClientSaveBasics>;
  return { ...derived, ...texts };
}

export const FIVE_PICTURES = {
  label: 'Select File (optional): Maximum 5 images are allowed',
  max: 5,
  fullAlert: 'Maximum 5 images are allowed',
  deleteQuestion: 'Are you sure you want to delete this image?',
};

export const picturesOf = (client: Stored, type: ClientFile['cl_fl_file_type']): StripPicture[] =>
  (client.client_file ?? [])
    .filter((file) => file.cl_fl_file_type === type)
    .map((file) => ({ uri: file.client_file_img }));

export const picturesOnWire = (pictures: StripPicture[]) => pictures.map(({ base64, uri }) => base64 ?? uri);

export const personChecks: Check<Basics>[] = [
  filled('client_title', 'Please select name prefix.'),
  filled('fname', 'Please enter first name.'),
  matching('fname', 'validName', 'Please enter valid first name.'),
  filled('lname', 'Please enter last name.'),
  matching('lname', 'validName', 'Please enter valid last name.'),
  filled('email', 'Please enter email.'),
  matching('email', 'customEmail', 'Please enter valid email.'),
  matching('mobile', 'validPhoneNo', 'Please enter valid mobile no.'),
  { field: 'dob', when: ({ dob }) => !!dob && !!dobValidation(dob), message: 'Please enter valid dob.' },
];

export const gpChecks: Check<Basics>[] = [
  matching('gp_name', 'validName', 'Please enter valid GP name.'),
  matching('gp_email', 'customEmail', 'Please enter valid GP email.'),
  matching('gp_mobile', 'validPhoneNo', "Please enter valid GP's mobile no."),
];
