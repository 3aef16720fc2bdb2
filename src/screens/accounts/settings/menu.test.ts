/*
 * Checks which entries the menu adds for given roles and record fields, that an empty section is
 * dropped, and where a partner account ends up from each entry it sees. `openRoute` is mocked, so
 * the last test can open them all and read the routes from its calls.
 */
import { openRoute } from '@/navigation/openRoute';
import type { UserRecord } from '@/store/accounts/types';
import { menuFor, openEntry } from './menu';

jest.mock('@/navigation/openRoute');

/**
 * `rest` is spread last, so `inactive` replaces the default active status.
 */
const userWith = (user_roles: number[], rest = {}) =>
  ({ user_roles, user_country_options: { prescriber_status: 'active' }, ...rest }) as UserRecord;

const entriesOf = (user: UserRecord | null) => menuFor(user).flatMap(({ entries }) => entries);

const TRAINING = 'Register as a Training Provider';
const inactive = { user_country_options: { prescriber_status: 'inactive' } };

test.each([
  [[0], {}, [TRAINING, 'Register with Pharmacy']],
  [[3, 0], {}, ['Ryft Set Up', TRAINING, 'Prescriber Profile']],
  [[0, 3, 4], {}, ['Ryft Set Up', TRAINING]],
  [[0, 3, 6], {}, ['Ryft Set Up', TRAINING]],
  [[3], {}, ['Ryft Set Up']],
  [[0, 2, 4], {}, []],
  [[0, 2], inactive, []],
  [[0, 2, 3], inactive, ['Ryft Set Up']],
  [[], { usr_ridi8ru_status: '2' }, ['Finance Orders']],
  [[], { usr_ridi8ru_status: 1 }, []],
])('the roles %j with %j add %j to what everybody sees', (roles, rest, added) => {
  const ofEverybody = entriesOf(null);
  // Works by identity: `menuFor` filters the entries without copying them, so two calls return the
  // same objects.
  const own = entriesOf(userWith(roles, rest)).filter((entry) => !ofEverybody.includes(entry));
  expect(own.map(({ title }) => title)).toEqual(added);
});

test('a section without entries is left out', () => {
  expect(menuFor(userWith([0])).map(({ title }) => title)).not.toContain('Prescriber Settings');
});

test('a partner account reaches only its own set-up, help and account screens', () => {
  // The status 2 makes 'Finance Orders' visible, so that entry is among those opened too.
  const user = userWith([0], { owner_system: 'quillon', usr_ridi8ru_status: 2 });
  const askToDeleteAccount = jest.fn();
  entriesOf(user).forEach((entry) => openEntry(entry, { user, askToDeleteAccount }));

  const opened = jest.mocked(openRoute).mock.calls.map(([route]) => route);
  // One call for each visible entry marked `notForPartners`. The routes below follow the order of
  // the menu, so moving an entry changes the expected list.
  expect(opened.filter((route) => route === 'ComingSoon')).toHaveLength(12);
  expect(opened.filter((route) => route !== 'ComingSoon')).toEqual([
    'ConsentFormList',
    'AftercareTemplate',
    'Clinics',
    'ListTreatments',
    'MedicalQuestions',
    'CustomizeConsentForm',
    'ClientDirectoryPassword',
    'ContactInquiry',
    'FAQ',
    'ChangePassword',
    'EmailSettings',
    'UserSessions',
  ]);
  expect(askToDeleteAccount).toHaveBeenCalledTimes(1);
});
