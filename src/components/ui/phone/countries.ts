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
