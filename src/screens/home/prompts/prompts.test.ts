/*
 * Tests the rules behind Home's timed prompts, namely when verification and the app review are
 * due, and the length check on phone numbers. Clock, storage and alerts are set anew for the
 * tests, so each row states all that its outcome depends on.
 */
import dayjs from 'dayjs';
import { runChecks } from '@/components/ui';
import { rateApp } from '@/platform/rating';
import { storage } from '@/platform/storage';
import { alerts } from '@/services/alerts';
import type { UserRecord } from '@/store/accounts/types';
import { phoneChecks } from './phoneChecks';
import { askForReviewWhenDue } from './review';
import { takeVerificationTurn } from './verification';

jest.mock('@/platform/rating', () => ({ rateApp: jest.fn() }));

/**
 * The half minute matters: it leaves room for a due time that has passed but lies within the
 * current minute.
 */
const NOW = dayjs('2026-03-11T10:00:30');
/**
 * By default the user has none of the prescriber roles and no open finance application, so
 * pharmacy alone makes verification due.
 */
const userWith = (fields: object) => ({ usr_id: 1, user_roles: [0], usr_ridi8ru_status: 2, ...fields }) as UserRecord;
const optOut = (flag: unknown) => ({ usr_additional_data: { do_not_show_prescriber_registration_warning: flag } });

async function storeOnly(entries: Record<string, string>) {
  await storage.clear();
  for (const [key, value] of Object.entries(entries)) await storage.setItem(key, value);
}

// The frozen clock lets stored times be compared to the millisecond. The alerts are shared by the
// whole module and would otherwise add up from test to test.
beforeEach(() => {
  jest.useFakeTimers({ now: NOW.toDate() });
  alerts.set([]);
});

// Role 3 alone stops the prompt, but with the status "0" finance is still open and it is due
// again. The last two rows sit on either side of 24 hours, which is 86,400,000 ms.
test.each<[object | null, Record<string, string>, boolean]>([
  [{}, {}, true],
  [null, {}, false],
  [{ owner_system: 'quillon' }, {}, false],
  [{ user_roles: [0, 3] }, {}, false],
  [{ user_roles: [0, 4], usr_ridi8ru_status: 1 }, {}, false],
  [{ user_roles: [0, 6] }, {}, false],
  [{ user_roles: [0, 3], usr_ridi8ru_status: '0' }, {}, true],
  [optOut(1), {}, false],
  [optOut(0), {}, true],
  [{}, { VERIFY_ACCOUNT_POPUP: '0' }, true],
  [{}, { VERIFY_ACCOUNT_POPUP: '1' }, false],
  [{}, { APP_DATE: String(+NOW - 86_399_999) }, false],
  [{}, { APP_DATE: String(+NOW - 86_400_000) }, true],
])('verification for %j with %j stored is due: %s', async (user, stored, isDue) => {
  await storeOnly(stored);
  expect(await takeVerificationTurn(user && userWith(user))).toBe(isDue);
  // A turn that is taken stores the present time, which starts the next wait. One that is refused
  // leaves the stored value as it was.
  expect(await storage.getItem('APP_DATE')).toBe(isDue ? String(+NOW) : (stored.APP_DATE ?? null));
});

/**
 * This is 09:59:30, in the minute before. `thisMinute` is 10:00:00, which is already past at
 * 10:00:30 but does not count as due yet.
 */
const due = NOW.subtract(1, 'minute').format();
const thisMinute = NOW.startOf('minute').format();
const moved = NOW.add(5, 'day').format();

// Once due, the date moves on by five days even when nobody is asked, as without a user or after
// an answer other than "0".
test.each([
  { dueAt: thisMinute, answer: '0', user: userWith({}), asks: false, next: thisMinute },
  { dueAt: due, answer: '0', user: userWith({}), asks: true, next: moved },
  { dueAt: due, answer: '0', user: null, asks: false, next: moved },
  { dueAt: due, answer: '1', user: userWith({}), asks: false, next: moved },
  { dueAt: due, answer: '2', user: userWith({}), asks: false, next: moved },
])(
  'a review due at $dueAt with the answer $answer is asked for: $asks',
  async ({ dueAt, answer, user, asks, next }) => {
    await storeOnly({ APP_REVIEW_WARNING: dueAt, APP_REVIEW_PROCESSED: answer });
    await askForReviewWhenDue(user);
    expect(alerts.get()).toHaveLength(Number(asks));
    expect(await storage.getItem('APP_REVIEW_WARNING')).toBe(next);
    expect(await storage.getItem('APP_REVIEW_PROCESSED')).toBe(answer);
  },
);

test.each([
  [true, '1'],
  [false, '0'],
])('"Review Now", when the store is reached: %s', async (isReached, answer) => {
  jest.mocked(rateApp).mockResolvedValue(isReached);
  await storeOnly({ APP_REVIEW_WARNING: due, APP_REVIEW_PROCESSED: '0' });
  await askForReviewWhenDue(userWith({}));
  // The last button is the one for reviewing now. Awaiting its handler lets the answer be stored
  // before it is read, and "1" is kept only if the store was reached.
  await alerts.get()[0].buttons.at(-1)?.onPress?.();
  expect(await storage.getItem('APP_REVIEW_PROCESSED')).toBe(answer);
});

// A British number must have exactly 11 digits. Elsewhere 7 are too few, while 8 and 15 pass.
test.each([
  ['GB', 11, true],
  ['GB', 10, false],
  ['GB', 12, false],
  ['IE', 0, false],
  ['IE', 7, false],
  ['IE', 8, true],
  ['IE', 15, true],
])('a number in %s with %i digits passes: %s', (countryCode, digits, passes) => {
  const { first } = runChecks(phoneChecks, { phone_no: '7'.repeat(digits), country: { countryCode, callingCode: '' } });
  expect(first).toBe(passes ? undefined : 'Please enter valid phone no!');
});
