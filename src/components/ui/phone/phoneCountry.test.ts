import { Actions, dispatch } from '@/store';
import type { UserRecord } from '@/store/accounts/types';
import { phoneCountryOf, phoneCountryOnWire } from './phoneCountry';

beforeAll(() => {
  dispatch(Actions.getProfileSuccess({ user_country_options: { code: 'ie', phone_code: 353 } } as UserRecord));
});

test.each([
  ['33', 'fr', '+33', 'FR'],
  ['+33', 'FR', '+33', 'FR'],
  [33, null, '+33', 'FR'],
  ['44', '', '+44', 'GB'],
  ['1', '', '+1', 'US'],
  ['999', '', '+999', 'IE'],
  ['', 'fr', '+33', 'FR'],
  [0, 'ie', '+353', 'IE'],
  ['353', null, '+353', 'IE'],
  [undefined, undefined, '+353', 'IE'],
])('a record with %j and %j starts as %s, %s', (code, country, callingCode, countryCode) => {
  expect(phoneCountryOf(code, country)).toEqual({ callingCode, countryCode });
});

test('the server gets bare digits and lower case', () => {
  expect(phoneCountryOnWire({ callingCode: '+353', countryCode: 'IE' })).toEqual({ code: '353', country: 'ie' });
});
