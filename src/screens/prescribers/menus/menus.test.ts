import type { UserRecord } from '@/store/accounts/types';
import { applicantMenu, type Entry, hubMenu, practitionerMenu } from './menus';

const holding = (user_roles: number[]) => ({ user_roles }) as UserRecord;
const labelsOf = (menu: Entry[]) => menu.map(({ label }) => label);

test.each([
  [
    [0, 3],
    ['Create Prescription', 'Prescription Status'],
  ],
  [
    [0, 4, 6],
    ['Create a Prescription', 'Prescription Status', 'My Stockists', 'Pending Approval'],
  ],
  [
    [3, 4],
    ['Create Prescription', 'Prescription Status', 'Create a Prescription', 'Prescription Status'],
  ],
  [[0], ['Search Prescribers']],
  [[2], []],
])('the hub of the roles %j', (roles, labels) => expect(labelsOf(hubMenu(holding(roles)))).toEqual(labels));

test.each([
  [
    [0, 4],
    ['My Stockists', 'My Prescribers', 'Archived Prescriptions', 'My Orders'],
  ],
  [[0, 4, 6], []],
  [[4], []],
])('the roles %j add %j to what every practitioner sees', (roles, added) =>
  expect(labelsOf(practitionerMenu(holding(roles)))).toEqual([
    'My Rx Account',
    'Prescription Status',
    'Search Prescribers',
    'Prescription Basket',
    'Create a Prescription',
    'Prescriber Chat',
    ...added,
  ]),
);

test.each([
  [1, ['My Rx Account']],
  ['nurse', ['Prescriber Settings']],
  ['both', ['My Rx Account', 'Prescriber Settings']],
  ['other', []],
  [undefined, []],
])('an applicant with the occupation %s gets %j', (occupation, settings) => {
  const lists = { nonPrescriberOccupations: ['1', 'both'], prescriberOccupations: ['nurse', 'both'] };
  expect(labelsOf(applicantMenu(occupation, lists))).toEqual(['Search Prescribers', 'My Stockists', ...settings]);
});
