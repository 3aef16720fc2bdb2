import { store } from '@/store';
import { countryWithCallingCode } from './countries';

/** The country of a phone number as a form holds it: "+44" and "GB". Both are empty where none is chosen yet. */
export type PhoneCountry = { callingCode: string; countryCode: string };

/** A form's start value: what a record holds, in either spelling, else the user's own country. */
export function phoneCountryOf(callingCode?: string | number | null, countryCode?: string | null): PhoneCountry {
  const { defaultPhoneCode, defaultCountryCode } = store.getState().profileReducer;
  const digits = digitsOf(callingCode ?? '') || defaultPhoneCode;
  const country = countryCode || (digits !== String(defaultPhoneCode) && countryWithCallingCode(`+${digits}`));
  return { callingCode: `+${digits}`, countryCode: (country || defaultCountryCode).toUpperCase() };
}

/** As the server takes it: "44" and "gb". */
export const phoneCountryOnWire = ({ callingCode, countryCode }: PhoneCountry) => ({
  code: digitsOf(callingCode),
  country: countryCode.toLowerCase(),
});

const digitsOf = (callingCode: string | number) => String(callingCode).replace('+', '');
