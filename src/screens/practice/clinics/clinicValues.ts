// From the loaded clinic to the form's values, and from those to the request.
import { type PhoneCountry, phoneCountryOf, phoneCountryOnWire } from '@/components/ui';
import type { Picture } from '@/platform/PickedFile';
import type { ClinicForm, ClinicSaveRequest } from '@/store/practice/types';

export type ClinicValues = Omit<ClinicForm, 'phone_country' | 'country_code'> & {
  country: PhoneCountry;
  /** Picked in this visit, and not saved yet. */
  picture?: Picture;
};

export const NEW_CLINIC: ClinicForm = {
  elementId: 0,
  name: '',
  email: '',
  contact_no: '',
  building_no: '',
  street: '',
  address: '',
  city: '',
  zipcode: '',
  profilePictureUrl: '',
  phone_country: '',
  country_code: '',
  treatments: [],
};

export const clinicValuesOf = ({ phone_country, country_code, ...fields }: ClinicForm): ClinicValues => ({
  ...fields,
  country: phoneCountryOf(phone_country, country_code),
});

export function clinicRequestOf(values: ClinicValues): ClinicSaveRequest {
  const { country, picture, profilePictureUrl, treatments, ...fields } = values;
  const phone = phoneCountryOnWire(country);
  return {
    ...fields,
    phone_no_country: phone.code,
    country_code: phone.country,
    clinic_image: picture?.base64 ?? null,
    treatments: fields.elementId ? undefined : treatments,
  };
}
