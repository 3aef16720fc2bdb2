import type { UserRecord } from './types';
import { countryAllows, type CountryFeature, guardsClients } from './user';

const FEATURES: CountryFeature[] = ['shop', 'prescriber', 'training', 'insurance', 'strip_connect'];

test.each([
  ['no user', null, ['shop', 'training', 'insurance', 'strip_connect']],
  ['no options', { user_country_options: null }, ['shop', 'training', 'insurance']],
  ['options', { user_country_options: { shop_status: 'inactive', prescriber_status: 'active' } }, ['prescriber']],
])('what is open with %s', (_, user, open) => {
  expect(FEATURES.filter((feature) => countryAllows(user as UserRecord | null, feature))).toEqual(open);
});

test("clients' details are guarded until the profile has come, and then as it says", () => {
  const withSetting = (setting: number) => ({ usr_use_password_for_directory: setting }) as UserRecord;
  expect([null, withSetting(1), withSetting(0)].map(guardsClients)).toEqual([true, true, false]);
});
