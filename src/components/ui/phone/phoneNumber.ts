import { withoutSeparators } from '@/constants';
import { COUNTRIES, countryWithCallingCode } from './countries';
import { type PhoneCountry, phoneCountryOf } from './phoneCountry';

const CALLING_CODES = [...new Set(COUNTRIES.map(({ callingCode }) => callingCode))].sort((a, b) => b.length - a.length);

/** "447700900123" is too long for a number without a calling code. */
const lacksPlus = (digits: string, codes: string[]) =>
  /^\d{12,}$/.test(digits) && codes.some((code) => code && `+${digits}`.startsWith(code));

/** A phone number as people write it, in digits alone, and its country: "+353 87 …" brings its own along. */
export function phoneNumberOf(typed: string, country: PhoneCountry): { number: string; country: PhoneCountry } {
  const plain = withoutSeparators(typed);
  const isCut = lacksPlus(plain, [country.callingCode, '+44']);
  if (!isCut && !/^(\+|00)/.test(plain)) return { number: plain, country };

  // In "+44 (0)7700" the 0 is for callers from the same country.
  const number = (isCut ? '+' : '') + withoutSeparators(typed.replace('(0)', '')).replace(/^00/, '+');
  const codes = [country.callingCode, ...CALLING_CODES].filter(Boolean);
  const callingCode = codes.find((code) => number.startsWith(code) && number !== code);
  if (!callingCode) return { number, country };
  const rest = number.slice(callingCode.length);
  return {
    // British numbers are held as they are dialled in Britain.
    number: callingCode === '+44' ? rest.replace(/^0?/, '0') : rest,
    country:
      callingCode === country.callingCode
        ? country
        : { callingCode, countryCode: countryWithCallingCode(callingCode) ?? '' },
  };
}

/** For a field without a country: a number of the user's own country loses its calling code. */
export function plainPhone(typed: string) {
  const own = phoneCountryOf();
  const { number, country } = phoneNumberOf(typed, own);
  return country === own ? number : withoutSeparators(typed).replace(/^(\+|00)/, '');
}
