import type { UserRecord } from './types';
import { countryAllows, type CountryFeature } from './user';

const FEATURES: CountryFeature[] = ['shop', 'prescriber', 'training', 'insurance', 'strip_connect'];

test.each([
  ['no user', null, ['shop', 'training', 'insurance', 'strip_connect']],
  ['no options', { user_country_options: null }, ['shop', 'training', 'insurance']],
  ['options', { user_country_options: { shop_status: 'inactive', prescriber_status: 'active' } }, ['prescriber']],
])('what is open with %s', (_, user, open) => {
  expect(FEATURES.filter((feature) => countryAllows(user as UserRecord | null, feature))).toEqual(open);
});
