import { phoneNumberOf } from './phoneNumber';

const GB = { callingCode: '+44', countryCode: 'GB' };
const IE = { callingCode: '+353', countryCode: 'IE' };
const IT = { callingCode: '+39', countryCode: 'IT' };

test.each([
  ['07700 900 123', GB, '07700900123', GB],
  ['(0113) 496-0000', GB, '01134960000', GB],
  ['+44 7700 900123', GB, '07700900123', GB],
  ['+44 (0)7700 900123', GB, '07700900123', GB],
  ['0044 7700 900123', IE, '07700900123', GB],
  ['+353 87 123 4567', GB, '871234567', IE],
  ['+39 06 1234 5678', IT, '0612345678', IT],
  ['447700900123', GB, '07700900123', GB],
  ['44 (0)7700 900123', IE, '07700900123', GB],
  ['353871234567', IE, '871234567', IE],
  ['\u202a+44\u00a07700‑900123\u202c', GB, '07700900123', GB],
  ['4477 009 001', GB, '4477009001', GB],
  // An area code.
  ['+44', GB, '+44', GB],
  ['07700 900 x', GB, '07700900x', GB],
])('%s in %j is %s in %j', (typed, country, number, own) => {
  expect(phoneNumberOf(typed, country)).toEqual({ number, country: own });
});
