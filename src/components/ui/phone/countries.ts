import { countries } from 'countries-list';
import type { PhoneCountry } from './phoneCountry';

export type Country = PhoneCountry & { name: string };

/** By name, each with its first calling code. Kosovo's first in the package is one it once borrowed from Monaco. */
export const COUNTRIES = Object.entries(countries)
  .map(([countryCode, { name, phone }]): Country => {
    return { name, countryCode, callingCode: `+${countryCode === 'XK' ? 383 : phone[0]}` };
  })
  .sort((a, b) => (a.name.toLowerCase() < b.name.toLowerCase() ? -1 : 1));

export const INITIALS = [...new Set(COUNTRIES.map(({ name }) => name[0]))];

export const callingCodeOf = (countryCode: string) =>
  COUNTRIES.find((country) => country.countryCode === countryCode)?.callingCode;

/** The largest of the countries that share a calling code. */
const LARGEST = ['US', 'RU', 'IT', 'GB', 'NO', 'AU', 'NZ', 'MA', 'RE', 'FI', 'FK', 'GP'];

export function countryWithCallingCode(code: string) {
  const sharing = COUNTRIES.filter(({ callingCode }) => callingCode === code).map(({ countryCode }) => countryCode);
  return sharing.find((countryCode) => LARGEST.includes(countryCode)) ?? sharing.at(0);
}
