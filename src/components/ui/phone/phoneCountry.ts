import { isOn } from '@/constants/values';
import { store } from '@/store';
import { callingCodeOf, countryWithCallingCode } from './countries';

/** The country of a phone number as a form holds it: "+44" and "GB". Both are empty where none is chosen yet. */
export type PhoneCountry = { callingCode: string; countryCode: string };

/** A form's start value: what a record holds, in either spelling, else the user's own country. */
export function phoneCountryOf(callingCode?: string | number | null, countryCode?: string | null): PhoneCountry {
  const { defaultPhoneCode, defaultCountryCode } = store.getState().profileReducer;
  const ownCode = `+${defaultPhoneCode}`;
  const code = isOn(callingCode) && `+${digitsOf(callingCode!)}`;
  // Countries share codes: the user's own comes before the largest.
  const country = countryCode || (code && code !== ownCode && countryWithCallingCode(code)) || defaultCountryCode;
  const shown = country.toUpperCase();
  return { callingCode: code || callingCodeOf(shown) || ownCode, countryCode: shown };
}

/** As the server takes it: "44" and "gb". */
export const phoneCountryOnWire = ({ callingCode, countryCode }: PhoneCountry) => ({
  code: digitsOf(callingCode),
  country: countryCode.toLowerCase(),
});

const digitsOf = (callingCode: string | number) => String(callingCode).replace('+', '');
