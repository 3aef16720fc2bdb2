/*
 * Checks which entries a client's card offers, in what order and where each leads, for the hub and
 * for the directory, and how a date of birth is handed on. `openRoute` is mocked, so a press just
 * records the route, and `routesOf` pairs each label with what its press recorded.
 */
import { openRoute } from '@/navigation/openRoute';
import type { UserRecord } from '@/store/accounts/types';
import type { ClientDirectoryItem } from '@/store/clients/types';
import { clientParamsOf, directoryCardOf, hubCardOf } from './cardEntries';

jest.mock('@/navigation/openRoute');

const client: ClientDirectoryItem = { id: 57, name: 'Ann Lee', email: 'ann@example.com', status: 'active' };
/**
 * These handlers open no route, so the entries that run them show up as undefined in the expected
 * lists.
 */
const messages = { email: jest.fn(), forwardToClient: jest.fn(), forwardToPrescriber: jest.fn(), hasPrescribers: true };
const practitioner = { user_roles: [0, 4] } as UserRecord;

/** Each entry with the route that it opens. */
const routesOf = (entries: ReturnType<typeof hubCardOf>) =>
  entries.map(({ label, onPress }) => {
    // Without this, an entry that opens nothing would be credited with the route before it:
    // "Forward medical to client" would show `MedicalForm`.
    jest.mocked(openRoute).mockClear();
    onPress();
    return [label, jest.mocked(openRoute).mock.lastCall?.[0]];
  });

/**
 * Each line holds the label, the route for an own account and the route for a partner account. The
 * order matters, as `toEqual` compares arrays by position.
 */
const HUB = [
  ['New Consent Form', 'AddConsentFormFull', 'AddConsentFormFull'],
  ['Consent Forms', 'CDConsentForms', 'CDConsentForms'],
  ['Client Record Card', 'CreateClient', 'ComingSoon'],
  ['Forward Consent Form', 'ClientConsentForm', 'ClientConsentForm'],
  ['Medical Form', 'MedicalForm', 'ComingSoon'],
  ['Forward medical to client', undefined, 'ComingSoon'],
  ['Forward medical form to prescriber', undefined, undefined],
  ['Deposits', 'CDDeposit', 'ComingSoon'],
  ['Subscriptions', 'ClientSubscriptions', 'ComingSoon'],
  ['Email Client', undefined, 'ComingSoon'],
  ['Prescriptions', 'PrescriptionRequests', 'PrescriptionRequests'],
];

test("the hub's card, for a practitioner and for an account of the partner system", () => {
  expect(routesOf(hubCardOf(client, practitioner, messages))).toEqual(HUB.map(([label, own]) => [label, own]));
  const partners = hubCardOf(client, { ...practitioner, owner_system: 'quillon' }, messages);
  expect(routesOf(partners)).toEqual(HUB.map(([label, , partner]) => [label, partner]));
  // A replaced entry must lose its question too, or the card would stay open.
  expect(partners.some((entry) => entry.asksFirst)).toBe(false);
});

test('a deleted client gets no new form, and another role no prescriptions', () => {
  const card = hubCardOf({ ...client, status: 'inactive' }, { user_roles: [3] } as UserRecord, {
    ...messages,
    hasPrescribers: false,
  });
  // The inactive status removes the first two of these, the missing prescribers the third and the
  // role the fourth.
  const missing = HUB.map(([label]) => label).filter((label) => !card.some((entry) => entry.label === label));
  expect(missing).toEqual([
    'New Consent Form',
    'Forward Consent Form',
    'Forward medical form to prescriber',
    'Prescriptions',
  ]);
});

test("the directory's card starts the step-by-step form", () => {
  expect(routesOf(directoryCardOf(client, jest.fn()))).toEqual([
    ['New Consent Form', 'AddConsentForm'],
    ['Consent Forms', 'CDConsentForms'],
    ['Forward Consent Form', 'ClientConsentForm'],
    ['Medical Form', 'MedicalForm'],
    ['Deposits', 'CDDeposit'],
    ['Edit', 'CreateClient'],
    ['Forward Medical Form', undefined],
  ]);
});

// The stored day is year first and the handed on day is day first.
test.each([
  ['1990-05-21', '21-05-1990'],
  [null, ''],
])('the date of birth %j is handed on as %j', (dob, clientDob) => {
  expect(clientParamsOf({ ...client, dob })).toMatchObject({ clientId: 57, clientDob });
});
