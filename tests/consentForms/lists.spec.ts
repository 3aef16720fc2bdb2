/*
 * Drives the lists of filled consent forms, sent forms and attached forms through the user
 * interface, together with the history of a single form. A test opens a screen by route name, acts
 * on it as a user would, then checks the visible text, the request bodies that the backend
 * recorded, or the stored records themselves. Those records are live state shared with the
 * backend: tests alter them before opening a screen and look them up again after a change. Ids
 * such as 13 or 14 come from the seeded account, so a change of the seed or of the list order
 * shifts what these tests act on.
 */
import { API_URL } from '@/constants/endpoints';
import { filledFormsOf, findFilledForm } from '../../backend/consentForms/records';
import { homeOf } from '../../backend/home';
import { tapNotification } from '../home/steps';
import type { App } from '../support/App';
import { expect, test } from '../support/test';
import { showOnly, start } from './steps';

const LIST = API_URL.GET_FILLED_CONSENT_FORMS;
/**
 * Request bodies are compared whole, so the blank filters belong here too: a query that left one
 * out, or sent an additional key, would not match.
 */
const OWN = { 'request-from': 'app-filled-consent-forms', page: 1, 'from-date': '', 'to-date': '', search: '' };

/**
 * Acts on the first row, whichever that is, so the record concerned follows from the list order:
 * form 13 at the start, form 12 once 13 has been deleted.
 */
async function choose(app: App, entry: string) {
  await app
    .button(/^Options for/)
    .first()
    .click();
  await app.sheet('Options').getByRole('button', { name: entry }).click();
}

test('sent forms are searched, filtered and resent', async ({ app, backend, page }) => {
  const SENT = { ...OWN, 'data-type': 'forwarded', sortBy: 'created_at', sortOrder: 'DESC' };
  const rows = app.button(/^Resend to/);
  // A function rather than a value, because expect.poll has to look up the newest request again on
  // each try.
  const lastQuery = () => backend.bodiesSentTo(LIST).at(-1);
  const card = app.sheet('Select From Date');
  async function enterFromDate() {
    await app.button('Filter').click();
    await app.button(/^Enter From Date/).click();
    for (const [box, digits] of Object.entries({ Day: '03', Month: '02', Year: '2020' }))
      await app.field(box).fill(digits);
    // What was typed waits on the card.
    await card.getByRole('button', { name: 'Close' }).click();
    // The card must be gone before it is opened again, or the next click could meet the old one.
    // Done is then pressed without retyping, so the date has to come from the earlier digits.
    await expect(card).toHaveCount(0);
    await app.button(/^Enter From Date/).click();
    await card.getByRole('button', { name: 'Done' }).click();
    await expect(card).toHaveCount(0);
  }
  await app.start();
  await app.open('ForwardedConsentForms');
  await expect(rows).toHaveCount(3);

  await enterFromDate();
  // Closing the filters without Apply has to drop the date. The two expected queries are the one
  // from opening the list and the one from the later Apply, both with an empty from-date.
  await app.button('Close').click();
  await expect(app.sheet('Filters')).toHaveCount(0);
  await app.button('Filter').click();
  await app.button('Apply').click();
  await expect.poll(() => backend.bodiesSentTo(LIST)).toEqual([SENT, SENT]);
  await expect(app.sheet('Filters')).toHaveCount(0);

  await enterFromDate();
  await app.button(/^Select Clinic/).click();
  await page.getByRole('radio', { name: 'Harley Street' }).click();
  await app.button('Done').click();
  await expect(app.button(/^Select Clinic.*Harley Street/)).toBeVisible();
  await app.button('Apply').click();
  // Day 03, month 02 and year 2020 are sent day first, as 03-02-2020, and the clinic goes as its
  // id, not its name.
  await expect.poll(lastQuery).toEqual({ ...SENT, 'from-date': '03-02-2020', clinic: 1 });
  await app.button('Filter').click();
  // Reset sends a query by itself, with no Apply after it, and the clinic must have left the body
  // along with the date.
  await app.button('Reset').click();
  await expect.poll(lastQuery).toEqual(SENT);

  await app.field('Search Consent Form').fill('nobody');
  // The page runs on a controlled clock, so moving it on by a second lets a delayed search fire
  // without a real wait.
  await page.clock.fastForward(1000);
  await expect(app.text('No consent forms available!')).toBeVisible();
  await app.field('Search Consent Form').fill('ava clarke');
  await page.clock.fastForward(1000);
  // A click fails when its locator matches several elements, so this also proves that the search
  // cut the three rows down to one.
  await rows.click();
  await app.answer('Are you sure you want to resend link to client?', 'YES');
  await app.readBanner('Link resent successfully.');
  expect(backend.bodiesSentTo(API_URL.RESEND_CONSENT_FORM_DEPOSIT_LINK)).toEqual([
    { elementId: 14, type: 'consent_form' },
  ]);
});

test('a sent form that is corrected from its notification reads so in the list below', async ({ app }) => {
  await start(app);
  showOnly(app);
  await app.open('ForwardedConsentForms');
  await expect(app.button(/^Resend to Ava Clarke/)).toBeVisible();
  await tapNotification(app, { custom_type: 'completed-client-consent-form', consent_form_id: '14' });
  await app.fill({ Name: 'Ava Moore' });
  await app.button('Save').click();
  await app.answer('Is this still the same', 'Yes');
  // The list is not opened again after the save, so the new name has to reach the screen that
  // stayed underneath.
  await expect(app.button(/^Resend to Ava Moore/)).toBeVisible();
});

