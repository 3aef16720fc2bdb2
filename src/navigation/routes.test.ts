import { signedOutRoutes } from '@/screens/accounts/routes';
import { SignedInRoutes, SignedOutRoutes } from './Routes';
import { signedInRoutes } from './signedInRoutes';

test('each stack registers every route that is named for it', () => {
  expect(Object.keys(signedInRoutes).sort()).toEqual(Object.values(SignedInRoutes).sort());
  expect(Object.keys(signedOutRoutes).sort()).toEqual(Object.values(SignedOutRoutes).sort());
});

test('every header has a title, also before its parameters are set', () => {
  for (const { header } of Object.values(signedInRoutes)) {
    const settings = typeof header === 'function' ? header({}) : header;
    if (settings) expect(settings.title).not.toMatch(/undefined/);
  }
});
