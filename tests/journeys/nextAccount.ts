// The device changes hands.
import { expectHome, signIn } from '../accounts/steps';
import { onlineUsers, tapNotification } from '../home/steps';
import type { App } from '../support/App';
import { expect } from '../support/test';
import { ANSWER, QUESTION, say } from './firstPrescription';
import { CLINIC, goHome, PRACTITIONER, press, TREATMENT } from './steps';

/**
 * The names are ones that no seeded record has, so a match can only stem from the first account.
 * The "g" flag makes match return all hits instead of the first, and "i" also finds them in
 * changed capitals.
 */
const TRACES = new RegExp(
  ['Finch', 'newcomer', 'Wilhelmina', 'Quarrie', 'Rope Walk', 'Mill Road', CLINIC, TREATMENT, ANSWER, QUESTION]
    // Orders, and the addresses of pictures and documents.
    .concat('PHO-', '/files/', '/consent-forms/', 'blob:', 'base64')
    .join('|'),
  'gi',
);

/**
 * Lists the keys, not the values, of the "secrets" database. IndexedDB answers through events, so
 * the promise resolves inside the last handler and evaluate waits for it.
 */
const secretsOf = ({ page }: App) =>
  page.evaluate(
    () =>
      new Promise((resolve) => {
        const opening = indexedDB.open('secrets');
        opening.onsuccess = () => {
          const asking = opening.result.transaction('secrets').objectStore('secrets').getAllKeys();
          asking.onsuccess = () => resolve(asking.result);
        };
      }),
  );

/** What the store, the key-value store and the page (covered screens too) hold of the first account. */
async function tracesOn({ page }: App) {
  // The expression is passed as text and runs in the page, where storeState is a global. Spreading
  // the two storages turns their entries into plain objects that JSON can write out.
  const held = await page.evaluate<string>(
    'JSON.stringify([storeState(), { ...localStorage }, { ...sessionStorage }, document.body.innerHTML])',
  );
  // Without a hit, match returns null, and a Set made from null is empty, so the result is an
  // empty list. Repeated hits are folded into one.
  return [...new Set(held.match(TRACES))];
}

export async function signOut(app: App) {
  // Proves that the search does find the first account's data, as the empty results after the
  // logout would otherwise mean little.
  expect(await tracesOn(app)).toContain('Wilhelmina');
  await press(app, 'Settings', 'Logout');
  await app.answer('Are you sure you want to logout?', 'YES');
  await expect(app.field('Email')).toHaveValue('');
  // Polled, because clearing may still be under way when the sign-in form appears.
  await expect.poll(() => tracesOn(app)).toEqual([]);
  await expect.poll(() => secretsOf(app)).toEqual([]);
  await expect.poll(() => onlineUsers(app)).not.toContain(app.account.user.usr_id);
}

/**
 * Runs after signOut, with the prescriber at Home.
 */
export async function signInAsAnother(app: App, prescriber: App) {
  const next = app.backend.account('nopanel').user;
  // This notification is tapped while nobody is signed in. The sign-in that follows must still end
  // at Home and not at the client it names.
  await tapNotification(app, { custom_type: 'medical-form-completed', client_id: '1' });
  await signIn(app, next.usr_email);
  await expectHome(app);
  await expect.poll(() => onlineUsers(app)).toEqual([prescriber.account.user.usr_id, next.usr_id]);

  await press(prescriber, /^PRESCRIPTION SERVICES/, /^Chats/, new RegExp(`^${PRACTITIONER}`));
  await say(prescriber, ANSWER);
  // One copy is from the first chat and one is new. The new one is addressed to the former
  // account, so the next account's screens must not show it.
  await expect(prescriber.text(ANSWER)).toHaveCount(2);

  // No answer comes, so each screen shows only what the device itself holds.
  await app.idle();
  await app.page.context().setOffline(true);
  // Each entry is a path of buttons from Home, pressed in turn.
  for (const way of [
    ['CONSENT FORMS'],
    ['CONSENT FORMS', 'DEPOSITS'],
    ['CONSENT FORMS', 'CREATE CONSENT FORM'],
    [/^17 March 2027/],
    [/^PRESCRIPTION SERVICES/, /^Prescription Status/],
    [/^PRESCRIPTION SERVICES/, /^Prescription Basket/],
    [/^PRESCRIPTION SERVICES/, /^Prescriber Chat/],
    [/^PRESCRIPTION SERVICES/, 'My Orders'],
    ['Settings', 'My Clinics'],
  ]) {
    await press(app, ...way);
    // The banner shows that the request has failed, so the screen is searched after its attempt to
    // load and not before.
    await app.readBanner('Internet is not available.');
    expect(await tracesOn(app), way.join(' > ')).toEqual([]);
    await goHome(app);
  }
}
