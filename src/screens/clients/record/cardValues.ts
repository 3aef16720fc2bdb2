// From the stored client to the card's values, and from those to the request.
import type { AddressNames } from '@/components/address/correction';
import {
  type Check,
  matching,
  type MergeRules,
  phoneCountryOf,
  phoneCountryOnWire,
  PICTURE_ROWS,
} from '@/components/ui';
import { type Id, textOf } from '@/constants';
import type { Picture } from '@/platform/PickedFile';
import type { ClientSavePayload } from '@/store/clients/types';
import {
  ADDRESS,
  ADDRESS_NAMES,
  basicRequestOf,
  basicsOf,
  gpChecks,
  personChecks,
  PHONES,
  picturesOf,
  picturesOnWire,
  type Stored,
} from './basics';

/** `picked` in this visit, and not saved yet. */
type CardPicture = { picked?: Picture; stored?: string | null };

export const cardValuesOf = (client: Stored) => ({
  ...basicsOf(client),
  latitude: client.cl_dt_latitude ?? '',
  longitude: client.cl_dt_longitude ?? '',
  area_code: textOf(client.cl_dt_land_area),
  landline_number: textOf(client.cl_dt_land_number),
  notes: textOf(client.cl_dt_notes),
  kin_name: textOf(client.cl_dt_kin_name),
  kin_address: textOf(client.cl_dt_kin_address),
  kin_email: textOf(client.cl_dt_kin_email),
  kin_mobile: textOf(client.cl_dt_kin_mobile),
  kin_country: phoneCountryOf(client.cl_dt_kin_phone_country, client.cl_dt_kin_country_code),
  client_group: (client.client_select_groups ?? []).map((group) => group.cl_sl_grp_grp_id),
  portrait: textOf(client.usr_profile_img),
  identity: { stored: client.client_id_img } as CardPicture,
  pictures: picturesOf(client, 'normal'),
});

/** A new portrait is no detail of the record, which may lose the old one meanwhile. */
export type CardValues = ReturnType<typeof cardValuesOf> & { newPortrait?: Picture };

/** Where the client and the practitioner have changed the same detail, the client's stands. */
export const CARD_RULES: MergeRules<CardValues> = {
  prefers: 'stored',
  notes: ['notes'],
  together: [[...ADDRESS, 'latitude', 'longitude'], ...PHONES, ['kin_mobile', 'kin_country']],
  uploads: ['identity'],
  rows: { pictures: PICTURE_ROWS },
};

export const CARD_ADDRESS: AddressNames<CardValues> = { ...ADDRESS_NAMES, ofPlace: ['latitude', 'longitude'] };

export function cardRequestOf(elementId: Id, values: CardValues): ClientSavePayload {
  const { portrait: _old, newPortrait, identity, pictures, kin_country, ...rest } = values;
  const kin = phoneCountryOnWire(kin_country);
  return {
    ...basicRequestOf(elementId, rest),
    'request-from-tab': 'client_info',
    profile: newPortrait?.base64 ?? null,
    'client-id-image': identity.picked?.base64 ?? null,
    'normal-files': picturesOnWire(pictures),
    kin_phone_no_country: kin.code,
    kin_country_code: kin.country,
  };
}

export const cardChecks: Check<CardValues>[] = [
  ...personChecks,
  matching('kin_name', 'validName', 'Please enter valid kin name.'),
  matching('kin_email', 'customEmail', 'Please enter valid kin email.'),
  matching('kin_mobile', 'validPhoneNo', "Please enter valid kin's mobile no."),
  ...gpChecks,
];