test('a form is forwarded to the added addresses only, and the dialog outlasts a refusal', async ({ app, backend }) => {
  async function add(address: string) {
    await app.field('Email').fill(address);
    await app.button('Add email').click();
  }
  await app.start();
  await app.open('ConsentForms');
  await choose(app, 'Forward');
  await add('');
  await expect(app.text('Please enter valid email.')).toBeVisible();
  await expect(app.button('Send')).toHaveCount(0);
  // The fourth address repeats the first and is refused, while Ann counts as different from ann
  // because capitals are kept. With bob removed, ann and Ann remain.
  for (const name of ['ann', 'bob', 'Ann', 'ann']) await add(`${name}@example.com`);
  await expect(app.text('This email is already added in the list!')).toBeVisible();
  await app.button('Remove bob@example.com').click();

  backend.refuseOnce(API_URL.FORWARD_FILLED_CONSENT_FORM, 'Try later.');
  await app.button('Send').click();
  await app.readBanner('Try later.');
  await app.button('Send').click();
  await app.readBanner('Consent form forwarded successfully.');
  const sent = { elementId: 13, emails: ['ann@example.com', 'Ann@example.com'], 'request-from': 'app' };
  // Two equal bodies show that the refused attempt left the address list untouched for the second
  // Send.
  expect(backend.bodiesSentTo(API_URL.FORWARD_FILLED_CONSENT_FORM)).toEqual([sent, sent]);

  await choose(app, 'Forward');
  await expect(app.field('Email')).toHaveValue('');
  await expect(app.button(/^Remove/)).toHaveCount(0);
  await expect(app.text('This email is already added in the list!')).toHaveCount(0);
});

test('filled forms: a milestone, delete, copy and edit', async ({ app, backend }) => {
  await app.start();
  showOnly(app);
  const { notifications } = homeOf(app.account);
  // Borrows the milestone notice from another seeded account. It has to be in place before the
  // list opens, since the congratulation is expected right then.
  notifications.push(
    ...homeOf(backend.account('milestones')).notifications.filter((it) => /30 consent/.test(it.notf_message)),
  );
  await app.open('ConsentForms');
  await expect(app.sheet('Congratulations')).toContainText('You have filled in 30 consent forms!');
  await app.button('Close').click();

  await choose(app, 'Delete');
  await app.answer('Are you sure you want to delete this consent form?', 'YES');
  await app.readBanner('Consent form deleted successfully.');
  // Checks the stored record as well as the list, as a row could vanish from the screen while its
  // form still existed.
  expect(findFilledForm(app.account, 13)).toBeUndefined();
  await expect(app.button(/^Options for/).first()).toHaveAccessibleName(
    new RegExp(findFilledForm(app.account, 12)!.fields.client_name),
  );

  await choose(app, 'Copy');
  await expect.poll(app.route).toMatchObject({ params: { elementId: 12, duplicateElement: true } });
  await app.button('Save').click();
  // It has no date yet.
  await expect(app.button(`Options for ${findFilledForm(app.account, 12)!.fields.client_name}`)).toBeVisible();
  await app.text('Grace Davies').first().click();
  await expect
    .poll(app.route)
    .toMatchObject({ name: 'EditConsentFormFull', params: { elementId: 11, duplicateElement: false } });
  await app.fill({ Name: 'Grace Moore' });
  await app.button('Save').click();
  await app.answer('Is this still the same', 'Yes');
  await expect(app.button(/^Options for Grace Moore/)).toBeVisible();

  // Another name takes it out of the search.
  await app.field('Search Consent Form').fill('Moore');
  await expect(app.button(/^Options for/)).toHaveCount(1);
  await app.text('Grace Moore').click();
  await app.fill({ Name: 'Grace Hart' });
  await app.button('Save').click();
  await app.answer('Is this still the same', 'Yes');
  // The search for Moore is still active, so the row renamed to Hart has to leave the list as soon
  // as the edit is saved.
  await expect(app.text('No consent forms available!')).toBeVisible();
});

test('a prescriber reads the attached forms', async ({ app, backend }) => {
  await app.start({ as: 'prescriber' });
  const practitioner = backend.account('practitioner');
  await app.open('PrescriberAttachedConsentForms', { behalfUserId: practitioner.user.usr_id });
  await expect(app.heading('Attached Consent Forms')).toBeVisible();
  // Waits for a row first: a count of zero would also hold for a list that had not loaded yet.
  await app.text('Ava Clarke').waitFor();
  await expect(app.button(/^Options for/)).toHaveCount(0);
  await app.text('Ava Clarke').click();
  // The form is looked up in the practitioner's account, not the prescriber's, and its token must
  // appear in the address handed to the viewer.
  const pdf = expect.stringContaining(findFilledForm(practitioner, 2)!.token);
  await expect.poll(app.route).toMatchObject({ name: 'PdfViewer', params: { pdf } });
});

test('the history shows each change, or that there is none', async ({ app }) => {
  await app.start();
  const [first, second] = filledFormsOf(app.account).forms;
  // The second entry has neither an IP address nor updates, so it must come out as a bare date,
  // with no bullet and no trailing text.
  first.history = [
    { cfru_id: 2, added_date: '02 Mar 2026', cfru_ip: '10.0.0.7', updates: ['Notes changed', 'Deposit changed'] },
    { cfru_id: 1, added_date: '01 Mar 2026', updates: [] },
  ];
  second.history = [];
  await app.open('ConsentFormHistory', { elementId: first.id });
  await expect(app.text(/Mar 2026|•/)).toHaveText([
    '02 Mar 2026 10.0.0.7',
    '• Notes changed',
    '• Deposit changed',
    '01 Mar 2026',
  ]);
  await app.open('ConsentFormHistory', { elementId: second.id });
  await expect(app.text('History not available for this consent form yet!')).toBeVisible();
});
